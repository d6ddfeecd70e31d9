namespace Arena.Engine.Behaviours;

/// <summary>Begins again in the next frame, however the task ends.</summary>
public sealed class Forever(TreeTask task) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [task];

    protected override TreeStatus OnUpdate()
    {
        task.Run();
        return TreeStatus.Running;
    }
}
