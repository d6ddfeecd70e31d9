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

    /// <summary>It may go away from the point for a while.</summary>
    public bool DisableDistanceControlledExplosion { get; set; }

    public void Update(float deltaTime)
    {
        if (_target is not { HasTarget: true } || World.Clock.Time < _enableTime + ActivateDelay) return;
        var distance = Vector3.Distance(Transform.Position, _target.Position);
        var isComingCloser = distance < _lastDistance;
        if (!DisableDistanceControlledExplosion && isComingCloser) _lastDistance = distance;
        if (distance <= DistanceToExplode || !DisableDistanceControlledExplosion && !isComingCloser) Explode();
    }

    internal void Arm(Projectile projectile, IProjectileTarget target, ISoundsManager sounds)
    {
        (_projectile, _target, _sounds) = (projectile, target, sounds);
        _lastDistance = float.MaxValue;
        _enableTime = World.Clock.Time;
        IsEnabled = true;
    }

    /// <summary>The flight is over, and so is its use.</summary>
    protected override void OnDisabled() => IsEnabled = false;

    private void Explode()
    {
        _projectile.Explode(SplashRadiusExplode);
        _sounds.PlaySFX(ExplodeSound);
    }
}
