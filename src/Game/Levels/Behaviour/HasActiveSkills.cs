namespace Arena.Game.Levels.Behaviour;

/// <summary>Despite its name it succeeds while no skill runs.</summary>
public sealed class HasActiveSkills(TreeVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() =>
        unit.Value.Unit.CombatManager.ActiveSkills.HasActive ? TreeStatus.Failure : TreeStatus.Success;
}
