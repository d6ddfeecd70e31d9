using Arena.Game.Combat.Handlers;
using Arena.Game.Combat.Senders;
using Arena.Game.Skills.Search;

namespace Arena.Content.Combat;

/// <summary>Figures that every fight goes by.</summary>
public static class CombatTuning
{
    /// <summary>The bar shows it in three blocks, and two of them pay for an ultimate or a finisher.</summary>
    public static AttackPowerSettings PlayerPower() => new() { AttackPowerForUltimate = 67 };

    /// <summary>A full bar is worth keeping for a moment before it is spent.</summary>
    public static FocusMultiplicationConfig FocusMultiplications() => new()
    {
        FocusMultiplications = [new(new(-1, 0.3f), 1), new(new(0.3f, 0.65f), 1.1f), new(new(0.65f, 1), 1.15f)],
    };

    /// <summary>The stick picks the target: whoever stands where it points is worth a few steps more.</summary>
    public static TargetsSearchConfig SearchTarget() => new()
    {
        DistanceFactor = 1,
        AngleFactor = Curve.Linear((0, 0), (0.1f, 0.1f), (0.25f, 0.7f), (1, 1.2f)),
        ForwardType = ForwardVectorType.Input,
    };

    public static ImpactEffectsSettings ImpactEffects() => new()
    {
        HitZoomEffect = Blows.Zoom(-0.03f, seconds: 0.12f),
        HitShakeEffect = Blows.Roll(0.25f),
        LightBlow = Blows.Light,
        HeavyBlow = Blows.Heavy,
        FinishingBlow = Blows.Finish,
        EnemyDeadSlowMotionSettings = SlowMotionOf(Blows.Finish.Blow),
    };

    /// <summary>The world stands still with the two fighters, then wakes up slowly.</summary>
    private static Game.Cameras.SlowMotionSettings SlowMotionOf(Blow blow)
    {
        var stop = blow.Stop / 60f;
        var duration = stop + blow.SlowTime + blow.SlowFading;
        return new()
        {
            Duration = duration,
            ScaleCurve = Curve.Linear(
                (0, 0), (stop / duration, 0), ((stop + 0.01f) / duration, blow.SlowMotion),
                ((stop + blow.SlowTime) / duration, blow.SlowMotion), (1, 1)),
        };
    }
}
