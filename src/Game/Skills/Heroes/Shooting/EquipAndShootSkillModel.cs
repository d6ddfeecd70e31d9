using Arena.Game.Combat.Weapons;
using Arena.Game.Skills.Heroes.Combo;

namespace Arena.Game.Skills.Heroes.Shooting;

public sealed class EquipAndShootSkillModel : ActiveSkillModel
{
    public bool SearchForwardOnly { get; set; }

    public required WeaponPreset WeaponForEquip { get; set; }

    /// <summary>Its single animation is the skill's. Each shot or hit of that clip takes the next attack.</summary>
    public required ComboModel ShootCombo { get; set; }

    public string EquipEvent { get; set; } = AnimatorEventsConfig.EQUIP_WEAPON;

    public string UnequipEvent { get; set; } = AnimatorEventsConfig.UNEQUIP_WEAPON;

    public float SpreadRadius { get; set; }

    /// <summary>The shots spread by that radius at this distance.</summary>
    public float SpreadDistance { get; set; }

    /// <summary>Key of the projectiles' pool.</summary>
    public string ProjectileName { get; set; } = "";

    public float ProjectileSpeed { get; set; }

    public float ProjectileRotateSpeed { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<EquipAndShootSkill>(unit, this);
}
