/*
 * Runs the objects that one container binds for initialising, ticking and disposing. Initialize
 * has to come first, as it fills the lists that Tick and LateTick go through. Calls into those
 * objects pass through Guard, so one that throws is logged and the next still gets its turn.
 */
using Arena.Engine.Logging;

namespace Arena.Engine.Composition;

/// <summary>A running container: what it binds for initialising and ticking is served in binding order.</summary>
public sealed class Lifecycle : IDisposable
{
    private readonly Container _container;
    private readonly ILogger _logger;
    private readonly Action<Lifecycle> _ended;
    private List<ITickable> _tickables = [];
    private List<ILateTickable> _lateTickables = [];
    private bool _isDisposed;

    internal Lifecycle(Container container, ILogger logger, Action<Lifecycle> ended)
    {
        _container = container;
        _logger = logger;
        _ended = ended;
    }

    internal void Initialize()
    {
        // All initializables are resolved before the first is called. The tickables are collected
        // afterwards, so one that is bound during an Initialize call is still ticked, but one
        // bound later is not.
        foreach (var initializable in Own<IInitializable>()) Guard(initializable, static target => target.Initialize());
        _tickables = Own<ITickable>();
        _lateTickables = Own<ILateTickable>();
    }

    internal void Tick()
    {
        // Asked before each call, because a tickable may end this lifecycle in the middle of the
        // frame.
        foreach (var tickable in _tickables)
            if (!_isDisposed)
                Guard(tickable, static target => target.Tick());
    }

    internal void LateTick()
    {
        foreach (var tickable in _lateTickables)
            if (!_isDisposed)
                Guard(tickable, static target => target.LateTick());
    }

    public void Dispose()
    {
        if (_isDisposed) return;
        // Set first, so that a Dispose call from the callback or from a disposed object returns at
        // once.
        _isDisposed = true;
        _ended(this);
        _container.Dispose(built => Guard(built, static target => target.Dispose()));
    }

    private List<T> Own<T>() where T : class
    {
        var own = new List<T>();
        _container.AddOwn(own);
        return own;
    }

    private void Guard<T>(T target, Action<T> call) where T : notnull
    {
        try
        {
            call(target);
        }
        catch (Exception error)
        {
            _logger.Error(target.GetType().Name, error);
        }
    }
}
