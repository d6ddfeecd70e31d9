/*
 * Reads the shared flag anew on each run and never stays running.
 */
namespace Arena.Engine.Behaviours;

public sealed class IsTrue(TreeVariable<bool> variable) : TreeTask
{
    protected override TreeStatus OnUpdate() => variable.Value ? TreeStatus.Success : TreeStatus.Failure;
}
