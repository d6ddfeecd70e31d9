/*
 * Equips a weapon preset on a unit and stores the resulting weapon in a variable.
 */
namespace Arena.Game.Skills.Graphs.Nodes.UnitChanges;

[NodeInfo("Unit/Weapon/Equip", "Экипировать оружие")]
public sealed class EquipWeaponTaskNode : TwoSideSkillNode
{
    public UnitSharedVariable Unit = new();
    public WeaponPresetSharedVariable WeaponToEquip = new();
    public WeaponSharedVariable EquipedWeapon = new();

    protected override void OnEnter()
    {
        var weapons = Unit.Required.Weapons;
        weapons.EquipWeapon(WeaponToEquip.Value);
        // Read after equipping, since before it CurrentWeapon would be the previous weapon.
        EquipedWeapon.Value = weapons.CurrentWeapon;
    }
}
