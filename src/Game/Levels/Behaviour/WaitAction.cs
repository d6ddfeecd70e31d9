namespace Arena.Game.Levels.Behaviour;

/// <summary>A step of the enemy's movement tactic.</summary>
public sealed class WaitAction(TreeVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        enemy.Value.WaitTacticLoop();
        return TreeStatus.Success;
    }
}
