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
        return Config.CopyVisible(RewardSets.GetSingle(set => set.Id == rewardSetId, "with id", rewardSetId).Rewards);
    }
}

public sealed class PremiumSubscriptionConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IPremiumSubscriptionConfiguration
{
    private PremiumSubscriptionConfig Subscription => Config.PremiumSubscription;

    public InAppPurchaseId? PurchaseId => Config.HasPurchase(Subscription.PurchaseId) ? Subscription.PurchaseId : null;

    public ContentItem? DailyReward =>
        Subscription.DailyReward is { } reward && Config.IsVisible(reward.Content) ? reward.Clone() : null;

    public float CharacterPartsMultiplier => Subscription.CharacterPartsMultiplier;
}
