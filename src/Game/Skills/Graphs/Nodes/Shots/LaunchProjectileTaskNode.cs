/*
 * Fires a pooled projectile from the skill's launcher, with position and direction read from
 * ports. On entry it retrieves the projectile, creates the movement and builds the damage, then
 * sets up the projectile and starts it last. The splash fuse is added only when splash is on and
 * the movement has a target.
 */
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Graphs.Nodes.Shots;

[NodeInfo("Projectile/Launch")]
[DataPort(PositionPorts.StartPosition, typeof(IPositionProvider)), DataPort(PositionPorts.Direction, typeof(IPositionProvider))]
public sealed class LaunchProjectileTaskNode : ProjectileTaskNode
{
    public StringSharedVariable ProjectileName = new();
    public FloatSharedVariable ProjectileLifetime = new();
    public BoolSharedVariable DestroyOnHit = new();
    public BoolSharedVariable ReceiveDamage = new();
    public BoolSharedVariable HitBots = new();
    public Vector3SharedVariable Scale = Vector3.One;
    public DamageSharedVariable Damage = new();

    /// <summary>It explodes near its target in place of hitting what it touches.</summary>
    public BoolSharedVariable? EnableSpalash;
    public FloatSharedVariable ExplosionTriggerDistance = new();
    public FloatSharedVariable SplashRadius = new();
    public StringSharedVariable? ExplosionEffect;
    public BoolSharedVariable DisableDistanceControlledExplosion = new();

    protected override void OnEnter()
    {
        var projectile = Retrieve(ProjectileName.Required, ProjectileLifetime.Value, PositionAt(PositionPorts.StartPosition), Scale.Value);
        var movement = CreateMovement();
        // The launcher builds the hit from the authored damage, and the fuse takes its sound from
        // the same hit.
        var hit = Launcher.ConstructDamage(Damage.Required);
        // A missing EnableSpalash counts as off. With no target there is nothing to explode near,
        // so the projectile keeps its ordinary hit settings.
        if (EnableSpalash?.Value == true && movement.Target is { } target) Arm(projectile.ExplodeNear(target), hit.Effects.Sound);
        projectile.SetDamage(hit).SetHitConditions(ReceiveDamage.Value, HitBots.Value).SetMovement(movement);
        projectile.SetExplosionEffect(ExplosionEffect?.Value ?? "");
        // Comes last, so that damage, hit conditions and movement are in place before the flight
        // begins.
        projectile.StartMovement(PositionAt(PositionPorts.StartPosition), PositionAt(PositionPorts.Direction), DestroyOnHit.Value);
    }

    private void Arm(ExplodeNearTargetComponent fuse, SoundKey sound)
    {
        fuse.ExplodeSound = sound;
        fuse.ActivateDelay = 0;
        fuse.DistanceToExplode = ExplosionTriggerDistance.Value;
        fuse.SplashRadiusExplode = SplashRadius.Value;
        fuse.DisableDistanceControlledExplosion = DisableDistanceControlledExplosion.Value;
    }
}
