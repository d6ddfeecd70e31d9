/*
 * Builds the subscription entity from its saved state, the purchase information, two
 * configurations and the clock. Nothing is cached: each Get makes a new entity over the state that
 * the storage holds at that moment.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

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

    /// <summary>
    /// An entity that a caller kept from before another game was saved is still built on the old
    /// game's state, so ask again instead of holding on to one.
    /// </summary>
    public PremiumSubscription Get() =>
        new(_gameStateStorage.Get().PremiumSubscription,
            _subscriptionInfoProvider,
            _premiumSubscriptionConfiguration,
            _inAppPurchaseConfiguration,
            _dateTimeProvider);
}
