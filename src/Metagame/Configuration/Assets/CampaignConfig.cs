namespace Arena.Common.Metagame.Configuration.Assets;

/// <summary>What the player gets and is offered around each campaign level.</summary>
public sealed class CampaignConfig : ConfigurationAsset
{
    /// <summary>For trying things out: the chest after every level is the test chest, for nothing.</summary>
    public bool UseTestChestForReward { get; set; }

    public ChestId TestChestId { get; set; } = new(null);

    /// <summary>Taken in turn, level by level, over and over.</summary>
    public CampaignRegularRewardSetConfig RegularRewardSet { get; set; } = [];

    /// <summary>In rising order of levels, like the set for bosses.</summary>
    public CampaignChestRewardSetConfig ChestRewardSet { get; set; } = [];

    public CampaignChestRewardSetConfig BossChestRewardSet { get; set; } = [];

    /// <summary>In the order of showing, like the set for bosses.</summary>
    public CampaignCaseRewardSetConfig CaseRewardSet { get; set; } = [];

    public CampaignCaseRewardSetConfig BossCaseRewardSet { get; set; } = [];
    public TrySkillSetConfig TrySkillSet { get; set; } = [];
    public OneTimeOfferSetConfig OneTimeOfferSetConfig { get; set; } = [];

    /// <summary>Taken in turn, level by level, over and over.</summary>
    public CampaignMetaGameTypeSetConfig MetaGameTypeSet { get; set; } = [];
}

public sealed class CampaignRegularRewardSetConfig : ListAsset<CampaignRegularRewardConfig>;

public sealed class CampaignRegularRewardConfig
{
    /// <summary>A note for the author. The place in the list decides.</summary>
    public int CampaignLevel { get; set; }

    public List<ContentItem> Rewards { get; set; } = [];
}

public sealed class CampaignChestRewardSetConfig : ListAsset<CampaignChestRewardConfig>;

public sealed class CampaignChestRewardConfig
{
    /// <summary>From this level on.</summary>
    public int CampaignLevel { get; set; }

    public required ChestId ChestId { get; set; }
    public required IPrice Price { get; set; }
}

public sealed class CampaignCaseRewardSetConfig : ListAsset<CampaignCaseRewardConfig>;

public sealed class CampaignCaseRewardConfig
{
    public List<ContentItem> Rewards { get; set; } = [];
}

public sealed class TrySkillSetConfig : ListAsset<TrySkillConfig>;

public sealed class TrySkillConfig
{
    /// <summary>Before this very level.</summary>
    public int CampaignLevel { get; set; }

    public required SkillId SkillId { get; set; }
}

public sealed class OneTimeOfferSetConfig : ListAsset<OneTimeOfferConfig>;

public sealed class OneTimeOfferConfig
{
    /// <summary>After this very level.</summary>
    public int CampaignLevel { get; set; }

    public required OfferId OfferId { get; set; }
}

public sealed class CampaignMetaGameTypeSetConfig : ListAsset<CampaignMetaGameTypeConfig>;

public sealed class CampaignMetaGameTypeConfig
{
    /// <summary>A note for the author. The place in the list decides.</summary>
    public int CampaignLevel { get; set; }

    public MetaGameType MetaGameType { get; set; }
}
