namespace Arena.Game.Combat.Senders;

public sealed class CritDamageSender(IUnit unit) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        if (Unit.TryLuck(StatsUtility.CRIT_CHANCE)) arguments.SentDamage.Data.Damage *= 1 + Unit.Stats.GetStat(StatsUtility.CRIT_VALUE);
    }
}
