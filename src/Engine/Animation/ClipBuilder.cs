namespace Arena.Engine.Animation;

/// <summary>
/// Writes a clip: a first pose, then key poses with the time at which and the way in which each is reached.
/// Feet are written where they stand on the floor; <see cref="Root"/> moves the body after them.
/// </summary>
public sealed class ClipBuilder(string name)
{
    private readonly List<KeyTrack.Key> _keys = [];
    private readonly List<ClipEvent> _events = [];
    private readonly List<RootPath.Mark> _path = [];
    private IPoseTrack? _computed;
    private float _computedLength;
    private float _duration;
    private ClipEnd _end;
    private float _blendIn = 0.12f;
    private bool _isCarried;

    public ClipBuilder From(Pose pose) => Key(0, Easing.Linear, pose);

    public ClipBuilder Key(double time, Easing easing, Pose pose)
    {
        if (_keys.Count > 0 && time <= _keys[^1].Time)
            throw new ArgumentException($"Clip '{name}': the key pose at {time} s must come after the one before it.");
        _keys.Add(new((float)time, easing, pose));
        return this;
    }

    /// <summary>Poses that are computed instead of written.</summary>
    public ClipBuilder Computed(double length, IPoseTrack track)
    {
        _computed = track;
        _computedLength = (float)length;
        return this;
    }

    /// <summary>Tells the game by name that something happens, such as a blow that lands.</summary>
    public ClipBuilder On(double time, string eventName) => Call(time, "AnimatorEvent", eventName);

    public ClipBuilder Call(double time, string receiver, object? argument = null)
    {
        _events.Add(new((float)time, receiver, argument));
        return this;
    }

    /// <summary>Moves the body on the floor: forward and right in leg lengths from the start, turned right in degrees.</summary>
    public ClipBuilder Root(double time, double forward, double right = 0, double yaw = 0, Easing easing = Easing.InOut)
    {
        _path.Add(new((float)time, new((float)right, 0, (float)forward), (float)yaw, easing));
        return this;
    }

    /// <summary>The poses are written from the moving body, not from where the clip began: for flying.</summary>
    public ClipBuilder Carried()
    {
        _isCarried = true;
        return this;
    }

    /// <summary>Reports a duration shorter than the clip; see <see cref="Clip.Duration"/>.</summary>
    public ClipBuilder Lasts(double seconds)
    {
        _duration = (float)seconds;
        return this;
    }

    public ClipBuilder Loop()
    {
        _end = ClipEnd.Loop;
        return this;
    }

    public ClipBuilder Hold()
    {
        _end = ClipEnd.Hold;
        return this;
    }

    /// <summary>Starts almost at once, as blows and hits must.</summary>
    public ClipBuilder Strike()
    {
        _blendIn = 0.05f;
        return this;
    }

    public Clip Build()
    {
        var length = _computed is null ? _keys[^1].Time : _computedLength;
        if (_events.Exists(e => e.Time < 0 || e.Time > length))
            throw new ArgumentException($"Clip '{name}' has an event after its end at {length} s.");

        return new(name, length, _computed ?? new KeyTrack(_keys, _end == ClipEnd.Loop))
        {
            Duration = MathF.Min(_duration, length),
            End = _end,
            BlendIn = _blendIn,
            Events = _events.OrderBy(e => e.Time).ToArray(),
            Root = _path.Count == 0 ? null : new RootPath(_path),
            IsCarried = _isCarried,
        };
    }
}
