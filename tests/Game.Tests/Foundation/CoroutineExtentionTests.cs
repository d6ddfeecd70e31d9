using Arena.Engine;
using Arena.Game.Foundation.Routines;
using Xunit;

namespace Arena.Game.Tests.Foundation;

public class CoroutineExtentionTests
{
    [Fact]
    public void ALerpGivesBothEndsOnceAndEndsAFrameLater()
    {
        var world = new World();
        var shares = new List<float>();
        var endedAfter = 0;
        world.Routines.Start(world.StartLerp(0.1f, shares.Add, () => endedAfter = shares.Count));

        world.Loop.StepFrames(6);
        Assert.Equal(0, endedAfter);
        Assert.Equal([0, 1 / 6f, 2 / 6f, 3 / 6f, 4 / 6f, 5 / 6f, 1], shares, (expected, actual) => MathF.Abs(expected - actual) < 1e-4f);

        world.Loop.StepFrames(1);
        Assert.Equal(7, endedAfter);
    }

    [Fact]
    public void ALerpWithoutTimeIsOverAtOnce()
    {
        var world = new World();
        var shares = new List<float>();
        world.Routines.Start(world.StartLerp(0, shares.Add));
        Assert.Equal([1], shares);
    }
}
