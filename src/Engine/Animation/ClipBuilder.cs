using System.Numerics;

namespace Arena.Engine.Animation;

/// <summary>
/// Writes a clip: a first pose, then key poses with the time at which and the way in which each is reached.
/// Feet are written where they stand on the floor; <see cref="Root"/> moves the body after them.
/// </summary>
public sealed class ClipBuilder(string name)
{
    private readonly List<KeyTrack.Key> keys = [];
    private readonly List<ClipEvent> events = [];
    private readonly List<RootPath.Mark> path = [];
    private IPoseTrack? computed;
    private float computedLength;
    private ClipEnd end;
    private float blendIn = 0.12f;
    private bool isCarried;

    public ClipBuilder From(Pose pose) => Key(0, Easing.Linear, pose);

    public ClipBuilder Key(double time, Easing easing, Pose pose)
    {
        if (keys.Count > 0 && time <= keys[^1].Time)
            throw new ArgumentException($"Clip '{name}': the key pose at {time} s must come after the one before it.");
        keys.Add(new((float)time, easing, pose));
        return this;
    }

    /// <summary>Poses that are computed instead of written.</summary>
    public ClipBuilder Computed(double length, IPoseTrack track)
    {
        computed = track;
        computedLength = (float)length;
        return this;
    }

    /// <summary>Tells the game by name that something happens, such as a blow that lands.</summary>
    public ClipBuilder On(double time, string eventName) => Call(time, "AnimatorEvent", eventName);

    public ClipBuilder Call(double time, string receiver, object? argument = null)
    {
        events.Add(new((float)time, receiver, argument));
        return this;
    }

    /// <summary>Moves the body on the floor: forward and right in leg lengths from the start, turned right in degrees.</summary>
    public ClipBuilder Root(double time, double forward, double right = 0, double yaw = 0, Easing easing = Easing.InOut)
    {
        path.Add(new((float)time, new((float)right, 0, (float)forward), (float)yaw, easing));
        return this;
    }

    /// <summary>The poses are written from the moving body, not from where the clip began: for flying.</summary>
    public ClipBuilder Carried()
    {
        isCarried = true;
        return this;
    }

    public ClipBuilder Loop()
    {
        end = ClipEnd.Loop;
        return this;
    }

    public ClipBuilder Hold()
    {
        end = ClipEnd.Hold;
        return this;
    }

    /// <summary>Starts almost at once, as blows and hits must.</summary>
    public ClipBuilder Strike()
    {
        blendIn = 0.05f;
        return this;
    }

    public Clip Build()
    {
        var length = computed == null ? keys[^1].Time : computedLength;
        if (events.Exists(e => e.Time < 0 || e.Time > length))
            throw new ArgumentException($"Clip '{name}' has an event after its end at {length} s.");

        return new(name, length, computed ?? new KeyTrack(keys, end == ClipEnd.Loop))
        {
            End = end,
            BlendIn = blendIn,
            Events = events.OrderBy(e => e.Time).ToArray(),
            Root = path.Count == 0 ? null : new RootPath(path),
            IsCarried = isCarried,
        };
    }
}
