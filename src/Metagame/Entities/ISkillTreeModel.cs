namespace Arena.Common.Metagame.Entities;

/// <summary>Which skills a hero has, may see and may learn.</summary>
public interface ISkillTreeModel
{
    /// <summary>The hero's own skill, or one that is not obtained yet.</summary>
    Skill GetSkill(Character character, SkillId skillId);

    /// <summary>Skills whose parents are all obtained.</summary>
    IReadOnlyList<Skill> GetUnlockedSkills(Character character);

    /// <summary>Needs every ancestor, not only the parents, and a hero who stays.</summary>
    bool CanObtainSkill(Character character, SkillId skillId);

    void ObtainSkill(Character character, SkillId skillId);
    IReadOnlyList<SkillSlot> GetRootSkills(Character character);
    IReadOnlyList<SkillSlot> GetChildSkills(Character character, SkillId skillId);

    /// <summary>All unlocked skills for which <see cref="CanObtainSkill"/> holds, found in one pass.</summary>
    IReadOnlyList<Skill> GetObtainableSkills(Character character);
}

/// <summary>A place in the hero's skill tree.</summary>
public sealed class SkillSlot(Skill skill, bool isUnlocked)
{
    public Skill Skill { get; } = AssertUtils.NotNull(skill);
    public bool IsUnlocked { get; } = isUnlocked;
}
