/*
 * Succeeds while the enemy's unit can use skills, and fails otherwise.
 */
namespace Arena.Game.Levels.Behaviour;

public sealed class CanRunSkills(TreeVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() => unit.Value.Unit.CanUseSkill ? TreeStatus.Success : TreeStatus.Failure;
}
