/*
 * Passes the hit's zoom settings to the animator of the unit that was hit. A duration of zero or
 * less means no zoom.
 */
namespace Arena.Game.Combat.Handlers;

public sealed class ZoomEffectHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Zoom handler";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (receivedDamage.Effects.Zoom.Duration > 0) Unit.Animator.Zoom(receivedDamage.Effects.Zoom);
    }
}
