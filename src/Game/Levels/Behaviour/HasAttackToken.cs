namespace Arena.Game.Levels.Behaviour;

/// <summary>It is this enemy's turn to attack.</summary>
public sealed class HasAttackToken(TreeVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() => unit.Value.Bot.HasToken.Value ? TreeStatus.Success : TreeStatus.Failure;
}
