using Arena.Game.Skills.Passive;

namespace Arena.Game.Skills.Usage;

/// <summary>Maps the skills that a player obtains to skill models.</summary>
public sealed class SkillsDecoderConfiguration : AuthoredAsset
{
    public List<DecodedSkill> DecodedSkills { get; set; } = [];

    /// <summary>Empty for an unknown skill. The level is clamped to those that are listed.</summary>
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

public interface IActiveSkillsStorage
{
    IReadOnlyList<ActiveSkillModel> ActiveSkills { get; }
}

public interface IPassiveSkillsStorage
{
    IReadOnlyList<PassiveSkillModel> PassiveSkills { get; }
}

public sealed record SkillsStorage : IActiveSkillsStorage, IPassiveSkillsStorage
{
    public IReadOnlyList<ActiveSkillModel> ActiveSkills { get; init; } = [];
    public IReadOnlyList<PassiveSkillModel> PassiveSkills { get; init; } = [];
}
