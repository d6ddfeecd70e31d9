namespace Arena.Game.Levels.Behaviour;

/// <summary>Offers the token back. An enemy who could still attack keeps it.</summary>
public sealed class TryReturnAttackTokenAction(TreeVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        enemy.Value.Bot.TryReturnToken();
        return TreeStatus.Success;
    }
}
