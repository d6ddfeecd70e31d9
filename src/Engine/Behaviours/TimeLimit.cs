
/*
 * Runs its task up to a deadline in game time, fixed at the start, then aborts it and fails.
 */
namespace Arena.Engine.Behaviours;

/// <summary>Fails when the task takes longer than this.</summary>
public sealed class TimeLimit(float seconds, TreeTask task) : TreeTask
{
    private double _end;

    protected override IReadOnlyList<TreeTask> Children { get; } = [task];

    protected override void OnStart() => _end = World.Clock.Time + seconds;

    protected override TreeStatus OnUpdate()
    {
        // The deadline is asked first: with a limit of 0 the task never runs.
        if (World.Clock.Time < _end) return task.Run();
        task.Abort();
        return TreeStatus.Failure;
    }
}
