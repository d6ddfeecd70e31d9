using Arena.Engine.Animation;
using Arena.Engine.Tests.Figures;

namespace Arena.Engine.Tests.Animation;

/// <summary>The game turns bodies at once, but they are seen to turn.</summary>
public class TurningTests
{
    [Fact]
    public void What_somebody_holds_stays_in_his_hand_while_he_turns()
    {
        var stage = new AnimatorStage();
        var figure = stage.Skin.Add(new FigureRenderer(new("Somebody", new PlainCostume())));
        var held = stage.Animator.Bone(Bone.RightHand).Transform;
        var before = figure.Joint(Bone.RightHand);

        stage.Body.Transform.EulerAngles = new(0, 180, 0);
        Assert.Equal(0, Vector3.Distance(before, figure.Joint(Bone.RightHand)), 1e-4f);
        Assert.Equal(0, Vector3.Distance(before, held.Position), 1e-4f);

        stage.Run(0.3);
        Assert.Equal(0, Vector3.Distance(new(-before.X, before.Y, -before.Z), figure.Joint(Bone.RightHand)), 0.01f);
        Assert.Equal(0, Vector3.Distance(figure.Joint(Bone.RightHand), held.Position), 1e-4f);
    }

    [Fact]
    public void Somebody_who_was_turned_during_a_blow_keeps_his_shape_as_he_catches_up()
    {
        var stage = new AnimatorStage();
        var figure = stage.Skin.Add(new FigureRenderer(new("Somebody", new PlainCostume())));
        float Shoulders() => Vector3.Distance(figure.Joint(Bone.LeftUpperArm), figure.Joint(Bone.RightUpperArm));
        var before = Shoulders();

        figure.IsHeld = true;
        stage.Body.Transform.EulerAngles = new(0, 180, 0);
        for (var frame = 0; frame < 12; frame++)
        {
            if (frame == 7) figure.IsHeld = false;
            stage.Run(AnimatorStage.Frame);
            Assert.Equal(before, Shoulders(), 0.01f);
        }
    }
}
