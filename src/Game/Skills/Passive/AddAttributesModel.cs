/*
 * Holds the attributes to lend a unit and creates the skill that applies them.
 */
namespace Arena.Game.Skills.Passive;

public sealed class AddAttributesModel : PassiveSkillModel
{
    public List<UnitAttribute> Attributes { get; set; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit) => new AddAttributesPassiveSkill(unit, this);
}
