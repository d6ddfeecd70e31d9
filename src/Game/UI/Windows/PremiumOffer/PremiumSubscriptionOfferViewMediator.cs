using Arena.Game.Services.Links;
using Arena.Game.Services.Store;
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.PremiumOffer;

public sealed class PremiumSubscriptionOfferViewMediator(
    IPremiumSubscriptionConfiguration subscription, IInAppPurchaseConfiguration purchases, IOfferConfiguration offers,
    IConfigProviderService configs, StoreOffers store, Purchaser purchaser, IAnalytics analytics)
    : WindowMediator<PremiumSubscriptionOfferViewModel>
{
    private PricedOffer Offer =>
        offers.FindByInAppProductId(purchases.GetProductId(subscription.PurchaseId)) is { } offerId && store.Find(offerId) is { } offer
            ? offer
            : throw new ConfigurationException($"No offer sells the subscription {subscription.PurchaseId}");

    protected override void OnInitialize()
    {
        On(ViewModel.Close, CloseByButton);
        On(ViewModel.RestoreTransactions, purchaser.RestorePurchases);
        On(ViewModel.Subscribe, Subscribe);
    }

    protected override void OnEnable()
    {
        Show();
        var (serviceData, offer) = (configs.Get<ServiceData>(), Offer);
        ViewModel.PrivacyPolicyUrl.Value = serviceData.PrivacyUrl;
        ViewModel.TermOfUseUrl.Value = serviceData.TermsUrl;
        ViewModel.HeroUnlockMultiplier.Value = (int)subscription.CharacterPartsMultiplier;
        ViewModel.DailyCashAmount.Value = (subscription.DailyReward.Content as ResourceContent)?.Resource.Amount ?? 0;
        ViewModel.WelcomeCashAmount.Value = store.CashOf(offer.Id)?.Amount ?? 0;
        ViewModel.SubscriptionPrice.Value = offer.Price;
        analytics.SubscriptionScreenShown();
    }

    private void Subscribe()
    {
        analytics.SubscriptionButtonPressed();
        store.Buy(Offer, onGranted: Hide);
    }

    private void CloseByButton()
    {
        analytics.SubscriptionScreenClosed();
        Hide();
    }
}
