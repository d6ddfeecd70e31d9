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
    /// <summary>Null while no subscription is on sale.</summary>
    InAppPurchaseId? PurchaseId { get; }

    /// <summary>Null while there is none.</summary>
    ContentItem? DailyReward { get; }

    float CharacterPartsMultiplier { get; }
}
