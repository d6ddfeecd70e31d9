using System.Globalization;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Foundation.Timers;

/// <summary>
/// Counts down to a moment that is kept under the timer's name, so it goes on after the game was closed.
/// It runs in real time, while it is registered with its manager.
/// </summary>
public sealed class Timer
{
    private readonly TimerManager _manager;
    private readonly string _timerName;
    private readonly bool _autoRegisterNextTrigger;
    private int _delayInSeconds;

    /// <param name="manager">Ticks it.</param>
    /// <param name="timerName">Also the preference key of the trigger date.</param>
    /// <param name="delayInSeconds">From one trigger to the next.</param>
    /// <param name="autoRegisterNextTrigger">Goes on after a trigger. Without it the timer stops there.</param>
    /// <param name="autoStartTimer">Runs from now on.</param>
    public Timer(TimerManager manager, string timerName, int delayInSeconds, bool autoRegisterNextTrigger, bool autoStartTimer)
    {
        _manager = manager;
        _timerName = timerName;
        _autoRegisterNextTrigger = autoRegisterNextTrigger;
        TriggerDate = new(manager.Preferences, timerName);
        TriggerDate.ForgetIfUnreadable();
        InitDelay(delayInSeconds);

        // Further ahead than any next date can be: the clock was ahead when it was stored.
        if (TimeLeft > TimeSpan.FromSeconds(delayInSeconds)) RegisterNextIfWanted();

        // Subscribed first, so that other handlers already see the next date.
        TimerTriggerAction += RegisterNextIfWanted;
        if (autoStartTimer) Start();
    }

    /// <summary>The moment has come, or is less than a second away.</summary>
    public event Action? TimerTriggerAction;

    /// <summary>Raised every second with the seconds left.</summary>
    public event Action<int>? TimerUpdateAction;

    /// <summary>In universal time.</summary>
    public DateTimeStorageData TriggerDate { get; }

    /// <summary>Whole seconds left. Negative when the moment has passed.</summary>
    public int Seconds => (int)Math.Clamp(Math.Truncate(TimeLeft.TotalSeconds), int.MinValue, int.MaxValue);

    public bool IsStarted => _manager.IsStarted(this);

    private TimeSpan TimeLeft => TriggerDate.Value - _manager.UtcNow;

    /// <summary>Fills in hours, minutes and seconds. Whole days are left out.</summary>
    public string GetFormatedTime(string format)
    {
        var left = TimeLeft;
        return string.Format(CultureInfo.InvariantCulture, format, left.Hours, left.Minutes, left.Seconds);
    }

    public void Start() => _manager.RegisterTimer(this);

    public void Start(TimeSpan duration)
    {
        SetNextTriggerTime(_manager.UtcNow + duration);
        Start();
    }

    public void Stop() => _manager.UnregisterTimer(this);

    public void SetNextTriggerTime(DateTime date) => TriggerDate.Value = date;

    /// <summary>A timer that never had a date gets its first one.</summary>
    public void InitDelay(int delayInSeconds)
    {
        _delayInSeconds = delayInSeconds;
        if (_manager.UtcNow.Year - TriggerDate.Value.Year >= 2) RegisterNextIfWanted();
    }

    public void RegisterNextTriggerDate()
    {
        var next = _manager.UtcNow.AddSeconds(_delayInSeconds);
        _manager.Logger.Info(string.Create(CultureInfo.InvariantCulture, $"Timer {_timerName} invoked at {next}"));
        SetNextTriggerTime(next);
    }

    public void Tick() => SecondsToTrigger();

    /// <summary>Reports the seconds left, or triggers when there are none. Returns them.</summary>
    public int SecondsToTrigger()
    {
        var seconds = Seconds;
        if (seconds >= 1)
        {
            TimerUpdateAction?.Invoke(seconds);
            return seconds;
        }

        TimerTriggerAction?.Invoke();
        if (_autoRegisterNextTrigger) RegisterNextTriggerDate();
        else Stop();
        return seconds;
    }

    private void RegisterNextIfWanted()
    {
        if (_autoRegisterNextTrigger) RegisterNextTriggerDate();
    }
}
