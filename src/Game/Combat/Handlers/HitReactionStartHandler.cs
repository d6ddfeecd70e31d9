namespace Arena.Game.Combat.Handlers;

public sealed class HitReactionStartHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Hit or Stun effect";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (!args.InterruptAttack) return;
        Unit.CombatManager.ReactionManager.InterruptAll();
        Unit.CombatManager.StartReactions(new HitReactionData(receivedDamage));
    }
}
