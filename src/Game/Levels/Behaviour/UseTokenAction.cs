namespace Arena.Game.Levels.Behaviour;

/// <summary>The attack is over, or was given up. The brain may take the token back at any time now.</summary>
public sealed class UseTokenAction(TreeVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        enemy.Value.Bot.Token?.Use();
        return TreeStatus.Success;
    }
}
