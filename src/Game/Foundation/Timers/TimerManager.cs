using Arena.Engine.Collections;
using Arena.Engine.Storage;

namespace Arena.Game.Foundation.Timers;

/// <summary>Ticks all running timers once a second.</summary>
public sealed class TimerManager(World world, IPreferenceStore preferences)
{
    private readonly SharedList<Timer> _timers = new();
    private readonly CoroutineContainer _timerRoutine = new(world);
    private bool _isTicking;

    internal IPreferenceStore Preferences => preferences;
    internal ILogger Logger => world.Logger;
    internal DateTime UtcNow => world.Clock.UtcNow;

    public bool IsStarted(Timer timer) => Array.IndexOf(_timers.Items, timer) >= 0;

    /// <summary>The first timer is ticked at once.</summary>
    public void RegisterTimer(Timer timer)
    {
        if (!IsStarted(timer)) _timers.Add(timer);

        // Who registers from within a tick waits for the next one: a timer that triggers at once would otherwise never let go.
        if (_timers.Count == 1 && !_isTicking) _timerRoutine.Start(Ticker());
    }

    public void UnregisterTimer(Timer timer)
    {
        _timers.Remove(timer);
        if (_timers.Count == 0 && !_isTicking) _timerRoutine.Stop();
    }

    private IEnumerator Ticker()
    {
        var second = Wait.RealSeconds(1);
        while (_timers.Count > 0)
        {
            TickAll();
            yield return second;
        }
    }

    /// <summary>Everybody who was there when it began and has not left since.</summary>
    private void TickAll()
    {
        _isTicking = true;
        foreach (var timer in _timers.Items)
            if (IsStarted(timer))
                Tick(timer);
        _isTicking = false;
    }

    private void Tick(Timer timer)
    {
        try
        {
            timer.Tick();
        }
        catch (Exception error)
        {
            world.Report(nameof(Timer), error);
        }
    }
}
