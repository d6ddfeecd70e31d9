using Arena.Engine;
using Arena.Engine.Scenes;
using Arena.Game.Foundation.Objects;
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

    [Fact]
    public void AnEndOfFrameLerpShowsEachShareTwiceInItsFrame()
    {
        var world = new World();
        var shares = new List<float>();
        var endedAfter = 0;
        world.Loop.StepFrames(1);
        world.Routines.Start(world.EndOfFrameLerp(1 / 60f, shares.Add, () => endedAfter = shares.Count));
        world.Loop.StepFrames(4);
        Assert.Equal([0, 0, 1, 1], shares);
        Assert.Equal(4, endedAfter);
    }

    [Fact]
    public void ADelayedCallCanBeCancelled()
    {
        var world = new World();
        var calls = 0;
        var first = world.WaitAndStartInContainer(0.1f, () => calls++);
        world.WaitAndStartInContainer(0.1f, () => calls++);
        first.Stop();
        world.Loop.StepFrames(10);
        Assert.Equal(1, calls);
    }

    [Fact]
    public void ASequenceRunsInTheOrderInWhichItIsWritten()
    {
        var world = new World();
        var heard = new List<string>();
        var owner = new SceneObject(world, "owner").Add<DontDestroyComponent>();
        owner.Object.SetActive(true);
        owner.SequenceCoroutine()
            .ThenWait(0.05f, () => heard.Add("waited"))
            .ThenLerp(0.05f, null, () => heard.Add("lerped"))
            .Then(CoroutineExtention.WaitForTimerFrameAndStart(2, () => heard.Add("counted")))
            .Start();
        world.Loop.StepFrames(20);
        Assert.Equal(["waited", "lerped", "counted"], heard);
    }
}
