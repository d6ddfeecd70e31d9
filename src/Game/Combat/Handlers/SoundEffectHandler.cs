/*
 * Plays the hit's own sound one unit above the body's position, for every hit that gets this far
 * down the chain.
 */
namespace Arena.Game.Combat.Handlers;

public sealed class SoundEffectHandler(IUnit unit, ISoundsManager soundsManager) : LinearDamageHandler(unit)
{
    public override string Name => "Hit sound player";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args) =>
        soundsManager.PlaySFXAtPosition(receivedDamage.Effects.Sound, Unit.Body.Position + Vector3.UnitY);
}
