using Arena.Game.Combat.Messages;
using Arena.Game.Combat.Weapons;
using Arena.Game.Skills.Projectiles;
using Arena.Game.Skills.Search;
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Shooting;

public enum WeaponShootStage
{
    Aim,
    Shoot,
    Reload,
    CounterAttack,
}

/// <summary>
/// Takes aim with a laser, then shoots. A target that evades while it is aimed at, or is covered, is missed;
/// one that comes close is struck.
/// </summary>
public sealed class WeaponShootSkill(
    IUnit unit, WeaponShootSkillModel data, ICombatMessagesReceiver combatMessagesReceiver,
    ISoundsManager sounds, IConfigProviderService configProvider)
    : AbstractActiveSkill<WeaponShootSkillModel>(unit, data, configProvider)
{
    /// <summary>An evasion that ends in this share of the aim goes unnoticed.</summary>
    private const float CarelessShare = 0.3f;

    private const float PointBlankDistance = 5;

    private WeaponShootStage _stage;
    private WeaponController? _weapon;
    private Transform? _weaponParent;
    private Vector3 _weaponLocalPosition;
    private Quaternion _weaponLocalRotation;
    private IUnit? _unitTarget;
    private DamageObject? _selectedCounterAttack;
    private bool _isMustHit;
    private int _bulletsReceived;

    public override bool IsAvailable() => base.IsAvailable() && HasWeapon;

    private bool HasWeapon => Unit.Weapons.CurrentWeapon is GunWeapon;

    /// <summary>The gun may be knocked out of the hand or pulled away while the skill runs.</summary>
    private WeaponController? HeldWeapon => _weapon.IsAlive() && Unit.Weapons.CurrentWeapon == _weapon ? _weapon : null;

    private bool IsClipEmpty => Data.BulletsInClip > 0 && _bulletsReceived >= Data.BulletsInClip;

    protected override void OnUse()
    {
        _unitTarget = FirstFoundTarget;
        TryInitTarget(_unitTarget);
        _weapon = Unit.Weapons.CurrentWeapon as GunWeapon;
        _stage = IsTargetCloseDistance(_unitTarget) ? WeaponShootStage.CounterAttack : WeaponShootStage.Aim;
        Scope.Hold(Unit, UnitAttributesUtility.ForceMoving);
        SaveWeaponTransformInfo();
        Scope.OnClose(SkillStopped);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        while (Status == SkillStatus.Running)
            yield return _stage switch
            {
                WeaponShootStage.Aim => AimStageRoutine(),
                WeaponShootStage.Shoot => ShootStageRoutine(),
                WeaponShootStage.Reload => ReloadStageRoutine(),
                _ => CounterAttackStageRoutine(),
            };
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.SHOOT:
                Shoot();
                break;
            case AnimatorEventsConfig.CHECK_FOR_HIT when _selectedCounterAttack is not null:
                var damage = ConstructDamage(_selectedCounterAttack);
                damage.Data.Mark(DamageAttributesUtility.ComboFinished);
                Unit.CombatManager.TrySendDamage(damage);
                break;
        }
    }

    private IEnumerator AimStageRoutine()
    {
        if (Data.CounterAttacks.Count > 0) _selectedCounterAttack = Unit.World.Random.Pick(Data.CounterAttacks);
        if (IsTargetCloseDistance(_unitTarget))
        {
            _stage = WeaponShootStage.CounterAttack;
            yield break;
        }

        _isMustHit = true;
        sounds.PlaySFX(Data.AimSound);
        Unit.Animator.SetTrigger(Data.AimAnimation);
        yield return AimProcess();
        if (_stage == WeaponShootStage.Aim) _stage = WeaponShootStage.Shoot;
    }

    private IEnumerator AimProcess()
    {
        _weaponParent = HeldWeapon?.Transform.Parent;
        if (Data.IkEnabled) HeldWeapon?.Object.SetParent(null);
        for (var time = 0f; time < Data.AimDuration; time += Unit.World.Clock.DeltaTime)
        {
            if (GetTargetTransform() is { } target) AimAt(target);
            yield return Wait.EndOfFrame;
            if (IsTargetCloseDistance(_unitTarget))
            {
                ResetAimState();
                _stage = WeaponShootStage.CounterAttack;
                yield break;
            }

            if (!_unitTarget.IsAlive() || LineOfFire.HasObstaclesBetween(Unit, _unitTarget))
            {
                _isMustHit = false;
                _stage = WeaponShootStage.Shoot;
                break;
            }

            if (time < Data.AimDuration * CarelessShare || !LineOfFire.IsTargetEvade(_unitTarget)) continue;
            LoseTarget(_unitTarget);
            yield return Wait.Seconds(Data.ShootDelay);
            break;
        }

        _weapon?.StopAim();
    }

    private void AimAt(Transform target)
    {
        Unit.Movement.LookAtTarget(target, ignoreState: true);
        if (HeldWeapon is not { } weapon) return;

        var muzzleHeight = weapon.MuzzleFlash.Position.Y;
        var point = target.Position;
        if (UnitUtils.DistanceBetweenColliders(Unit, _unitTarget) <= Data.DistanceForCounterAttack)
            point = (Body.Position + (point - Body.Position).NormalizedOrZero() * PointBlankDistance) with { Y = muzzleHeight };
        weapon.Aim(point with { Y = MathF.Max(point.Y, muzzleHeight) });
    }

    private IEnumerator ShootStageRoutine()
    {
        Unit.Movement.StopMove();
        using var watch = Scope.Run(WatchTarget());
        for (var i = 0; i < Data.ShootLoops; i++)
        {
            yield return StartTrigger(Data.BulletDamage.AttackTrigger);
            if (Data.ShootLoopDelay > 0) yield return Wait.Seconds(Data.ShootLoopDelay);
        }

        ResetAimState();
        if (IsTargetCloseDistance(_unitTarget)) _stage = WeaponShootStage.CounterAttack;
        else if (IsClipEmpty) _stage = WeaponShootStage.Reload;
        else SkillComplete();
    }

    /// <summary>A target that evades now escapes the remaining shots. A dodge may begin and end between two of them.</summary>
    private IEnumerator WatchTarget()
    {
        while (_isMustHit)
        {
            if (!_unitTarget.IsAlive()) _isMustHit = false;
            else if (LineOfFire.IsTargetEvade(_unitTarget)) LoseTarget(_unitTarget);
            yield return null;
        }
    }

    /// <summary>Whatever he still shoots will miss, so this is the moment that counts.</summary>
    private void LoseTarget(IUnit target)
    {
        _isMustHit = false;
        Unit.CombatManager.TellMissed(Data.BulletDamage, target.Body.Position);
    }

    private IEnumerator ReloadStageRoutine()
    {
        Scope.Hold(Unit, UnitAttributesUtility.ReloadWeapon);
        if (Data.ReloadAnimation.IsEmpty) yield return null;
        else yield return StartTrigger(Data.ReloadAnimation);
        _bulletsReceived = 0;
        yield return Wait.Seconds(Data.ReloadExitDelay);
        SkillComplete();
    }

    private IEnumerator CounterAttackStageRoutine()
    {
        if (_unitTarget.IsAlive()) Unit.Movement.LookAtTarget(_unitTarget.Body.Transform, ignoreState: true);
        if (_selectedCounterAttack is not null)
        {
            yield return StartTrigger(_selectedCounterAttack.AttackTrigger);
            using (Scope.Hold(Unit, UnitAttributesUtility.Waiting)) yield return Wait.Seconds(Data.CounterAttackExitDelay);
        }

        if (Unit.Team == UnitType.Player && _unitTarget.IsAlive() && !_unitTarget.IsDyingOrDead()) _stage = WeaponShootStage.Aim;
        else SkillComplete();
    }

    private void Shoot()
    {
        if (HeldWeapon is not { } weapon) return;

        var damage = ConstructDamage(Data.BulletDamage);
        damage.TemporaryData.Priority = Data.ShootPriority;
        var movement = new ForwardProjectileMovement(
            new() { Speed = Data.ProjectileSpeed, TurnToTargetSpeed = Data.ProjectileRotateSpeed },
            new TransformProjectileTarget(_isMustHit ? GetTargetTransform() : null));
        weapon.Shoot(Data.ProjectileName, damage, movement, Data.SpreadRadius, Data.SpreadDistance)
            ?.SetHitConditions(_isMustHit, hitEnemy: Unit.Team != UnitType.Enemy);
        if (!_isMustHit) combatMessagesReceiver.BuildMessage(Unit, Unit, CombatMessageType.Miss, 0);
        _bulletsReceived++;
    }

    private bool IsTargetCloseDistance(IUnit? target) =>
        target.IsAlive() && _selectedCounterAttack is { AttackTrigger.IsEmpty: false }
        && UnitUtils.DistanceBetweenColliders(Unit, target) <= Data.DistanceForCounterAttack;

    private Transform? GetTargetTransform() => _unitTarget.IsAlive() ? _unitTarget.Animator.GetBone(Data.AimBone) : null;

    private void SaveWeaponTransformInfo()
    {
        if (_weapon is null) return;
        _weaponLocalPosition = _weapon.Transform.LocalPosition;
        _weaponLocalRotation = _weapon.Transform.LocalRotation;
    }

    /// <summary>Back into the hand.</summary>
    private void ResetAimState()
    {
        if (!_weapon.IsAlive()) return;
        _weapon.StopAim();
        if (HeldWeapon is null || !_weaponParent.IsAlive()) return;
        _weapon.Object.SetParent(_weaponParent.Object);
        _weapon.Transform.LocalPosition = _weaponLocalPosition;
        _weapon.Transform.LocalRotation = _weaponLocalRotation;
    }

    private void SkillStopped()
    {
        _isMustHit = false;
        if (Unit.IsAlive()) ResetAimState();
    }
}
