namespace Arena.Engine.Animation;

/// <summary>How somebody moves about.</summary>
public sealed record WalkStyle
{
    /// <param name="walking">Upper body and hips while the right foot lands, sinks, passes, rises; the left does the same.</param>
    public WalkStyle(string name, Pose guard, Gait walk, Gait run, Gait guarded, Pose[] walking, Pose[] running)
    {
        Name = name;
        Guard = guard;
        Walk = walk;
        Run = run;
        Guarded = guarded;
        Walking = [.. walking, .. walking.Select(pose => pose.Mirrored())];
        Running = [.. running, .. running.Select(pose => pose.Mirrored())];
    }

    public string Name { get; }

    /// <summary>Held while stepping sideways or back.</summary>
    public Pose Guard { get; private init; }
    public Gait Walk { get; }
    public Gait Run { get; }

    /// <summary>For steps sideways and back.</summary>
    public Gait Guarded { get; }

    internal Pose[] Walking { get; }
    internal Pose[] Running { get; }

    /// <summary>The same steps for somebody who stands in his own way.</summary>
    public WalkStyle Guarding(Pose stance) => this with { Guard = stance };
}
