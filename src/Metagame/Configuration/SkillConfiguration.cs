using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class SkillConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), ISkillConfiguration
{
    public CharacterId GetCharacter(SkillId skillId) => Find(skillId).CharacterId;

    public IReadOnlyList<SkillId> GetChildSkills(SkillId skillId) =>
        [.. Find(skillId).UnlockSkills.SelectMany(Config.GetVisibleOrHeirs).Distinct()];

    public IReadOnlyList<SkillId> GetAllSkills(CharacterId characterId)
    {
        AssertUtils.NotEmpty(characterId);
        return [.. Config.SkillSet.Where(skill => skill.CharacterId == characterId)
            .SelectMany(skill => Config.IsVisible(skill) ? [skill.Id] : Config.GetVisibleOrHeirs(skill.Id)).Distinct()];
    }

    public int GetMaxLevel(SkillId skillId) => Find(skillId).Levels.Max(entry => entry.Level);

    public IPrice GetLevelUpPrice(SkillId skillId, int currentLevel) =>
        Find(skillId).Levels.GetSingle(entry => entry.Level == currentLevel, "with level", currentLevel).LevelUpPrice
        ?? throw new ConfigurationException($"{skillId} has no price at level {currentLevel}");

    public bool IsExists(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        return Config.HasSkill(skillId);
    }

    public string GetLocalizedNameKey(SkillId skillId) => Find(skillId).LocalizedNameKey;
    public VideoClipAssetId GetVideoClipId(SkillId skillId) => Find(skillId).VideoClipId;
    public SpriteAssetId GetIconId(SkillId skillId) => Find(skillId).IconId;
    public SpriteAssetId GetPreviewIconId(SkillId skillId) => Find(skillId).PreviewIconId;
    public IReadOnlyList<SkillComboItemData> GetComboSequence(SkillId skillId) => Find(skillId).ComboSequence;

    private SkillConfig Find(SkillId skillId)
    {
        AssertUtils.NotEmpty(skillId);
        return Config.SkillSet.GetSingle(skill => skill.Id == skillId && Config.IsVisible(skill), "with id", skillId);
    }
}
