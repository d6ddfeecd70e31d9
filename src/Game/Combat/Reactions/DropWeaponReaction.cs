/*
 * Drops the current weapon, or with DropAll one after another until the unit can lose no more, and
 * completes within Start, even if nothing was dropped.
 */
namespace Arena.Game.Combat.Reactions;

public sealed class DropWeaponReaction(IUnit unit) : UnitReaction<DropWeaponReactionData>(unit)
{
    protected override void Start()
    {
        var hasDropped = TryDrop();
        while (hasDropped && Data.DropAll) hasDropped = TryDrop();
        Complete();
    }

    private bool TryDrop()
    {
        if (!Unit.CanLoseWeapon()) return false;
        Unit.Weapons.DropCurrentWeapon(Data.DestroyWeapon, Data.DropForce);
        return true;
    }
}
