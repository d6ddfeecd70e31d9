namespace Arena.Engine.Behaviours;

/// <summary>One task after the other. The first that fails ends it.</summary>
public sealed class Sequence(params IReadOnlyList<TreeTask> tasks) : TreeTask
{
    private int _current;

    protected override IReadOnlyList<TreeTask> Children => tasks;

    protected override void OnStart() => _current = 0;

    protected override TreeStatus OnUpdate()
    {
        for (; _current < tasks.Count; _current++)
            if (tasks[_current].Run() is var status and not TreeStatus.Success)
                return status;
        return TreeStatus.Success;
    }
}
