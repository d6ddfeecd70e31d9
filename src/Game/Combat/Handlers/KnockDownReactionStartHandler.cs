namespace Arena.Game.Combat.Handlers;

public sealed class KnockDownReactionStartHandler(IUnit unit) : ConditionalDamageHandler(unit)
{
    public override string Name => "Knockdown start attempt";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (!args.InterruptAttack || !receivedDamage.HasAttributes(DamageAttributesUtility.KnockDown)) return true;
        Unit.CombatManager.ReactionManager.InterruptAll();
        Unit.CombatManager.StartReactions(new KnockdownReactionData());
        return false;
    }
}
