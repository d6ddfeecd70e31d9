namespace Arena.Common.Metagame.Configuration;

public interface IDailyRewardsConfiguration
{
    /// <summary>The time of day, in UTC, at which a new set starts.</summary>
    TimeSpan TimerRefreshTimestamp { get; }

    string GetRewardSetId(IRandomService randomService);
    bool IsExists(string rewardSetId);
    IReadOnlyList<ContentItem> GetRewards(string rewardSetId);
}

public interface IPremiumSubscriptionConfiguration
{
    InAppPurchaseId PurchaseId { get; }
    ContentItem DailyReward { get; }
    float CharacterPartsMultiplier { get; }
}
