using Arena.Game.Units;
using Arena.Game.Units.Attributes;

namespace Arena.Game.Skills.Passive;

public sealed class AddAttributesModel : PassiveSkillModel
{
    public List<UnitAttribute> Attributes { get; set; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit) => new AddAttributesPassiveSkill(unit, this);
}

public sealed class AddAttributesPassiveSkill(IUnit unit, AddAttributesModel model) : AbstractPassiveSkill(unit, model)
{
    protected override void EnableOnUnit()
    {
        foreach (var attribute in model.Attributes) Unit.State.Attributes.TryApply(attribute);
    }

    protected override void DisableOnUnit()
    {
        foreach (var attribute in model.Attributes) Unit.State.Attributes.TryRemove(attribute);
    }
}
