using System.Numerics;
using Arena.Engine.Animation;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Figures;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Scenes;

namespace Arena.Engine.Desktop.Tests.Figures;

/// <summary>Some figures in plain colours, arms out, drawn by a program of its own.</summary>
internal static class Dummies
{
    public static readonly Vector2 PictureSize = new(640, 360);

    public static readonly Vector3 Farthest = new(3.7f, 0, 1);

    private static readonly FigureSpec Plain = new("Plain", new PlainCostume())
    {
        Palette = new() { Suit = new(1, 0, 0), Accent = new(0, 1, 0), Glove = new(0, 0, 1) },
    };

    /// <summary>Longer than the arm that holds it.</summary>
    private static readonly WeaponShape Pole = new("Pole", grip =>
        [TubeShapes.Rod(grip.At(0), grip.At(0.8f), 0.05f, grip.Side, Swatch.Steel, grip.Weights, 6)]);

    public static Camera AddCamera(World world)
    {
        world.Drawing.PictureSize = PictureSize;
        return new Template("camera", root => root.Add<Camera>()).Spawn(world, new(0, 1, -6)).Require<Camera>();
    }

    public static void Draw(string picture)
    {
        var world = new World();
        using var window = new GameWindow(world, new() { Width = (int)PictureSize.X, Height = (int)PictureSize.Y });
        AddCamera(world);
        var wardrobe = new Wardrobe(world.Logger);
        wardrobe.Prepare(Plain).GetAwaiter().GetResult();
        Stand(world, new(Plain), new(0, 0, 0.1f));
        Stand(world, new(Plain) { IsVisible = false }, new(-2, 0, 0));
        Stand(world, new(Plain) { Flat = new(1, 1, 0), Weapon = Pole }, new(2, 0, 0));
        Stand(world, new(Plain), new(-4, 0, -0.1f));

        // More than there is room for at first, and the farthest is the last to get some.
        for (var i = 0; i < 20; i++) Stand(world, new(Plain) { FixedDetail = FigureDetail.Full }, new(4.5f, 0, 0));
        Stand(world, new(Plain) { FixedDetail = FigureDetail.Full }, Farthest);

        // Nobody waits for this one: its costume is being painted while the others are drawn.
        Stand(world, new(Plain with { Name = "Late" }), new(0, 0, 3));
        var artist = new FigureArtist(wardrobe, new(TimeProvider.System));
        window.Layers.Add(new Renderer(world, artist.Bodies, artist.Ink).Draw);
        window.Run(3, picture);
    }

    private static void Stand(World world, FigureRenderer renderer, Vector3 place)
    {
        var bones = new Vector4[Skeleton.BoneCount * 3];
        for (var i = 0; i < bones.Length; i += 3)
            (bones[i], bones[i + 1], bones[i + 2]) = (new(1, 0, 0, place.X), new(0, 1, 0, place.Y), new(0, 0, 1, place.Z));
        renderer.Hold(bones);
        var stand = new SceneObject(world, "dummy");
        stand.Add(renderer);
        stand.SetActive(true);
    }

    private sealed class PlainCostume : Costume
    {
        protected override void Torso(ref CostumePoint at) => at.Base(at.Colors.Suit);
        protected override void Arm(ref CostumePoint at) => at.Base(at.IsRight ? at.Colors.Accent : at.Colors.Glove);
        protected override void Leg(ref CostumePoint at) => at.Base(at.Colors.Suit);
        protected override void Foot(ref CostumePoint at) => at.Base(at.Colors.Suit);
        protected override void Head(ref CostumePoint at) => at.Base(at.Colors.Suit);
    }
}
