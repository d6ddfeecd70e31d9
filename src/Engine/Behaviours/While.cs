namespace Arena.Engine.Behaviours;

/// <summary>Runs a task for as long as the condition succeeds. Asked anew in every frame, it breaks the task off.</summary>
public sealed class While(TreeTask condition, TreeTask task) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [condition, task];

    protected override TreeStatus OnUpdate()
    {
        if (condition.Run() == TreeStatus.Success) return task.Run();
        task.Abort();
        return TreeStatus.Failure;
    }
}
