/*
 * Writes the tactic into a living enemy; for a dead one it fails and changes nothing.
 */
namespace Arena.Game.Levels.Behaviour;

public sealed class SetTacticAction(TreeVariable<EnemyController> unit, TreeVariable<EnemyTactic> tactic) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        if (!unit.Value.IsAlive()) return TreeStatus.Failure;
        unit.Value.Tactic = tactic.Value;
        return TreeStatus.Success;
    }
}
