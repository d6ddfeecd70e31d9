using Arena.Game.Foundation.Timers;
using Arena.Game.UI.Offers;

namespace Arena.Game.UI.Windows.StarterPack;

/// <summary>Sells the starter pack until its time runs out. Whoever opens it has checked that it is available.</summary>
public sealed class StarterPackOfferHyperCasualViewMediator(
    IStarterPackOfferService starterPack, IOfferService offerService, ContentItemViewModelFactory items, OfferedSkills skills,
    SkillPreviews previews, TimerManager timers, StoreOffers store, IAnalytics analytics, ILogger logger)
    : OfferViewMediator<StarterPackHyperCasualViewModel>("Starter Pack", store, analytics, logger)
{
    private const string TimerName = "StarterPackOfferView";

    protected override bool CanBuy => starterPack.IsAvailable();

    protected override OfferId FindOffer() => starterPack.Get().Id;

    protected override void Fill(OfferId offerId)
    {
        if (offerService.GetContent(offerId).FirstOrDefault(item => item.Content is NoAdsContent) is { } noAds)
            items.FillItemViewModel(ViewModel.NoAds, noAds);
        var skill = skills.FindNew(offerId);
        ViewModel.HasSkill.Value = skill is not null;
        if (skill is not null) previews.Fill(ViewModel.Skill, skill, SkillIconViewModel.SkillUpgradeState.MaxLevel);
        ViewModel.CashAmount.Value = Store.CashOf(offerId)?.Amount ?? 0;
        StartCountdown();
    }

    private void StartCountdown()
    {
        var offer = starterPack.Get();
        var timer = new Foundation.Timers.Timer(timers, TimerName, 0, autoRegisterNextTrigger: false, autoStartTimer: false);
        timer.TimerTriggerAction += Hide;
        timer.TimerUpdateAction += _ => ShowTimeLeft();
        WhileShown.Add(new Cleanup(timer.Stop));
        ShowTimeLeft();
        timer.Start(offer.RemainingTime);

        void ShowTimeLeft() => ViewModel.TimeLeft.Value = Countdown.Format(offer.RemainingTime);
    }
}
