namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class DailyRewardsConfig : ConfigurationAsset
{
    /// <summary>The time of day at which a new set starts.</summary>
    public TimeSpan RefreshTimerAtUtc { get; set; }

    public DailyRewardSetListConfig RewardSets { get; set; } = [];
}

public sealed class DailyRewardSetListConfig : ListAsset<DailyRewardSetConfig>;

public sealed class DailyRewardSetConfig
{
    public required string Id { get; set; }

    /// <summary>Claimed in this order.</summary>
    public List<ContentItem> Rewards { get; set; } = [];
}

public sealed class PremiumSubscriptionConfig : ConfigurationAsset
{
    public InAppPurchaseId PurchaseId { get; set; } = new(null);
    public ContentItem? DailyReward { get; set; }
    public float CharacterPartsMultiplier { get; set; }
}
