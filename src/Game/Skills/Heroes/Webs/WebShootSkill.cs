/*
 * Plays one clip and fires each configured shot when the clip raises the event of that name. OnUse
 * picks the target and starts the sequence, which only turns the hero, plays the clip and times
 * the end; the shooting is done by AnimatorEventsListener. Both work with _selectedTarget, which
 * is kept until the scope closes. A shot leaves from the unit's weapon or from the pool, with the
 * same damage and movement.
 */
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Heroes.Webs;

/// <summary>Shoots balls of web that home in on the target's chest.</summary>
public sealed class WebShootSkill(
    IUnit unit, WebShootSkillModel data, IConfigProviderService configProvider, IPoolsManager pools, ISoundsManager sounds)
    : AbstractActiveSkill<WebShootSkillModel>(unit, data, configProvider)
{
    /// <summary>
    /// Passed to a weapon only; a projectile from the pool is given no range here.
    /// </summary>
    private const float WeaponRange = 10;

    private IUnit? _selectedTarget;

    protected override void OnUse()
    {
        _selectedTarget = FirstFoundTarget;
        Scope.OnClose(() => _selectedTarget = null);
        TryInitTarget(_selectedTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (_selectedTarget.IsAlive()) Unit.Movement.LookAtTarget(_selectedTarget.Body.ColliderCenter, ignoreState: true);
        yield return Wait.PhysicsStep;
        // A clip of 1 s at the default scale of 0.8 ends the skill after 0.8 s.
        yield return Wait.Seconds(Unit.Animator.SetTrigger(Data.ShootAnimation) * Data.SkillDurationScale);
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        foreach (var shot in Data.Shoots)
        {
            if (shot.EventName != eventName) continue;
            try
            {
                SpawnProjectile(shot);
            }
            catch (Exception error)
            {
                // One bad shot leaves the others alone.
                Unit.World.Report(Key, error);
            }
            sounds.PlaySFX(shot.SpawnSound);
        }
    }

    /// <summary>
    /// Damage and movement are built for each shot, so the target's life is checked at the moment
    /// of firing. If he dies between two events, the second shot no longer homes.
    /// </summary>
    private void SpawnProjectile(SingleWebShootData shot)
    {
        var damage = ConstructDamage(shot.Damage);
        var movement = ConstructBulletMovement(shot);
        // A unit with empty hands falls through to the bone, even if the anchor asks for the
        // weapon.
        if (shot.SpawnAnchor.UseWeapon && Unit.Weapons.CurrentWeapon is { } weapon)
        {
            weapon.Shoot(shot.ProjectileKey, damage, movement, spreadRadius: 0, WeaponRange);
            return;
        }
        var from = Unit.Animator.GetBone(shot.SpawnAnchor.Bone).Position;
        // Placed before it is switched on, or its trail would start where the last one ended.
        var projectile = pools.RetrieveElement<Projectile>(shot.ProjectileKey, element => element.Transform.Position = from)
            ?? throw new KeyNotFoundException($"Projectile with key {shot.ProjectileKey} not found!");
        projectile.SetDamage(damage).SetMovement(movement).StartMovement(from, Body.Forward, stopOnHit: true);
    }

    /// <summary>Without a target the shot flies straight on.</summary>
    private ForwardProjectileMovement ConstructBulletMovement(SingleWebShootData shot) => new(
        new() { Speed = shot.ProjectileSpeed, TurnToTargetSpeed = shot.ProjectileRotationSpeed },
        new TransformProjectileTarget(_selectedTarget.IsAlive() ? _selectedTarget.Animator.GetBone(Bone.Chest) : null));
}
