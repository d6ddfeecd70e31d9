namespace Arena.Engine.Animation;

/// <summary>A clip that is being played. Each of its events is raised once per pass, however long a frame lasts.</summary>
internal sealed class ClipRun
{
    private const double Tolerance = 1e-4;

    private readonly Func<ClipEvent, bool> _raise;
    private double _time;
    private double _lead;
    private int _nextEvent;

    /// <param name="raise">Tells the game. False when the clip was left because of it.</param>
    public ClipRun(Func<ClipEvent, bool> raise) => _raise = raise;

    public Clip? Clip { get; private set; }
    public float Time => (float)_time;

    /// <summary>Over for good. Clips that hold or loop never are.</summary>
    public bool IsOver => Clip is { End: ClipEnd.Return } clip && _time >= clip.Length - Tolerance;

    /// <summary>Past the duration that the clip reports, and not yet at its end.</summary>
    public bool IsRecovering => Clip is { End: ClipEnd.Return } clip && _time >= clip.Duration;

    /// <param name="lead">Seconds that the clip is old already when it is advanced for the first time.</param>
    public void Start(Clip clip, double lead = 0)
    {
        Clip = clip;
        _time = 0;
        _lead = lead;
        _nextEvent = 0;
    }

    public void StartAtEnd(Clip clip)
    {
        Start(clip);
        _time = clip.Length;
        _nextEvent = clip.Events.Count;
    }

    public void Stop() => Clip = null;

    public RootStep Advance(double seconds)
    {
        var way = default(RootStep);
        if (Clip is not { } clip) return way;

        var target = _time + (_lead >= 0 ? _lead : seconds);
        _lead = -1;
        while (clip.End == ClipEnd.Loop && target >= clip.Length - Tolerance)
        {
            way = way.Then(MoveTo(clip.Length));
            if (!RaiseDue()) return way;
            target = Math.Max(0, target - clip.Length);
            _time = 0;
            _nextEvent = 0;
        }

        way = way.Then(MoveTo(target));
        RaiseDue();
        return way;
    }

    private RootStep MoveTo(double target)
    {
        var from = Time;
        _time = target;
        return Clip?.Root?.Between(from, Time) ?? default;
    }

    private bool RaiseDue()
    {
        var events = Clip!.Events;
        while (_nextEvent < events.Count && events[_nextEvent].Time <= _time + Tolerance)
            if (!_raise(events[_nextEvent++]))
                return false;
        return true;
    }
}
