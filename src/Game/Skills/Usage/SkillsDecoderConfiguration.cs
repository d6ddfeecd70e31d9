using Arena.Game.Skills.Passive;

namespace Arena.Game.Skills.Usage;

/// <summary>What the skills that a player obtains are worth in a battle.</summary>
public sealed class SkillsDecoderConfiguration : AuthoredAsset
{
    public List<DecodedSkill> DecodedSkills { get; set; } = [];

    /// <summary>An unknown skill is worth nothing; levels past the last are worth as much as the last.</summary>
    public SkillsStorage GetDecodedSkill(SkillId skillId, int level)
    {
        var levels = DecodedSkills.Find(skill => skill.Id == skillId)?.SkillLevels ?? [];
        return levels.Count > 0 ? levels[Math.Clamp(level - 1, 0, levels.Count - 1)] : new();
    }

    public IReadOnlyList<ActiveSkillModel> GetActiveSkills(SkillId skillId, int level) => GetDecodedSkill(skillId, level).ActiveSkills;
    public IReadOnlyList<PassiveSkillModel> GetPassiveSkills(SkillId skillId, int level) => GetDecodedSkill(skillId, level).PassiveSkills;
}

/// <summary>The first entry stands for level 1.</summary>
public sealed record DecodedSkill(SkillId Id, params IReadOnlyList<SkillsStorage> SkillLevels);

public sealed record SkillsStorage
{
    public IReadOnlyList<ActiveSkillModel> ActiveSkills { get; init; } = [];
    public IReadOnlyList<PassiveSkillModel> PassiveSkills { get; init; } = [];
}
