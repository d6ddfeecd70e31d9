/*
 * Applies the model's attributes on activation and removes them on deactivation. Both read the
 * same list, so it must not change while the skill is active.
 */
namespace Arena.Game.Skills.Passive;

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
