namespace Arena.Game.Levels.Behaviour;

/// <summary>Puts off the next attack: for long after a series, otherwise for a short time. It never brings it forward.</summary>
/// <param name="defaultCooldown">Seconds.</param>
/// <param name="completeSeriesCooldown">Seconds.</param>
/// <param name="globalCooldown">The game time until which it lasts.</param>
/// <param name="completeSeries">Attacks since the last series ended.</param>
/// <param name="countAttackSeriesForCooldown">So many make a series.</param>
public sealed class AddGlobalCooldown(
    TreeVariable<float> defaultCooldown, TreeVariable<float> completeSeriesCooldown, TreeVariable<double> globalCooldown,
    TreeVariable<int> completeSeries, TreeVariable<int> countAttackSeriesForCooldown) : TreeTask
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
