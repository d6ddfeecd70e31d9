namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class SkillSetConfig : ListAsset<SkillConfig>;

public sealed class SkillConfig
{
    public required SkillId Id { get; set; }
    public required CharacterId CharacterId { get; set; }
    public string LocalizedNameKey { get; set; } = "";
    public VideoClipAssetId VideoClipId { get; set; } = new(null);
    public SpriteAssetId IconId { get; set; } = new(null);
    public SpriteAssetId PreviewIconId { get; set; } = new(null);

    /// <summary>The skills that this one opens: its children in the hero's skill tree.</summary>
    public List<SkillId> UnlockSkills { get; set; } = [];

    public List<SkillComboItemData> ComboSequence { get; set; } = [];
    public List<SkillLevelConfig> Levels { get; set; } = [];

    /// <summary>As if the skill did not exist.</summary>
    public bool IsHidden { get; set; }
}

public sealed class SkillLevelConfig
{
    public int Level { get; set; }

    /// <summary>From this level to the next; at level 0 the price of the skill. The highest level needs none.</summary>
    public IPrice? LevelUpPrice { get; set; }
}
