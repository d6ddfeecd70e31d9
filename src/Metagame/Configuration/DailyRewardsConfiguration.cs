using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class DailyRewardsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IDailyRewardsConfiguration
{
    private DailyRewardSetListConfig RewardSets => Config.DailyRewards.RewardSets;

    public TimeSpan TimerRefreshTimestamp => Config.DailyRewards.RefreshTimerAtUtc;

    public string GetRewardSetId(IRandomService randomService) =>
        RewardSets.SelectRandom(randomService)?.Id
        ?? throw new ConfigurationException($"{nameof(DailyRewardSetListConfig)} is empty");

    public bool IsExists(string rewardSetId)
    {
        AssertUtils.NotEmpty(rewardSetId);
        return RewardSets.Any(set => set.Id == rewardSetId);
    }

    public IReadOnlyList<ContentItem> GetRewards(string rewardSetId)
    {
        AssertUtils.NotEmpty(rewardSetId);
        return RewardSets.GetSingle(set => set.Id == rewardSetId, "with id", rewardSetId).Rewards.CloneAll();
    }
}

public sealed class PremiumSubscriptionConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IPremiumSubscriptionConfiguration
{
    public InAppPurchaseId PurchaseId => Config.PremiumSubscription.PurchaseId;

    public ContentItem DailyReward =>
        Config.PremiumSubscription.DailyReward?.Clone()
        ?? throw new ConfigurationException($"{nameof(PremiumSubscriptionConfig)} has no daily reward");

    public float CharacterPartsMultiplier => Config.PremiumSubscription.CharacterPartsMultiplier;
}
