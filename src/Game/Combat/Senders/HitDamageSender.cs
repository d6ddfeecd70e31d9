using Arena.Game.Combat.Messages;

namespace Arena.Game.Combat.Senders;

/// <summary>Here the hit reaches its targets. Each of them makes a copy of its own.</summary>
public sealed class HitDamageSender(IUnit unit, ICombatMessagesReceiver messagesReceiver) : LinearDamageSender(unit)
{
    protected override void ExecuteReceiveDamageStep(in DamageSenderArguments arguments)
    {
        var targets = arguments.Handlers;
        if (targets.Count == 0) messagesReceiver.BuildMessage(Unit, Unit, CombatMessageType.Miss, 0);
        for (var i = 0; i < targets.Count; i++)
            if (targets[i].IsAlive())
                targets[i].TakeHit(arguments.SentDamage);
    }
}
