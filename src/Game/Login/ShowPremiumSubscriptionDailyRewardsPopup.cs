namespace Arena.Game.Login;

/// <summary>The queue does not wait for this popup: the lobby is built beneath it.</summary>
public sealed class ShowPremiumSubscriptionDailyRewardsPopup(IPopupProvider popups, IPremiumSubscriptionService subscription)
    : ITriggerableAction
{
    public int Priority => 1;

    public Task Trigger()
    {
        if (subscription.CanClaimDailyReward()) popups.Show<PremiumSubscriptionDailyRewardViewModel>(null, asSingle: true);
        return Task.CompletedTask;
    }
}
