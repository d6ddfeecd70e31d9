/*
 * Chooses between dropping and picking up, then runs the choice as a nested routine. With an
 * animation, the clip's events do the actual work through AnimatorEventsListener; without one,
 * ActionRoutine calls the same method directly. Subclasses can replace the choice, the routine and
 * the way a weapon is taken.
 */
using Arena.Game.Combat.Weapons;

namespace Arena.Game.Skills.Heroes.Interaction;

/// <summary>Throws away the weapon in the hand, or picks up one that lies near.</summary>
public class WeaponInteractionSkill(IUnit unit, WeaponInteractionSkillModel data, IConfigProviderService configProvider)
    : AbstractActiveSkill<WeaponInteractionSkillModel>(unit, data, configProvider)
{
    protected IWeaponsManager Weapons => Unit.Weapons;

    /// <summary>
    /// Something alive must lie around, and unless strange weapons are allowed, the unit's own last
    /// dropped one must be among those around.
    /// </summary>
    private bool CanPickUp => FindWeaponAround() is not null
        && (Data.PickUpStrangeWeapon || Weapons.WeaponsAround.Contains(Weapons.LastDroppedWeapon));

    /// <summary>A weapon that lies out of reach is no reason to stop: the player goes there first.</summary>
    protected virtual bool IsWeaponAtHand => CanPickUp || Weapons.IsEquipped;

    public override bool IsAvailable() => base.IsAvailable() && IsWeaponAtHand;

    protected static bool LiesFree(WeaponController? weapon) => weapon.IsAlive() && !weapon.Rigidbody.IsKinematic;

    protected override void OnUse()
    {
        TryInitTarget(null);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        // Only the choice is made here. ActionRoutine is an iterator, so none of its body runs
        // until it is yielded a frame later.
        var action = ChooseAction();
        yield return null;
        if (action is null) Interrupt();
        else yield return action;
    }

    /// <summary>Null when there is nothing to do.</summary>
    protected virtual IEnumerator? ChooseAction()
    {
        // The drop is tested first, so a unit with a weapon in hand drops it even when another
        // lies near.
        if (Weapons.IsEquipped) return ActionRoutine(Data.DropAnimation, DropWeapon);
        return FindWeaponAround() is null ? null : ActionRoutine(Data.PickUpAnimation, PickUpWeapon);
    }

    protected virtual IEnumerator ActionRoutine(AnimatorTriggerInfo actionAnimation, Action actionForEmptyTrigger)
    {
        if (actionAnimation.IsEmpty)
        {
            // No clip means no THROW or PICKUP event, so the action has to be called here.
            actionForEmptyTrigger();
            yield return null;
        }
        else
        {
            yield return StartTrigger(actionAnimation);
        }

        yield return Wait.EndOfFrame;
        SkillComplete();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.THROW) DropWeapon();
        else if (eventName == AnimatorEventsConfig.PICKUP) PickUpWeapon();
    }

    protected virtual void PickUpWeapon()
    {
        Unit.World.Logger.Debug("pickUp weapon");
        Weapons.EquipWeapon(FindWeaponAround());
    }

    /// <summary>
    /// Returns the first match in list order, which need not be the nearest.
    /// </summary>
    protected WeaponController? FindWeaponAround(bool mustLieFree = false)
    {
        var around = Weapons.WeaponsAround;
        for (var i = 0; i < around.Count; i++)
            if (mustLieFree ? LiesFree(around[i]) : around[i].IsAlive())
                return around[i];

        return null;
    }

    private void DropWeapon()
    {
        Unit.World.Logger.Debug("drop weapon");
        // DropForce scales both parts: with a vertical force of 0.5 and a drop force of 4, the
        // throw is 4 forward and 2 up.
        Weapons.DropCurrentWeapon(destroy: false, (Body.Forward + Vector3.UnitY * Data.DropVerticalForce) * Data.DropForce);
    }
}
