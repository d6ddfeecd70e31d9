using Arena.Game.Units.Signals;

namespace Arena.Game.Combat.Handlers;

public sealed class FireDamageEventHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Send take damage event to observer";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        Unit.Events.Fire(new TakeDamageSignal(receivedDamage, args.InterruptAttack));
}
