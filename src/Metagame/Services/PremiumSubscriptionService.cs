using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Entities;
using Arena.Common.Metagame.Utils;

namespace Arena.Common.Metagame.Services;

public sealed class PremiumSubscriptionService(
    IGameStateStorage gameStateStorage,
    IPremiumSubscriptionProvider premiumSubscriptionProvider,
    IContentModel contentModel) : IPremiumSubscriptionService
{
    public bool CanClaimDailyReward() => premiumSubscriptionProvider.Get().CanClaimDailyReward();

    public ContentItem ClaimDailyReward() => gameStateStorage.Change(game =>
    {
        var subscription = premiumSubscriptionProvider.Get();
        var reward = subscription.DailyReward;
        subscription.ClaimDailyReward();
        contentModel.ApplyContent(game, reward.Content);
        return reward;
    });

    public void RefreshDailyRewardTimer() =>
        gameStateStorage.Change(_ => premiumSubscriptionProvider.Get().RefreshDailyRewardTimer());

    public bool CanShow() => !premiumSubscriptionProvider.Get().IsShown;
    public void Show() => gameStateStorage.Change(_ => premiumSubscriptionProvider.Get().Show());
}

public sealed class PremiumSubscriptionProvider(
    IGameStateStorage gameStateStorage,
    ISubscriptionInfoProvider subscriptionInfoProvider,
    IPremiumSubscriptionConfiguration premiumSubscriptionConfiguration,
    IInAppPurchaseConfiguration inAppPurchaseConfiguration,
    IDateTimeProvider dateTimeProvider) : IPremiumSubscriptionProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly ISubscriptionInfoProvider _subscriptionInfoProvider = AssertUtils.NotNull(subscriptionInfoProvider);
    private readonly IPremiumSubscriptionConfiguration _premiumSubscriptionConfiguration =
        AssertUtils.NotNull(premiumSubscriptionConfiguration);
    private readonly IInAppPurchaseConfiguration _inAppPurchaseConfiguration = AssertUtils.NotNull(inAppPurchaseConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    public PremiumSubscription Get() =>
        new(_gameStateStorage.Get().PremiumSubscription,
            _subscriptionInfoProvider,
            _premiumSubscriptionConfiguration,
            _inAppPurchaseConfiguration,
            _dateTimeProvider);
}

/// <summary>Everybody is subscribed without buying anything, so the subscription counts from now on.</summary>
public sealed class SubscriptionInfoProvider(IDateTimeProvider dateTimeProvider) : ISubscriptionInfoProvider
{
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);

    public DateTime GetPurchaseDate(InAppProductId productId) => _dateTimeProvider.UtcNow;
}
