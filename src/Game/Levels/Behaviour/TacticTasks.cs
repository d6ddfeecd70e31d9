/*
 * Sets an enemy's tactic from a shared variable, or compares two shared tactics, each within a
 * single update.
 */
using Arena.Engine.Behaviours;
using Arena.Engine.Scenes;
using Arena.Game.Levels.Enemies;

namespace Arena.Game.Levels.Behaviour;

public sealed class SetTacticAction(SharedVariable<EnemyController> unit, SharedVariable<EnemyTactic> tactic) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        if (!unit.Value.IsAlive()) return TreeStatus.Failure;
        unit.Value.Tactic = tactic.Value;
        return TreeStatus.Success;
    }
}

public sealed class CompareSharedTactic(SharedVariable<EnemyTactic> variable, SharedVariable<EnemyTactic> compareTo, bool not = false) : TreeTask
{
    /// <summary>
    /// The equality is worked out first, then flipped by not: equal tactics with not = true give
    /// Failure.
    /// </summary>
    protected override TreeStatus OnUpdate() => variable.Value == compareTo.Value != not ? TreeStatus.Success : TreeStatus.Failure;
}
