/*
 * Adds the skill from its data to the unit's passive skills and completes at once.
 */
namespace Arena.Game.Combat.Reactions;

/// <summary>The unit keeps the skill.</summary>
public sealed class PassiveSkillReaction(IUnit unit) : UnitReaction<PassiveSkillReactionData>(unit)
{
    protected override void Start()
    {
        Unit.CombatManager.PassiveSkills.Add(Data.Skill);
        Complete();
    }
}
