namespace Arena.Game.Levels.Behaviour;

/// <summary>Always fails: no unit parameter can be set from a tree.</summary>
public sealed class SetUnitParameterAction(TreeVariable<EnemyController> unit) : TreeTask
{
    public TreeVariable<EnemyController> Unit => unit;

    protected override TreeStatus OnUpdate() => TreeStatus.Failure;
}
