namespace Arena.Game.Levels.Behaviour;

public sealed class CompareSharedTactic(TreeVariable<EnemyTactic> variable, TreeVariable<EnemyTactic> compareTo, bool not = false)
    : TreeTask
{
    /// <summary>The task gets new variables; those of the tree keep their values.</summary>
    public override void OnReset() => (variable, compareTo) = (new SharedTactic(EnemyTactic.Attack), new SharedTactic(EnemyTactic.Attack));

    protected override TreeStatus OnUpdate() => variable.Value == compareTo.Value != not ? TreeStatus.Success : TreeStatus.Failure;
}
