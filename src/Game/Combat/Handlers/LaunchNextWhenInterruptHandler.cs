namespace Arena.Game.Combat.Handlers;

public sealed class LaunchNextWhenInterruptHandler(IUnit unit) : ConditionalDamageHandler(unit)
{
    public override string Name => "Is available use reactions";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args) => args.InterruptAttack;
}
