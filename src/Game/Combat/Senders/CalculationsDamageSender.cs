namespace Arena.Game.Combat.Senders;

/// <summary>The attacker's level makes its hits harder. A unit without that stat hits as its skills are written.</summary>
public sealed class CalculationsDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        var multiplier = Unit.Stats.GetStat(StatsUtility.BASE_DAMAGE_MULTIPLIER);
        if (multiplier != 0) arguments.SentDamage.Data.Damage *= multiplier;
    }
}
