namespace Arena.Common.Metagame.Entities;

/// <summary>The subscription is in force for everybody. It gives a reward each day and more parts of heroes.</summary>
public class PremiumSubscription(
    PremiumSubscriptionState state,
    ISubscriptionInfoProvider subscriptionInfoProvider,
    IPremiumSubscriptionConfiguration premiumSubscriptionConfiguration,
    IInAppPurchaseConfiguration inAppPurchaseConfiguration,
    IDateTimeProvider dateTimeProvider)
{
    private readonly PremiumSubscriptionState _state = AssertUtils.NotNull(state);
    private readonly ISubscriptionInfoProvider _subscriptionInfoProvider = AssertUtils.NotNull(subscriptionInfoProvider);
    private readonly IPremiumSubscriptionConfiguration _premiumSubscriptionConfiguration =
        AssertUtils.NotNull(premiumSubscriptionConfiguration);
    private readonly IInAppPurchaseConfiguration _inAppPurchaseConfiguration = AssertUtils.NotNull(inAppPurchaseConfiguration);
    private readonly IDateTimeProvider _dateTimeProvider = AssertUtils.NotNull(dateTimeProvider);
    private readonly Timer _dailyRewardTimer = new(state.Timer, dateTimeProvider);

    /// <summary>Null while no subscription is on sale.</summary>
    public InAppProductId? ProductId =>
        _premiumSubscriptionConfiguration.PurchaseId is { } purchaseId ? _inAppPurchaseConfiguration.GetProductId(purchaseId) : null;

    public virtual bool IsExpired => false;
    public virtual bool IsSubscribed => true;

    public DateTime PurchaseDate =>
        ProductId is { } productId ? _subscriptionInfoProvider.GetPurchaseDate(productId) : _dateTimeProvider.UtcNow;

    /// <summary>Null while there is none.</summary>
    public ContentItem? DailyReward => _premiumSubscriptionConfiguration.DailyReward;

    public ITimer DailyRewardTimer => _dailyRewardTimer;
    public float CharacterPartsMultiplier => _premiumSubscriptionConfiguration.CharacterPartsMultiplier;

    /// <summary>The subscription was offered once.</summary>
    public bool IsShown => _state.IsShown;

    public void Show() => _state.IsShown = true;

    public bool CanClaimDailyReward() => _dailyRewardTimer.IsExpired && DailyReward is not null;

    public void ClaimDailyReward()
    {
        if (!CanClaimDailyReward()) throw new InvalidOperationException("Can't claim daily reward now");
        RefreshDailyRewardTimer();
    }

    /// <summary>The first reward comes at the time of day of the purchase, each later one a day after the last claim.</summary>
    public void RefreshDailyRewardTimer() =>
        SetExpirationTimerAtTime((_dailyRewardTimer.IsStarted ? _dateTimeProvider.UtcNow : PurchaseDate).TimeOfDay);

    public void SetExpirationTimerAtTime(TimeSpan restartAtTime) => _dailyRewardTimer.RestartUntil(restartAtTime);
}
