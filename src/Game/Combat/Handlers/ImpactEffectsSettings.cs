using Arena.Game.Foundation.Cameras;

namespace Arena.Game.Combat.Handlers;

/// <summary>What every hit on an enemy adds to its own effects.</summary>
public sealed class ImpactEffectsSettings
{
    public ZoomSettings HitZoomEffect { get; set; } = new();
    public EulerShakeSettings HitShakeEffect { get; set; } = new();
    public SlowMotionSettings EnemyDeadSlowMotionSettings { get; set; } = new();

    /// <summary>Otherwise only the last enemy dies slowly.</summary>
    public bool SlowMotionOnEachKill { get; set; }
}
