using Arena.Game.Cameras;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Combat.Damage;

/// <summary>How a hit looks and sounds on its target. Change it with <c>with</c>: copies of a hit share it.</summary>
public sealed record DamageEffects
{
    public bool SlowMotion { get; init; }

    /// <summary>A duration of 0 takes the game's own.</summary>
    public SlowMotionSettings SlowMotionConfig { get; init; } = new();

    public ZoomSettings Zoom { get; init; } = new();
    public float ShakeCamera { get; init; }
    public int KnockDownAnimationIndex { get; init; }
    public int StandUpAnimationIndex { get; init; }
    public int HitAnimationIndex { get; init; } = -1;
    public int DeathAnimationIndex { get; init; } = -1;

    /// <summary>Where the effect shows, and where projectiles aim.</summary>
    public Bone TargetBone { get; init; }

    public bool ShowFX { get; init; } = true;
    public EffectSelector Effect { get; init; } = new(SpawnerConstants.HitEffect);
    public SoundKey Sound { get; init; }
}
