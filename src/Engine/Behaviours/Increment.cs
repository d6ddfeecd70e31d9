/*
 * Adds one to the shared counter and succeeds at once.
 */
namespace Arena.Engine.Behaviours;

public sealed class Increment(TreeVariable<int> counter) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        counter.Value++;
        return TreeStatus.Success;
    }
}
