namespace Arena.Game.Levels.Behaviour;

/// <summary>The attack begins. The brain may take the token back at any time now, and the attack goes on without it.</summary>
public sealed class UseTokenAction(TreeVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        enemy.Value.Bot.Token?.Use();
        return TreeStatus.Success;
    }
}
