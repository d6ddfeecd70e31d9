namespace Arena.Game.Combat.Handlers;

public sealed class HitEffectHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Hit effect";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        var effects = receivedDamage.Effects;
        if (effects.ShakeCamera != 0) Unit.Animator.CamShake(effects.ShakeCamera);
        if (effects.ShowFX && effects.Effect.Tag.Length > 0) Unit.Animator.ShowHitEffect(effects.Effect.Tag, effects.TargetBone);
    }
}
