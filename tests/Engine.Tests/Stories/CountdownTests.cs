using Arena.Engine.Composition;
using Arena.Engine.Loop;

namespace Arena.Engine.Tests.Stories;

/// <summary>A service that ticks.</summary>
public class CountdownTests
{
    [Fact]
    public void The_countdown_runs_out_after_three_seconds()
    {
        var test = new TestWorld();
        var container = new Container();
        container.Instance(test.World.Clock);
        container.Single<Countdown>().AsInterfaces();
        test.World.Loop.Run(container);

        test.Step(179);
        Assert.False(container.Resolve<Countdown>().IsOver);
        test.Step();
        Assert.True(container.Resolve<Countdown>().IsOver);
    }

    private sealed class Countdown(Clock clock) : ITickable
    {
        private float _left = 3;

        public bool IsOver => _left <= 0.001f;

        public void Tick() => _left -= clock.DeltaTime;
    }
}
