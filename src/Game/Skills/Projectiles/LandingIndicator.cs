using Arena.Game.Foundation.Pools;

namespace Arena.Game.Skills.Projectiles;

/// <summary>Shows where a projectile will come down, for as long as it flies.</summary>
public sealed class LandingIndicator : ProgressivePoolObject, IUpdate
{
    public const string PoolKey = "LandIndicator";

    private Projectile? _projectile;
    private IProjectileTarget? _projectileTarget;

    /// <summary>What is seen of it.</summary>
    public Component? Shadow { get; set; }

    public void Init(Projectile projectile, IProjectileTarget projectileTarget)
    {
        (_projectile, _projectileTarget) = (projectile, projectileTarget);
        Transform.Position = projectileTarget.Position;
    }

    public void Update(float deltaTime)
    {
        if (_projectile is null || _projectileTarget is null) return;
        Transform.Position = _projectileTarget.Position;
        if (Shadow is not null) Shadow.IsEnabled = _projectileTarget.HasTarget;
        if (!_projectile.IsAlive() || !_projectile.Object.IsActive) Deactivate();
    }

    protected override void OnDisabled()
    {
        ReturnElement();
        base.OnDisabled();
    }

    protected override void Reset()
    {
        base.Reset();
        _projectile = null;
        _projectileTarget = null;
    }
}
