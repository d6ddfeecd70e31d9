namespace Arena.Engine.Animation;

/// <summary>One rhythm of steps.</summary>
public sealed class Gait
{
    /// <summary>Seconds for two steps.</summary>
    public required float Cycle { get; init; }

    /// <summary>Share of the cycle in which a foot is down.</summary>
    public required float Stand { get; init; }

    /// <summary>Distance of the feet from the middle, in leg lengths.</summary>
    public required float Width { get; init; }

    /// <summary>Height of the swinging foot, from leaving the floor to landing.</summary>
    public required float[] Lift { get; init; }

    /// <summary>Heel angle of the swinging foot, from leaving the floor to landing.</summary>
    public required float[] HeelUp { get; init; }
}

/// <summary>How somebody moves about.</summary>
public sealed class WalkStyle(string name, Pose guard, Gait walk, Gait run, Gait guarded, Pose[] walking, Pose[] running)
{
    public string Name => name;

    /// <summary>Held while stepping sideways or back.</summary>
    public Pose Guard => guard;
    public Gait Walk => walk;
    public Gait Run => run;

    /// <summary>For steps sideways and back.</summary>
    public Gait Guarded => guarded;

    /// <summary>
    /// Upper body and hips over two steps. Written are four poses for the right foot, which lands, sinks, passes, rises;
    /// the left foot does the same mirrored.
    /// </summary>
    public Pose[] Walking { get; } = [.. walking, .. walking.Select(pose => pose.Mirrored())];
    public Pose[] Running { get; } = [.. running, .. running.Select(pose => pose.Mirrored())];
}
