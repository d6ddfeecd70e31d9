using Arena.Game.Combat.CounterReactions;
using Arena.Game.Skills.Passive;

namespace Arena.Game.Combat;

/// <summary>Skills and counter reactions that a unit has for a time: with a weapon, in a stage of a boss.</summary>
public static class SkillPack
{
    public static void AddPack(
        this ICombatManager combat, IReadOnlyList<ActiveSkillContainer> activeSkills, IReadOnlyList<PassiveSkillModel> passiveSkills,
        UnitCounterReactionsConfig? counterReactions)
    {
        foreach (var container in activeSkills) combat.SkillTaskManager.AddSkill(container.SkillModel);
        foreach (var model in passiveSkills) combat.PassiveSkills.Add(model);
        foreach (var config in counterReactions?.CounterReactions ?? []) combat.CounterReactions.Add(config);
    }

    public static void RemovePack(
        this ICombatManager combat, IReadOnlyList<ActiveSkillContainer> activeSkills, IReadOnlyList<PassiveSkillModel> passiveSkills,
        UnitCounterReactionsConfig? counterReactions)
    {
        foreach (var container in activeSkills) combat.SkillTaskManager.RemoveSkill(container.SkillModel);
        foreach (var model in passiveSkills) combat.PassiveSkills.Remove(model);
        foreach (var config in counterReactions?.CounterReactions ?? []) combat.CounterReactions.Remove(config);
    }
}
