/*
 * Checks that arms never jump between poses, once by sampling a blend of two hand positions and
 * once by watching the hand from frame to frame while one clip gives way to another.
 */
using Arena.Engine.Animation;

namespace Arena.Engine.Tests.Animation;

/// <summary>Hands are seen on their way, however far the next pose wants them.</summary>
public class HandTests
{
    [Theory]
    [InlineData(0.1f, 0.9f, 0.1f, 0, -0.9f, -0.1f)]
    [InlineData(0, -0.3f, 0.9f, 0, 0.3f, -0.9f)]
    [InlineData(0.7f, 0, 0.2f, -0.6f, 0, 0)]
    public void A_hand_goes_round_the_shoulder_to_its_other_side(float x, float y, float z, float toX, float toY, float toZ)
    {
        const int Steps = 20;
        Vector3 At(int step) => Pose.Blend(Channel.RightHand, new(x, y, z), new(toX, toY, toZ), step / (float)Steps);
        // Half a circle of radius 0.9 is about 2.8 long, or 0.14 for each of 20 steps. A limit of
        // 0.3 allows uneven speed but no leap across the shoulder.
        Assert.InRange(Enumerable.Range(0, Steps).Max(step => Vector3.Distance(At(step), At(step + 1))), 0, 0.3f);
    }

    [Fact]
    public void Arms_flow_from_one_clip_of_the_upper_body_into_the_next()
    {
        var stage = new AnimatorStage();
        stage.Animator.SetTrigger("Gun", 0);
        stage.Run(0.3);
        stage.Animator.SetTrigger("Gun", 1);
        var farthest = 0f;
        for (var frame = 0; frame < 10; frame++)
        {
            var before = stage.RightHand;
            stage.Run(AnimatorStage.Frame);
            farthest = MathF.Max(farthest, Vector3.Distance(before, stage.RightHand));
        }

        // The lower bound proves that the hand moved at all, the upper one that no single frame
        // carried it too far.
        Assert.InRange(farthest, 0.01f, 0.15f);
    }
}
