/*
 * Tests that a looping scale animation runs while the game clock is paused, and that killing it
 * leaves the scale where it was.
 */
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.Tests.Foundation;

public class TweenUtilityTests
{
    [Fact]
    public void A_pulse_goes_on_in_a_pause_until_it_is_killed()
    {
        var world = new World();
        var badge = new SceneObject(world, "badge").Transform;
        world.Clock.IsPaused = true;
        var pulse = badge.StartLoopScaling(new() { Scale = new(2), Duration = 0.25f, Delay = 0.5f }, Vector3.One);

        var peaks = 0;
        var last = 0f;
        for (var frame = 0; frame < 300; frame++)
        {
            world.Loop.StepFrames(1);
            // Counts upward crossings, so a peak held for several frames counts once. The 300
            // frames are 5 seconds, which makes one peak a second.
            if (badge.LocalScale.X >= 1.99f && last < 1.99f) peaks++;
            last = badge.LocalScale.X;
        }

        Assert.Equal(5, peaks);
        pulse.Kill();
        world.Loop.StepFrames(60);
        Assert.Equal((last, false), (badge.LocalScale.X, pulse.IsPlaying));
    }
}
