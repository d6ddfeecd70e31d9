/*
 * Reads both bounds at each run, so a change to either counts from the next draw, and succeeds at
 * once.
 */
namespace Arena.Engine.Behaviours;

/// <summary>Draws a value between the two.</summary>
public sealed class SetRandom(TreeVariable<float> lowest, TreeVariable<float> highest, TreeVariable<float> into) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        into.Value = World.Random.Range(lowest.Value, highest.Value);
        return TreeStatus.Success;
    }
}
