/*
 * Checks how the game loop starts, ticks and ends the services of a container. Loop.Run
 * initialises them and returns a handle; world steps tick them, and disposing the handle ends
 * them. The services write into a shared list, bound as an instance so that their constructors
 * receive it, and errors land in the test world's log.
 */
using Arena.Engine.Composition;

namespace Arena.Engine.Tests.Composition;

public class LifecycleTests
{
    private readonly TestWorld _test = new();
    private readonly Container _container = new();
    private readonly List<string> _heard = [];

    [Fact]
    public void Services_are_served_in_binding_order_and_an_error_skips_only_its_own_turn()
    {
        _container.Instance(_heard);
        _container.Single<Timers>().AsInterfaces();
        _container.Single<Faulty>().AsInterfaces();
        _container.Single<Game>().AsInterfaces();
        var running = _test.World.Loop.Run(_container);
        _test.Step();
        running.Dispose();
        // A second Dispose and a later step must add nothing to the list.
        running.Dispose();
        _test.Step();

        Assert.Equal(
            ["Timers initialised", "Game initialised", "Timers ticked", "Game ticked", "Timers disposed", "Game disposed"], _heard);
        Assert.Equal(["Faulty: on start", "Faulty: on tick", "Faulty: on end"],
            _test.Log.Errors.Select(line => line.Split(Environment.NewLine)[0]));
    }

    [Fact]
    public void A_service_may_end_its_own_container()
    {
        // Declared before the lambda that captures it, and set when Run returns. The lambda reads
        // it at the first tick, not earlier.
        Lifecycle? running = null;
        // Bound before Timers, so it ticks first. Timers is then initialised and disposed but
        // never ticked, as the running round stops too.
        _container.Instance(new Ender(() => running!.Dispose())).AsInterfaces();
        _container.Instance(_heard);
        _container.Single<Timers>().AsInterfaces();
        running = _test.World.Loop.Run(_container);
        _test.Step(2);
        Assert.Equal(["Timers initialised", "Timers disposed"], _heard);
    }

    private class Timers(List<string> heard) : IInitializable, ITickable, IDisposable
    {
        public void Initialize() => heard.Add($"{GetType().Name} initialised");
        public void Tick() => heard.Add($"{GetType().Name} ticked");
        public void Dispose() => heard.Add($"{GetType().Name} disposed");
    }

    /// <summary>
    /// Adds nothing but its name, which GetType writes into the list.
    /// </summary>
    private sealed class Game(List<string> heard) : Timers(heard);

    private sealed class Faulty : IInitializable, ITickable, IDisposable
    {
        public void Initialize() => throw new InvalidOperationException("on start");
        public void Tick() => throw new InvalidOperationException("on tick");
        public void Dispose() => throw new InvalidOperationException("on end");
    }

    private sealed class Ender(Action end) : ITickable
    {
        public void Tick() => end();
    }
}
