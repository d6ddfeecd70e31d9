/*
 * Holds the jump settings of JumpAndHitSkill and creates that skill for a unit.
 */
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Air;

public sealed class JumpAndHitSkillModel : ActiveSkillModel
{
    public JumpData Jump { get; set; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) => container.Create<JumpAndHitSkill>(unit, this);
}
