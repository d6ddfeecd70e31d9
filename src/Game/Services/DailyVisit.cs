/*
 * Classifies a run by the time since the last visit and keeps the first and last visit and two day
 * counters in storage. InitDayType does this once for each instance, on SessionStarted or on the
 * first read of a counter, of CurrentDayType or of the days since the first launch, whichever
 * comes first. It measures the gap before it moves the last visit to now. Later reads find
 * _nowDayType set and change nothing.
 */
using Arena.Engine.Storage;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Services;

public enum DayType
{
    None = 0,
    Default = 1,
    DayInARow = 2,
    DaiInARowFail = 3,
}

/// <summary>Counts on how many days the player came back. A day is a gap of 24 hours between two runs, not a date.</summary>
public sealed class DailyVisit(IPreferenceStore preferences, IEncryptedPreferences encrypted, SessionCounter sessions, World world)
{
    private readonly DateTimeStorageData _firstVisit = new(preferences, "firstVisit");
    private readonly DateTimeStorageData _lastVisit = new(preferences, "lastVisit");
    private readonly IntStorageData _days = new(encrypted, "numberDaysVisited");
    private readonly IntStorageData _daysInARow = new(encrypted, "numberDaysVisitedInARow", defaultValue: 1);
    private DayType _nowDayType;

    public DayType CurrentDayType => InitDayType();

    public int NumberDaysVisited
    {
        get => Read(_days);
        set => _days.Value = value;
    }

    public int NumberDaysVisitedInARow
    {
        get => Read(_daysInARow);
        set => _daysInARow.Value = value;
    }

    public int NumberDaysSinceTheFirstLaunch
    {
        get
        {
            InitDayType();
            // InitDayType has just made sure that the last visit is this run, so the result is the
            // whole days up to it: 47 hours give 1.
            return (LastVisitDate - FirstVisitDate).Days;
        }
    }

    public DateTime FirstVisitDate
    {
        get => OrNow(_firstVisit.Value);
        set => _firstVisit.Value = value;
    }

    public DateTime LastVisitDate
    {
        get => OrNow(_lastVisit.Value);
        set => _lastVisit.Value = value;
    }

    public void SessionStarted()
    {
        if (sessions.IsFirst) FirstVisitDate = world.Clock.Now;
        InitDayType();
    }

    private DayType InitDayType()
    {
        if (_nowDayType != DayType.None) return _nowDayType;
        _nowDayType = DayType.Default;
        var absence = world.Clock.Now - LastVisitDate;
        // Moved for short gaps too, so two gaps of 20 hours in a row don't add up to a day.
        LastVisitDate = world.Clock.Now;
        // A last visit that was never stored reads as the current time, so a first run arrives
        // here. The clock is read twice for that, which can make the gap slightly negative;
        // Duration drops the sign.
        if (absence.Duration() < TimeSpan.FromSeconds(1))
        {
            (_days.Value, _daysInARow.Value) = (1, 0);
        }
        else if (absence.Days >= 1)
        {
            // Days is the whole part of the gap: 30 hours give 1 and extend the row, 50 hours give
            // 2 and start it again at 1. A gap of 20 hours gives 0 and leaves both counters alone.
            _nowDayType = absence.Days == 1 ? DayType.DayInARow : DayType.DaiInARowFail;
            _days.Value++;
            _daysInARow.Value = absence.Days == 1 ? _daysInARow.Value + 1 : 1;
        }

        return _nowDayType;
    }

    private int Read(IntStorageData counter)
    {
        InitDayType();
        return counter.Value;
    }

    private DateTime OrNow(DateTime stored) => stored == DateTime.MinValue ? world.Clock.Now : stored;
}
