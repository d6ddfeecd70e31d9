/*
 * Turns a failure into success, so that a Sequence goes on past a step that may fail.
 */
namespace Arena.Engine.Behaviours;

/// <summary>Succeeds however the task ends.</summary>
public sealed class Try(TreeTask task) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [task];

    protected override TreeStatus OnUpdate() => task.Run() == TreeStatus.Running ? TreeStatus.Running : TreeStatus.Success;
}
