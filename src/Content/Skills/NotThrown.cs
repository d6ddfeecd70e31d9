using Arena.Game.Combat.Reactions;

namespace Arena.Content.Skills;

/// <summary>No blow is throwing him up.</summary>
internal sealed class NotThrown : IUnitCondition
{
    public bool IsPassed(IUnit unit) =>
        unit.CombatManager.ReactionManager.GetReaction<KnockdownReaction>().Status != SkillStatus.Running;
}
