using Arena.Game.Combat.Weapons;
using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Projectiles;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Shooting;

/// <summary>Fires missiles from the unit's gun that come down on random points round the target. They outlive the skill.</summary>
public sealed class FlameStrikeSkill(IUnit unit, FlameStrikeSkillModel data, IPoolsManager pools, IConfigProviderService configProvider)
    : AbstractActiveSkill<FlameStrikeSkillModel>(unit, data, configProvider)
{
    private const float LandingHeight = 0.2f;

    private readonly TargetFinder _finder =
        new(unit, data.UsageRange, forwardOnly: false, onlyGrounded: false, isRangeSkill: false, unitCondition: null);

    private IUnit? _target;

    public override bool IsAvailable() => base.IsAvailable() && HasTarget() && Unit.Weapons.CurrentWeapon is GunWeapon;

    protected override void OnUse()
    {
        TryInitTarget(_target);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        TurnTo(_target);
        var state = States.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.ShootAnimation);
        state.HandleTrigger += AnimatorEventsListener;
        yield return state.Play();
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.SHOOT) LaunchRocket();
    }

    private bool HasTarget()
    {
        _target = FirstFoundTarget ?? _finder.Target;
        return _target is not null;
    }

    private void LaunchRocket()
    {
        if (!_target.IsAlive() || Unit.Weapons.CurrentWeapon is not GunWeapon gun) return;

        var point = GetFinalPosition(_target.Body.Transform.Position);
        var landing = new DelayedPositionProjectileTarget(point, isEnabled: true, Now + Data.MoveToTargetDelay, Unit.World.Clock);
        var movement = new ForwardProjectileMovement(Data.ProjectileMovementConfig, landing);
        var missile = gun.Shoot(Data.ProjectileName, ConstructDamage(Data.MissleDamage), movement, Data.SpreadRadius, Data.SpreadDistance);
        if (missile is null) return;

        var fuse = missile.ExplodeNear(landing);
        fuse.ExplodeSound = Data.ExplodeSound;
        fuse.ActivateDelay = Data.ProjectiveActivateDelay;
        fuse.DistanceToExplode = Data.DistanceToExplode;
        fuse.SplashRadiusExplode = Data.SplashRadius;
        pools.RetrieveElement<LandingIndicator>(LandingIndicator.PoolKey)?.Init(missile, landing);
    }

    private Vector3 GetFinalPosition(Vector3 targetPosition)
    {
        var random = Unit.World.Random;
        var offset = random.InsideCircle() * random.Range(Data.AttackRadius.X, Data.AttackRadius.Y);
        return new(targetPosition.X + offset.X, LandingHeight, targetPosition.Z + offset.Y);
    }
}
