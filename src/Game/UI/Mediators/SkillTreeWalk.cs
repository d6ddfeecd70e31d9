using Arena.Common.Metagame.Entities;

namespace Arena.Game.UI.Mediators;

public static class SkillTreeWalk
{
    /// <summary>
    /// The roots, then their children, and so on. A skill that is reached at several depths stands in each of those tiers.
    /// </summary>
    public static List<List<SkillSlot>> GetSkillTiers(this ISkillService skills, CharacterId hero)
    {
        var tiers = new List<List<SkillSlot>>();
        for (List<SkillSlot> tier = [.. skills.GetRootSkills(hero)]; tier.Count > 0; tier = ChildrenOf(tier)) tiers.Add(tier);
        return tiers;

        List<SkillSlot> ChildrenOf(List<SkillSlot> parents) =>
            [.. parents.SelectMany(parent => skills.GetChildSkills(hero, parent.Skill.Id)).DistinctBy(slot => slot.Skill.Id)];
    }

    /// <summary>Every skill once, the shallowest first.</summary>
    public static List<SkillSlot> GetSkillsTree(this ISkillService skills, CharacterId hero) =>
        [.. skills.GetSkillTiers(hero).SelectMany(tier => tier).DistinctBy(slot => slot.Skill.Id)];
}
