namespace Arena.Game.Skills.Heroes.Interaction;

public sealed class WeaponInteractionSkillModel : ActiveSkillModel
{
    /// <summary>Without one the weapon is dropped at once.</summary>
    public AnimatorTriggerInfo DropAnimation { get; set; } = AnimatorTriggerInfo.None;

    public float DropForce { get; set; }

    /// <summary>Upward share that is added to the unit's forward direction.</summary>
    public float DropVerticalForce { get; set; }

    /// <summary>Without one the weapon is taken at once.</summary>
    public AnimatorTriggerInfo PickUpAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Weapons that others have dropped may be taken too.</summary>
    public bool PickUpStrangeWeapon { get; set; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => unit.Team == UnitType.Player
        ? container.Create<WeaponInteractionSkill>(unit, this)
        : container.Create<BotWeaponInteractionSkill>(unit, this);
}
