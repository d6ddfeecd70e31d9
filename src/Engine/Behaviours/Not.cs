/*
 * Swaps the condition's success and failure but passes Running on, so a slow condition goes on in
 * the next run.
 */
namespace Arena.Engine.Behaviours;

public sealed class Not(TreeTask condition) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [condition];

    protected override TreeStatus OnUpdate() => condition.Run() switch
    {
        TreeStatus.Success => TreeStatus.Failure,
        TreeStatus.Failure => TreeStatus.Success,
        var status => status,
    };
}
