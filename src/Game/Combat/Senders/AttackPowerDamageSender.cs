using Arena.Game.Combat.Messages;

namespace Arena.Game.Combat.Senders;

/// <summary>Whoever hits gathers attack power.</summary>
/// <param name="targetCount">So many targets of one hit count.</param>
public sealed class AttackPowerDamageSender(IUnit unit, ICombatMessagesReceiver messagesReceiver, int targetCount = 1)
    : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        var total = 0;
        for (var i = 0; i < arguments.Handlers.Count && i < targetCount; i++)
        {
            var gain = GetFocus(arguments.SentDamage);
            Unit.State.ReceiveAttackPower(gain);
            total += gain;
        }

        if (total > 0) messagesReceiver.BuildMessage(Unit, Unit, CombatMessageType.Focus, total);
    }

    private int GetFocus(DamageObject damage)
    {
        var bonus = Unit.Stats.GetStat(StatsUtility.ATTACK_POWER_HEALTH_BONUS_SCALER);
        if (damage.HasAttributes(DamageAttributesUtility.ComboFinished))
            bonus += Unit.Stats.GetStat(StatsUtility.ATTACK_POWER_COMBO_BONUS_SCALER);
        return (int)(damage.Data.Focus * (1 + bonus));
    }
}
