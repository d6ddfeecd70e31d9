/*
 * Checks the figure that is drawn against the body it belongs to. Setting the body's angles
 * changes nothing on screen until the world steps; from then on the figure catches up over several
 * frames, and whatever hangs on a bone has to go with it.
 */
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
        // No step has run yet, so the drawn hand and the held thing must both be where they were.
        Assert.Equal(0, Vector3.Distance(before, figure.Joint(Bone.RightHand)), 1e-4f);
        Assert.Equal(0, Vector3.Distance(before, held.Position), 1e-4f);

        stage.Run(0.3);
        // Half a turn about the upright axis negates X and Z and leaves Y alone.
        Assert.Equal(0, Vector3.Distance(new(-before.X, before.Y, -before.Z), figure.Joint(Bone.RightHand)), 0.01f);
        Assert.Equal(0, Vector3.Distance(figure.Joint(Bone.RightHand), held.Position), 1e-4f);
    }

    [Theory]
    [InlineData(0, 180)]
    [InlineData(80, 0)]
    public void Somebody_who_was_turned_during_a_blow_turns_about_his_hips_as_he_catches_up(float pitch, float yaw)
    {
        var stage = new AnimatorStage();
        var figure = stage.Skin.Add(new FigureRenderer(new("Somebody", new PlainCostume())));
        // Blending joint positions in a straight line would pull the shoulders together midway
        // through a half turn; a true rotation keeps them apart.
        float Shoulders() => Vector3.Distance(figure.Joint(Bone.LeftUpperArm), figure.Joint(Bone.RightUpperArm));
        var (shoulders, hips) = (Shoulders(), new List<Vector3> { figure.Joint(Bone.Hips) });

        figure.IsHeld = true;
        stage.Body.Transform.EulerAngles = new(pitch, yaw, 0);
        for (var frame = 0; frame < 12; frame++)
        {
            // Held for the first seven frames, then released, so the remaining five show the
            // catching up.
            if (frame == 7) figure.IsHeld = false;
            stage.Run(AnimatorStage.Frame);
            Assert.Equal(shoulders, Shoulders(), 0.01f);
            hips.Add(figure.Joint(Bone.Hips));
        }

        // Two distances add up to the whole only for a point on the straight line between the
        // ends, so the hips may neither swing out nor overshoot.
        Assert.All(hips, at => Assert.Equal(
            Vector3.Distance(hips[0], hips[^1]), Vector3.Distance(hips[0], at) + Vector3.Distance(at, hips[^1]), 0.01f));
    }
}
