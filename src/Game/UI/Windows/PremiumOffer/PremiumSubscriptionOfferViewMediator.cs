using Arena.Game.Services.Links;
using Arena.Game.Services.Store;
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.PremiumOffer;

public sealed class PremiumSubscriptionOfferViewMediator(
    IPremiumSubscriptionConfiguration subscription, IConfigProviderService configs, StoreOffers store, Purchaser purchaser,
    IAnalytics analytics)
    : WindowMediator<PremiumSubscriptionOfferViewModel>
{
    protected override void OnInitialize()
    {
        On(ViewModel.Close, CloseByButton);
        On(ViewModel.RestoreTransactions, purchaser.RestorePurchases);
        On(ViewModel.Subscribe, Subscribe);
    }

    protected override void OnEnable()
    {
        if (store.FindSubscription() is not { } offer)
        {
            Hide();
            return;
        }

        Show();
        var serviceData = configs.Get<ServiceData>();
        ViewModel.PrivacyPolicyUrl.Value = serviceData.PrivacyUrl;
        ViewModel.TermOfUseUrl.Value = serviceData.TermsUrl;
        ViewModel.HeroUnlockMultiplier.Value = (int)subscription.CharacterPartsMultiplier;
        ViewModel.DailyCashAmount.Value = (subscription.DailyReward?.Content as ResourceContent)?.Resource.Amount ?? 0;
        ViewModel.WelcomeCashAmount.Value = store.CashOf(offer.Id)?.Amount ?? 0;
        ViewModel.SubscriptionPrice.Value = offer.Price;
        analytics.SubscriptionScreenShown();
    }

    private void Subscribe()
    {
        analytics.SubscriptionButtonPressed();
        if (store.FindSubscription() is { } offer) store.Buy(offer, onGranted: Hide);
    }

    private void CloseByButton()
    {
        analytics.SubscriptionScreenClosed();
        Hide();
    }
}
