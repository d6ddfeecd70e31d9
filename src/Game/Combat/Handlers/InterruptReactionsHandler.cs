namespace Arena.Game.Combat.Handlers;

public sealed class InterruptReactionsHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Try interrupt reactions";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (args.InterruptAttack && !Unit.IsDyingOrDead()) Unit.CombatManager.ReactionManager.InterruptAll();
    }
}
