using Arena.Engine.Behaviours;
using Arena.Game.Levels.Enemies;

namespace Arena.Game.Levels.Behaviour;

/// <summary>It is this enemy's turn to attack.</summary>
public sealed class HasAttackToken(SharedVariable<EnemyController> unit) : TreeTask
{
    protected override TreeStatus OnUpdate() => unit.Value.Bot.HasToken.Value ? TreeStatus.Success : TreeStatus.Failure;
}

/// <summary>The attack begins. The brain may take the token back at any time now, and the attack goes on without it.</summary>
public sealed class UseTokenAction(SharedVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        enemy.Value.Bot.Token?.Use();
        return TreeStatus.Success;
    }
}

/// <summary>Offers the token back. An enemy who could still attack keeps it.</summary>
public sealed class TryReturnAttackTokenAction(SharedVariable<EnemyController> enemy) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        enemy.Value.Bot.TryReturnToken();
        return TreeStatus.Success;
    }
}

/// <summary>Puts off the next attack: for long after a series, otherwise for a short time. It never brings it forward.</summary>
/// <param name="defaultCooldown">Seconds.</param>
/// <param name="completeSeriesCooldown">Seconds.</param>
/// <param name="globalCooldown">The game time until which it lasts.</param>
/// <param name="completeSeries">Attacks since the last series ended.</param>
/// <param name="countAttackSeriesForCooldown">So many make a series.</param>
public sealed class AddGlobalCooldown(
    SharedVariable<float> defaultCooldown, SharedVariable<float> completeSeriesCooldown, SharedVariable<double> globalCooldown,
    SharedVariable<int> completeSeries, SharedVariable<int> countAttackSeriesForCooldown) : TreeTask
{
    protected override TreeStatus OnUpdate()
    {
        var cooldown = defaultCooldown.Value;
        if (completeSeries.Value >= countAttackSeriesForCooldown.Value)
        {
            completeSeries.Value = 0;
            cooldown = completeSeriesCooldown.Value;
        }

        globalCooldown.Value = Math.Max(globalCooldown.Value, World.Clock.Time + cooldown);
        return TreeStatus.Success;
    }
}
