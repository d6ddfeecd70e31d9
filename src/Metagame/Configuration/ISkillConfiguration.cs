namespace Arena.Common.Metagame.Configuration;

/// <summary>A hidden skill is answered for as if it did not exist.</summary>
public interface ISkillConfiguration
{
    /// <summary>The hero whose skill it is.</summary>
    CharacterId GetCharacter(SkillId skillId);

    IReadOnlyList<SkillId> GetChildSkills(SkillId skillId);
    IReadOnlyList<SkillId> GetAllSkills(CharacterId characterId);
    int GetMaxLevel(SkillId skillId);

    /// <summary>From this level to the next; at level 0 it is the price of the skill.</summary>
    IPrice GetLevelUpPrice(SkillId skillId, int currentLevel);

    bool IsExists(SkillId skillId);
    string GetLocalizedNameKey(SkillId skillId);
    VideoClipAssetId GetVideoClipId(SkillId skillId);
    SpriteAssetId GetIconId(SkillId skillId);
    SpriteAssetId GetPreviewIconId(SkillId skillId);
    IReadOnlyList<SkillComboItemData> GetComboSequence(SkillId skillId);
}
