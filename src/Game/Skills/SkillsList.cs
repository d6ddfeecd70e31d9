using Arena.Game.Combat.CounterReactions;
using Arena.Game.Skills.Passive;

namespace Arena.Game.Skills;

/// <summary>What a kind of unit can do from the start.</summary>
public sealed class SkillsList
{
    public List<ActiveSkillContainer> ActiveSkills { get; set; } = [];
    public List<PassiveSkillModel> PassiveSkills { get; set; } = [];
    public UnitCounterReactionsConfig? CounterReactions { get; set; }
}
