using Arena.Game.Cameras;
using Arena.Game.Combat.Blows;
using Arena.Game.Foundation.Presentation;

namespace Arena.Game.Combat.Handlers;

/// <summary>What every hit adds to its own effects.</summary>
public sealed class ImpactEffectsSettings
{
    // On each enemy that is hit.
    public VibratePlatformType EnemyTakeHitVibrarion { get; set; } = new(VibrateType.Peek, VibrateType.Peek, VibrateType.Peek);
    public ZoomSettings HitZoomEffect { get; set; } = new();
    public EulerShakeSettings HitShakeEffect { get; set; } = new();
    public SlowMotionSettings EnemyDeadSlowMotionSettings { get; set; } = new();

    /// <summary>Otherwise only the last enemy dies slowly.</summary>
    public bool SlowMotionOnEachKill { get; set; }

    // How blows feel, on whichever side. Without a figure they are only seen and heard.
    public FeltBlow? LightBlow { get; set; }

    /// <summary>Throws its victim, or ends a combo.</summary>
    public FeltBlow? HeavyBlow { get; set; }

    /// <summary>Comes together with slow motion: the last hit of a finisher, and the kill that ends a fight.</summary>
    public FeltBlow? FinishingBlow { get; set; }
}
