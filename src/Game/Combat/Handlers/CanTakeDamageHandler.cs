using Arena.Game.Combat.Messages;
using Arena.Game.Units.Conditions;
using Arena.Game.Units.Signals;

namespace Arena.Game.Combat.Handlers;

/// <summary>Whether the hit lands at all.</summary>
public sealed class CanTakeDamageHandler(IUnit unit, ICombatMessagesReceiver messagesReceiver) : ConditionalDamageHandler(unit)
{
    public override string Name => "Can take damage";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (IsMeantForUnit(receivedDamage) && (Unit.Settings.CanTakeDamage.IsPassed(Unit) || Pierces(receivedDamage)))
        {
            Unit.Animator.HandleAction("AttemptToTakeDamage");
            return true;
        }

        messagesReceiver.BuildMessage(receivedDamage.SenderTo(Unit), Unit, CombatMessageType.Miss, 0);
        if (IsMeantForUnit(receivedDamage)) Unit.Events.Fire(new AttackMissedSignal(receivedDamage, Unit.Body.Position));
        return false;
    }

    private bool Pierces(DamageObject damage) =>
        Unit.Settings.CanDamagePierce?.IsPassed(new AimedHit(Unit, damage.Data.Attributes)) == true;

    private bool IsMeantForUnit(DamageObject damage) =>
        damage.TemporaryData.Inflictor is not { } inflictor
        || damage.HasAttributes(DamageAttributesUtility.IgnoreTeam)
        || (inflictor != Unit && inflictor.Team != Unit.Team);
}
