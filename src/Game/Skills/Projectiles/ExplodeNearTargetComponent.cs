namespace Arena.Game.Skills.Projectiles;

/// <summary>
/// Blows its projectile up near a point: within a distance, or as soon as it stops coming closer. A projectile that goes on after
/// the first explosion goes on exploding.
/// </summary>
public sealed class ExplodeNearTargetComponent : Component, IUpdate
{
    private Projectile _projectile = null!;
    private ISoundsManager _sounds = null!;
    private IProjectileTarget? _target;
    private float _lastDistance;
    private double _enableTime;

    public float DistanceToExplode { get; set; }
    public float SplashRadiusExplode { get; set; }
    public SoundKey ExplodeSound { get; set; }

    /// <summary>In seconds.</summary>
    public float ActivateDelay { get; set; }

    /// <summary>Moving away from the point does not set it off.</summary>
    public bool DisableDistanceControlledExplosion { get; set; }

    public void Update(float deltaTime)
    {
        // In a pause the distance doesn't shrink either.
        if (deltaTime == 0) return;
        if (_target is not { HasTarget: true } || World.Clock.Time < _enableTime + ActivateDelay) return;
        var distance = Vector3.Distance(Transform.Position, _target.Position);
        var isComingCloser = distance < _lastDistance;
        if (!DisableDistanceControlledExplosion && isComingCloser) _lastDistance = distance;
        if (distance <= DistanceToExplode || !DisableDistanceControlledExplosion && !isComingCloser) Explode();
    }

    internal void Arm(Projectile projectile, IProjectileTarget target, ISoundsManager sounds)
    {
        (_projectile, _target, _sounds) = (projectile, target, sounds);

        // The component is pooled with its projectile: nothing of the last flight may remain.
        (DistanceToExplode, SplashRadiusExplode, ActivateDelay) = (0, 0, 0);
        (ExplodeSound, DisableDistanceControlledExplosion) = (default, false);
        _lastDistance = float.MaxValue;
        _enableTime = World.Clock.Time;
        IsEnabled = true;
    }

    /// <summary>It stays disabled when the projectile is taken from its pool again.</summary>
    protected override void OnDisabled() => IsEnabled = false;

    private void Explode()
    {
        _projectile.Explode(SplashRadiusExplode);
        _sounds.PlaySFX(ExplodeSound);
    }
}
