using Arena.Common.Metagame.Entities;

namespace Arena.Game.UI.Mediators;

public static class SkillTreeWalk
{
    /// <summary>
    /// The roots, then their children, and so on. Where the configuration hides a skill, ways of different lengths may lead to another:
    /// it stands once, behind all that open it, and right before the first that it opens.
    /// </summary>
    public static List<List<SkillSlot>> GetSkillTiers(this ISkillService skills, CharacterId hero)
    {
        var tiers = new List<List<SkillSlot>>();
        var children = new Dictionary<SkillId, IReadOnlyList<SkillSlot>>();
        for (List<SkillSlot> tier = [.. skills.GetRootSkills(hero)]; tier.Count > 0; tier = ChildrenOf(tier))
        {
            foreach (var earlier in tiers) earlier.RemoveAll(slot => IsAmong(tier, slot));
            tiers.Add(tier);
        }

        for (var i = tiers.Count - 2; i > 0; i--)
            foreach (var slot in tiers[i].ToList())
            {
                var next = tiers.FindIndex(tier => tier.Exists(other => IsAmong(children[slot.Skill.Id], other)));
                if (next <= i + 1) continue;
                tiers[i].Remove(slot);
                tiers[next - 1].Add(slot);
            }

        return tiers;

        List<SkillSlot> ChildrenOf(List<SkillSlot> parents) =>
            [.. parents.SelectMany(parent => children[parent.Skill.Id] = skills.GetChildSkills(hero, parent.Skill.Id))
                .DistinctBy(slot => slot.Skill.Id)];

        static bool IsAmong(IEnumerable<SkillSlot> slots, SkillSlot slot) => slots.Any(other => other.Skill.Id == slot.Skill.Id);
    }

    /// <summary>Every skill once, the shallowest first.</summary>
    public static List<SkillSlot> GetSkillsTree(this ISkillService skills, CharacterId hero) =>
        [.. skills.GetSkillTiers(hero).SelectMany(tier => tier)];
}
