namespace Arena.Game.Login;

/// <summary>Offers the subscription once in a saved game.</summary>
public sealed class ShowPremiumSubscriptionOffer(
    IPopupProvider popups, IPremiumSubscriptionService subscription, IGameFeaturesConfiguration features) : ITriggerableAction
{
    public int Priority => 0;

    public async Task Trigger()
    {
        if (!features.IsPremiumSubscriptionEnabled || !subscription.CanShow()) return;
        await popups.Get<PremiumSubscriptionOfferViewModel>(asSingle: true).ShowAsync();
        subscription.Show();
    }
}
