using Arena.Game.Combat.Blows;
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.Combat.Handlers;

/// <summary>What every hit adds to its own effects.</summary>
public sealed class ImpactEffectsHandler(
    IUnit unit, IConfigProviderService configProvider, IBlowDirector blows,
    IGameFeaturesConfiguration? features = null, Vibrate? vibrate = null) : LinearDamageHandler(unit)
{
    public override string Name => "Impact effects";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        blows.Strike(Unit, receivedDamage);
        if (Unit.Team != UnitType.Enemy) return;
        var settings = configProvider.Get<ImpactEffectsSettings>();
        if (features is { IsVibrationEnabled: true }) vibrate?.Play(settings.EnemyTakeHitVibrarion.Value);

        // Nothing to play would still end what a stronger hit has begun.
        if (settings.HitZoomEffect.Duration > 0) Unit.Animator.Zoom(settings.HitZoomEffect);
        if (settings.HitShakeEffect.Duration > 0) Unit.Animator.EulerShake(settings.HitShakeEffect);
    }
}
