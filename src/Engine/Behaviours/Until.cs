/*
 * Asks the condition first on each run, so the other task gets no further turn once it succeeds.
 */
namespace Arena.Engine.Behaviours;

/// <summary>Does something in every frame until the condition succeeds.</summary>
public sealed class Until(TreeTask condition, TreeTask meanwhile) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [condition, meanwhile];

    protected override TreeStatus OnUpdate()
    {
        if (condition.Run() != TreeStatus.Success)
        {
            // Its result is dropped: once ended, it begins anew on the next run.
            meanwhile.Run();
            return TreeStatus.Running;
        }

        meanwhile.Abort();
        return TreeStatus.Success;
    }
}
