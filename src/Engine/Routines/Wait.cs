namespace Arena.Engine.Routines;

/// <summary>What a routine may yield, beside nothing (one frame) and another routine (to its end).</summary>
public abstract record Wait
{
    /// <summary>Until after the next physics step.</summary>
    public static readonly Wait PhysicsStep = new ForPhase(RoutinePhase.Physics);

    /// <summary>Until layouts of this frame are settled, just before it is drawn.</summary>
    public static readonly Wait EndOfFrame = new ForPhase(RoutinePhase.EndOfFrame);

    /// <summary>Scaled seconds; 0 still takes one frame.</summary>
    public static Wait Seconds(float seconds) => new ForSeconds(seconds, IsScaled: true);

    /// <summary>Real seconds, whatever the time scale; 0 still takes one frame.</summary>
    public static Wait RealSeconds(float seconds) => new ForSeconds(seconds, IsScaled: false);

    /// <summary>Until a condition holds, asked once a frame from the next one on.</summary>
    public static Wait Until(Func<bool> condition) => new ForCondition(condition);

    /// <summary>No wait: hands over the routine itself, so that it can be stopped from its first step on.</summary>
    public static Wait Self(Action<Routine> take) => new ForSelf(take);

    internal sealed record ForSelf(Action<Routine> Take) : Wait;

    internal sealed record ForPhase(RoutinePhase Phase) : Wait;

    internal sealed record ForSeconds(float Length, bool IsScaled) : Wait;

    internal sealed record ForCondition(Func<bool> Condition) : Wait;
}

/// <summary>Something under way that a routine may yield: it goes on in the first frame that finds it done.</summary>
public interface IAwaited
{
    bool IsDone { get; }
}

internal enum RoutinePhase
{
    Physics,
    Frame,
    EndOfFrame,
}
