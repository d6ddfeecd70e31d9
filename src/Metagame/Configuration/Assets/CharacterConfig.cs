namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class CharacterSetConfig : ListAsset<CharacterConfig>;

public sealed class CharacterConfig
{
    /// <summary>Also the id of the hero's unit.</summary>
    public required CharacterId Id { get; set; }

    /// <summary>Changes nothing: each blow has a damage of its own, and the hero's stats multiply it.</summary>
    public float BaseDamage { get; set; }

    public List<CharacterLevelConfig> Levels { get; set; } = [];

    /// <summary>As if the hero did not exist.</summary>
    public bool IsHidden { get; set; }
}

public sealed class CharacterLevelConfig
{
    public int Level { get; set; }
    public List<Stat> Stats { get; set; } = [];

    /// <summary>From this level to the next; at level 0 the price of the hero. The highest level needs none.</summary>
    public IPrice? LevelUpPrice { get; set; }
}

public sealed class DefaultCharacterSkinSetConfig : ListAsset<DefaultCharacterSkinConfig>;

public sealed class DefaultCharacterSkinConfig
{
    public required CharacterId CharacterId { get; set; }
    public required CharacterSkinId SkinId { get; set; }
}

/// <summary>The order in which heroes are unlocked. Each player keeps a copy, taken when the game was created.</summary>
public sealed class CharacterUnlockSequenceConfig : ConfigurationAsset
{
    public string Id { get; set; } = "";
    public List<CharacterUnlockSequenceItemConfig> Sequence { get; set; } = [];
}

public sealed class CharacterUnlockSequenceItemConfig
{
    public required CharacterId CharacterId { get; set; }

    /// <summary>From this campaign level on, completed levels earn parts of the hero.</summary>
    public int CampaignLevelRequired { get; set; }

    public int CharacterPartsRequired { get; set; }
    public int CharacterPartsLevelReward { get; set; }
}

public sealed class PromoCharacterSetConfig : ListAsset<PromoCharacterConfig>;

public sealed class PromoCharacterConfig
{
    /// <summary>A mystery picture stands for the hero until the level is reached.</summary>
    public bool IsCharacterHidden { get; set; }

    public required OfferId OfferId { get; set; }

    /// <summary>This very level: the hero is lent before it and sold after it.</summary>
    public int CampaignLevel { get; set; }
}
