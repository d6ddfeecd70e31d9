namespace Arena.Game.Skills.Heroes.Melee;

/// <summary>The bonus attack that the air launcher and the power strike gain from a stat.</summary>
internal static class ShockWave
{
    private const float RequiredStat = 100;

    public static bool IsEnabled(IUnit unit) => unit.Stats.GetStat(StatsUtility.AIR_LAUNCH_BONUS_ATTACK) >= RequiredStat;

    public static void Send(IUnit unit, DamageObject damage, float radius, string effect, Func<IUnit, bool> canBeHit)
    {
        damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        var near = unit.CombatManager.EnemyAround.Where(enemy => UnitUtils.DistanceBetweenColliders(unit, enemy) <= radius);
        unit.CombatManager.SendDamage(damage, [.. near.Where(canBeHit)]);
        unit.Animator.ShowEffect(effect, unit.Animator.FootPosition);
    }
}
