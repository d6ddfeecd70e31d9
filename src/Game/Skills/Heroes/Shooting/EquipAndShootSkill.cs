/*
 * Lets the events of a single animation drive everything: drawing the weapon, shots, direct hits
 * and putting the weapon away. IsAvailable selects the target that the whole use works with, and
 * the sequence only turns the unit and plays the clip. _weapon is set only when the skill itself
 * equipped the weapon, which decides whether RemoveWeapon may destroy it.
 */
using Arena.Game.Combat.Weapons;
using Arena.Game.Skills.Projectiles;
using Arena.Game.Skills.Search;
using Arena.Game.Skills.States;

namespace Arena.Game.Skills.Heroes.Shooting;

/// <summary>Draws a weapon for the length of one animation, fires a combo at one target and puts the weapon away.</summary>
public sealed class EquipAndShootSkill(IUnit unit, EquipAndShootSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<EquipAndShootSkillModel>(unit, data, configProvider)
{
    private readonly TargetFinder _unitFinder =
        new(unit, data.UsageRange, data.SearchForwardOnly, onlyGrounded: true, data.IsRange, unitCondition: null);

    // Only a weapon that this skill has made, and will destroy.
    private WeaponController? _weapon;
    private IUnit? _selectedTarget;
    /// <summary>
    /// Shared by shots and direct hits: the events shoot, hit, shoot use attacks 0, 1 and 2.
    /// </summary>
    private int _attackIndex;

    private List<DamageObject> Attacks => Data.ShootCombo.Attacks;

    /// <summary>The unit may have had it before the skill began.</summary>
    private WeaponController? HeldWeapon => Unit.Weapons.CurrentWeapon is { } held && held.Preset == Data.WeaponForEquip ? held : null;

    public override bool IsAvailable() => base.IsAvailable() && TargetIsFounded();

    protected override void OnUse()
    {
        _attackIndex = 0;
        TryInitTarget(_selectedTarget);
        // Registered before the clip starts, so that the weapon is also put away when the skill
        // ends ahead of the unequip event.
        Scope.OnClose(RemoveWeapon);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        if (_selectedTarget.IsAlive()) yield return States.Enter<TurnToTarget, Transform?>(_selectedTarget.Body.Transform).Play();
        yield return States.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.ShootCombo.SingleAnimation ?? AnimatorTriggerInfo.None).Play();
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == Data.EquipEvent) EquipWeapon();
        else if (eventName == Data.UnequipEvent) RemoveWeapon();
        else if (eventName == AnimatorEventsConfig.SHOOT) Shoot(_attackIndex++);
        else if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT) Attack(_attackIndex++);
    }

    private bool TargetIsFounded()
    {
        // Overwrites the selection at each check, and OnUse relies on the latest result. A target
        // without health makes the skill unavailable.
        _selectedTarget = FirstFoundTarget ?? _unitFinder.Find();
        return _selectedTarget is { Health.CurrentHp: > 0 };
    }

    private void EquipWeapon()
    {
        // The unit already holds this weapon, so _weapon stays null and RemoveWeapon will leave it
        // in the hand.
        if (HeldWeapon is not null) return;

        Unit.Weapons.EquipWeapon(Data.WeaponForEquip);
        // Read back through HeldWeapon, so it stays null if the weapon now in hand is not of the
        // wanted preset.
        _weapon = HeldWeapon;
    }

    /// <summary>If the weapon was knocked away meanwhile, the current one is the unit's own and stays.</summary>
    private void RemoveWeapon()
    {
        if (_weapon.IsAlive() && Unit.IsAlive() && Unit.Weapons.CurrentWeapon == _weapon)
            Unit.Weapons.DropCurrentWeapon(destroy: true, Vector3.Zero);
        // The unequip event and the closing scope may both call this method; after the first call
        // the second finds null and drops nothing.
        _weapon = null;
    }

    private void Shoot(int shootIndex)
    {
        // Without the weapon in hand the shot is lost, yet its index is already spent, so the next
        // event uses the next attack.
        if (HeldWeapon is not { } weapon) return;

        if (GetTargetTransform(shootIndex) is { } target) weapon.Aim(target.Position);
        // A clip with more shoot events than attacks still aims, at the body, but fires nothing:
        // with two attacks, index 2 is refused.
        if (shootIndex < Attacks.Count)
        {
            var damage = ConstructBulletDamage(shootIndex);
            weapon.Shoot(Data.ProjectileName, damage, ConstructBulletMovement(shootIndex), Data.SpreadRadius, Data.SpreadDistance);
        }

        weapon.StopAim();
    }

    private void Attack(int shootIndex)
    {
        // A direct hit needs a living target but no weapon in hand, unlike a shot.
        if (shootIndex < Attacks.Count && _selectedTarget.IsAlive())
            Unit.CombatManager.SendDamage(ConstructBulletDamage(shootIndex), [_selectedTarget]);
    }

    private Transform? GetTargetTransform(int shootIndex)
    {
        if (!_selectedTarget.IsAlive()) return null;

        // Each attack names the bone to aim at. The bound check keeps surplus events from reading
        // past the list.
        return shootIndex < Attacks.Count
            ? _selectedTarget.Animator.GetBone(Attacks[shootIndex].Effects.TargetBone)
            : _selectedTarget.Body.Transform;
    }

    private DamageObject ConstructBulletDamage(int shootIndex)
    {
        var damage = ConstructDamage(Attacks[shootIndex]);
        // Only the last attack of the list is marked: index 2 of three, or index 0 when there is
        // just one.
        if (shootIndex == Attacks.Count - 1) damage.Data.Mark(DamageAttributesUtility.ComboFinished);
        return damage;
    }

    /// <summary>
    /// The target's transform is null once the target is no longer alive, so the projectile may
    /// start without one.
    /// </summary>
    private ForwardProjectileMovement ConstructBulletMovement(int shootIndex) => new(
        new() { Speed = Data.ProjectileSpeed, TurnToTargetSpeed = Data.ProjectileRotateSpeed, Target = _selectedTarget },
        new TransformProjectileTarget(GetTargetTransform(shootIndex)));
}
