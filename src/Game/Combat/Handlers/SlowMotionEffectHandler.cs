/*
 * Slows the animator of the unit that was hit, if the hit asks for it and comes from another team.
 * A hit without an inflictor changes nothing.
 */
namespace Arena.Game.Combat.Handlers;

public sealed class SlowMotionEffectHandler(IUnit unit, IGameSettingsConfiguration gameSettings) : LinearDamageHandler(unit)
{
    public override string Name => "Slow motion effect";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        var effects = receivedDamage.Effects;
        if (!effects.SlowMotion || receivedDamage.TemporaryData.Inflictor is not { } inflictor || inflictor.Team == Unit.Team) return;
        // Duration 0 means the hit has no settings of its own, so the game-wide duration is used.
        if (effects.SlowMotionConfig.Duration != 0) Unit.Animator.SlowMotion(effects.SlowMotionConfig);
        else Unit.Animator.SlowMotion(gameSettings.SlowMotionDuration);
    }
}
