using Arena.Engine.Animation;
using Arena.Engine.Figures;

namespace Arena.Engine.Tests.Figures;

public class FigureRendererTests
{
    private static readonly FigureSpec Figure = new("Somebody", new PlainCostume());

    [Fact]
    public void A_stretched_arm_is_longer_and_leaves_the_rest_alone()
    {
        var plain = Standing(null);
        var stretched = Standing(new(Bone.RightForearm, 1.5f, 1));
        var forearm = stretched.Joint(Bone.RightHand) - stretched.Joint(Bone.RightForearm);

        Assert.Equal(Skeleton.Forearm * 1.5f, forearm.Length(), 1e-3f);
        Assert.Equal(0, Vector3.Distance(plain.Joint(Bone.RightForearm), stretched.Joint(Bone.RightForearm)), 1e-4f);
        Assert.Equal(plain.Joint(Bone.LeftHand), stretched.Joint(Bone.LeftHand));
    }

    [Fact]
    public void Another_figure_brings_its_own_weapon()
    {
        var stick = new WeaponShape("Stick", _ => []);
        var renderer = new FigureRenderer(Figure with { Weapon = stick });
        Assert.Equal(stick, renderer.Weapon);
        renderer.Figure = Figure;
        Assert.Null(renderer.Weapon);
    }

    [Fact]
    public void A_weapon_by_itself_lies_where_its_object_is()
    {
        var thing = new SceneObject(new TestWorld().World, "stick");
        var renderer = new FigureRenderer(new WeaponShape("Stick", _ => []).ByItself);
        thing.Add(renderer);
        thing.SetActive(true);
        thing.Transform.Position = new(1, 2, 3);
        Assert.Equal(new(1, 2, 3), renderer.Middle);
        Assert.Equal(new(1, 0, 0, 1), renderer.Bones[0]);
    }

    private static FigureRenderer Standing(LimbStretch? stretch)
    {
        var rows = new Vector4[Skeleton.BoneCount * 3];
        for (var i = 0; i < rows.Length; i += 3) (rows[i], rows[i + 1], rows[i + 2]) = (Vector4.UnitX, Vector4.UnitY, Vector4.UnitZ);
        var renderer = new FigureRenderer(Figure) { Stretch = stretch };
        renderer.Hold(rows);
        return renderer;
    }
}
