/*
 * Shows the offer popup when the feature, the subscription service and the store all allow it.
 */
using Arena.Game.UI.Offers;

namespace Arena.Game.Login;

/// <summary>Offers the subscription once in a saved game.</summary>
public sealed class ShowPremiumSubscriptionOffer(
    IPopupProvider popups, IPremiumSubscriptionService subscription, StoreOffers store, IGameFeaturesConfiguration features)
    : ITriggerableAction
{
    public int Priority => 0;

    public async Task Trigger()
    {
        if (!features.IsPremiumSubscriptionEnabled || !subscription.CanShow() || store.FindSubscription() is null) return;
        await popups.Get<PremiumSubscriptionOfferViewModel>(asSingle: true).ShowAsync();
        // Reached only when the popup's task has completed; if showing fails, this call is
        // skipped.
        subscription.Show();
    }
}
