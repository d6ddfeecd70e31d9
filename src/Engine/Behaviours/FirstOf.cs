/*
 * Tries its tasks in order and stays at a running one, so those that failed before it are not
 * asked again until this starts anew.
 */
namespace Arena.Engine.Behaviours;

/// <summary>One task after the other until one does not fail.</summary>
public sealed class FirstOf(params IReadOnlyList<TreeTask> tasks) : TreeTask
{
    private int _current;

    protected override IReadOnlyList<TreeTask> Children => tasks;

    protected override void OnStart() => _current = 0;

    protected override TreeStatus OnUpdate()
    {
        for (; _current < tasks.Count; _current++)
            if (tasks[_current].Run() is var status and not TreeStatus.Failure)
                return status;
        // Without any tasks it fails at once.
        return TreeStatus.Failure;
    }
}
