using Arena.Game.Combat.Messages;
using Arena.Game.Units.Health;

namespace Arena.Game.Combat.Senders;

public sealed class VampirismDamageSender(IUnit unit, ICombatMessagesReceiver messagesReceiver) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        // Shots and poison go on hitting for somebody who has fallen.
        if (arguments.Handlers.Count == 0 || Unit.IsDyingOrDead() || !Unit.TryLuck(StatsUtility.VAMPIRISM_CHANCE)) return;
        var heal = Unit.Stats.GetStat(StatsUtility.VAMPIRISM_VALUE) * arguments.SentDamage.Data.Damage;

        // Even a chance of 0 comes up once in a hundred, and would show "+0".
        if (heal < 1) return;
        Unit.Health.Receive(heal, RestoreHealthMethod.Vampirism);
        messagesReceiver.BuildMessage(Unit, Unit, CombatMessageType.Vampirism, (int)heal);
    }
}
