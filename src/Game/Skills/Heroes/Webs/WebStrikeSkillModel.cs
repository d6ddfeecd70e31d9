/*
 * Holds the jump settings that WebStrikeSkill reads, and creates that skill for a unit.
 */
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Webs;

public sealed class WebStrikeSkillModel : WebSkillModel
{
    public JumpData Jump { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<WebStrikeSkill>(unit, this);
}
