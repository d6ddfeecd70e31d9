/*
 * Small tasks on SharedVariable values that end within the run that starts them: some write a
 * value and succeed, the others turn one into success or failure.
 */
namespace Arena.Engine.Behaviours;

/// <summary>Draws a value between the two.</summary>
public sealed class Draw(SharedVariable<float> lowest, SharedVariable<float> highest, SharedVariable<float> into) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        into.Value = World.Random.Range(lowest.Value, highest.Value);
        return TreeStatus.Success;
    }
}

/// <summary>
/// The counter lives in the variable, so it keeps its number when this task starts again.
/// </summary>
public sealed class Count(SharedVariable<int> counter) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        counter.Value++;
        return TreeStatus.Success;
    }
}

public sealed class IsTrue(SharedVariable<bool> variable) : TreeTask
{
    protected override TreeStatus OnUpdate() => variable.Value ? TreeStatus.Success : TreeStatus.Failure;
}

/// <summary>The game time has reached this.</summary>
public sealed class HasTimeCome(SharedVariable<double> time) : TreeTask
{
    /// <summary>
    /// The exact time counts as reached: at 5 with a time of 5 it succeeds.
    /// </summary>
    protected override TreeStatus OnUpdate() => World.Clock.Time >= time.Value ? TreeStatus.Success : TreeStatus.Failure;
}
