/*
 * Fires a pooled projectile whose position and direction come from variables instead of ports. One
 * chain retrieves it, sets damage, hit conditions and movement, and starts it last.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Shots;

/// <summary>Passes its damage on unstamped: a damage without an inflictor has no effect.</summary>
[NodeInfo("Projectile/Spawn")]
public sealed class SpawnProjectileTaskNode : ProjectileTaskNode
{
    public StringSharedVariable ProjectileName = new();
    public FloatSharedVariable ProjectileLifetime = new();
    public BoolSharedVariable DestroyOnHit = new();
    public BoolSharedVariable ReceiveDamage = new();
    public BoolSharedVariable HitBots = new();
    public Vector3SharedVariable SpawnPosition = new();
    public Vector3SharedVariable SpawnDirection = new();
    public Vector3SharedVariable Scale = Vector3.One;
    /// <summary>
    /// Must hold a value, or Required throws. It goes to the projectile directly, without the
    /// launcher's ConstructDamage step.
    /// </summary>
    public DamageSharedVariable Damage = new();

    /// <summary>
    /// SpawnPosition is used twice: to place the projectile and as the start of its movement.
    /// </summary>
    protected override void OnEnter() => Retrieve(ProjectileName.Required, ProjectileLifetime.Value, SpawnPosition.Value, Scale.Value)
        .SetDamage(Damage.Required)
        .SetHitConditions(ReceiveDamage.Value, HitBots.Value)
        .SetMovement(CreateMovement())
        .StartMovement(SpawnPosition.Value, SpawnDirection.Value, DestroyOnHit.Value);
}
