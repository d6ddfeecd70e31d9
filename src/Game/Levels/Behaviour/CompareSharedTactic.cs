namespace Arena.Game.Levels.Behaviour;

public sealed class CompareSharedTactic(TreeVariable<EnemyTactic> variable, TreeVariable<EnemyTactic> compareTo, bool not = false)
    : TreeTask
{
    protected override TreeStatus OnUpdate() => variable.Value == compareTo.Value != not ? TreeStatus.Success : TreeStatus.Failure;
}
