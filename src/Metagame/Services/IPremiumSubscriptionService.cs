/*
 * Separates reading the subscription, through the provider, from the operations that claim its
 * daily reward, refresh its timer and record that it was shown.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public interface IPremiumSubscriptionProvider
{
    PremiumSubscription Get();
}

public interface IPremiumSubscriptionService
{
    bool CanClaimDailyReward();
    ContentItem ClaimDailyReward();
    void RefreshDailyRewardTimer();

    /// <summary>The subscription is offered unasked only once.</summary>
    bool CanShow();

    void Show();
}
