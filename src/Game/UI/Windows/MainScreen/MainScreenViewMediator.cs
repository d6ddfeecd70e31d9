/*
 * Runs the lobby screen: OnInitialize ties commands to windows and methods, and OnEnable shows the
 * screen and refreshes both cards. The gift card is refreshed again by each UpdateTimer from the
 * view's countdown. The offer card has a timer here, which writes the time left and calls
 * UpdateOffer when it triggers, to decide afresh whether the card stays. OnDisable stops that
 * timer.
 */
using Arena.Game.Foundation.Timers;
using Timer = Arena.Game.Foundation.Timers.Timer;

namespace Arena.Game.UI.Windows.MainScreen;

/// <summary>Opens the lobby's windows and keeps its two cards up to date. The lobby state hears the play button itself.</summary>
public sealed class MainScreenViewMediator(
    IUINavigator navigator, IStarterPackOfferService starterPack, IPremiumSubscriptionProvider premiumProvider,
    IPremiumSubscriptionService premiumService, IVisualNotificationsService badges, IAnalytics analytics, TimerManager timers)
    : WindowMediator<MainScreenViewModel>
{
    private const string OfferTimerName = "StarterPackOffer";
    /// <summary>
    /// Pads each of the three numbers to two digits: 5 becomes 05.
    /// </summary>
    private const string CountdownFormat = "{0:D2}:{1:D2}:{2:D2}";

    private Timer? _offerViewTimer;

    protected override void OnInitialize()
    {
        var gift = ViewModel.SubscriptionRewardViewModel;
        On(ViewModel.OpenSkills, () => navigator.Show<SkillsScreenViewModel>());
        On(ViewModel.OpenCashShop, OpenCashShop);
        On(ViewModel.OpenSettings, () => navigator.Show<SettingsPopupViewModel>(asSingle: true));
        On(ViewModel.OpenDailyReward, () => navigator.Show<DailyRewardsViewModel>(asSingle: false));
        On(ViewModel.OfferButton.ClickToOffer, OpenOffer);
        On(gift.Click, () => navigator.Show<PremiumSubscriptionDailyRewardViewModel>(asSingle: true));
        On(gift.UpdateTimer, UpdateSubscription);
    }

    protected override void OnEnable()
    {
        Show();
        UpdateSubscription();
        UpdateOffer();
        // Started last, so the countdown finds the time left that UpdateSubscription has just set.
        ViewModel.SubscriptionRewardViewModel.StartTimer.Execute();
    }

    protected override void OnDisable() => _offerViewTimer?.Stop();

    private void UpdateSubscription()
    {
        var premium = premiumProvider.Get();
        // Comes before readiness and remaining time are read, so that both reflect the refreshed
        // timer.
        if (!premium.DailyRewardTimer.IsStarted) premiumService.RefreshDailyRewardTimer();
        var isReady = premium.CanClaimDailyReward();
        if (isReady) badges.SetAmount(VisualNotificationsList.SubscriptionDailyRewardUpdate, 1);
        var gift = ViewModel.SubscriptionRewardViewModel;
        gift.IsActive.Value = premium.DailyReward is not null;
        gift.TimeLeft.Value = premium.DailyRewardTimer.RemainingTime;
        gift.IsReady.Value = isReady;
    }

    /// <summary>The card appears once the offer's popup has been shown after a level, and goes when the offer is bought or over.</summary>
    private void UpdateOffer()
    {
        // Each call that shows the card makes a new timer, so the old one must stop, or it would
        // go on writing to the card and calling back.
        _offerViewTimer?.Stop();
        starterPack.TryActivate();
        var card = ViewModel.OfferButton;
        // Get is reached only when the offer is available.
        card.IsActive.Value = starterPack.IsAvailable() && starterPack.Get().IsForciblyShown;
        if (!card.IsActive.Value) return;

        // Created stopped and with no duration; the handlers are attached before Start gives it
        // the real time. ShowTimeLeft reads this local, not the field, which a later call
        // replaces.
        var timer = _offerViewTimer = new(timers, OfferTimerName, 0, autoRegisterNextTrigger: false, autoStartTimer: false);
        timer.TimerTriggerAction += UpdateOffer;
        timer.TimerUpdateAction += _ => ShowTimeLeft();
        timer.Start(starterPack.Get().RemainingTime);
        // Fills the text at once instead of leaving the old one until the timer's first update.
        ShowTimeLeft();

        void ShowTimeLeft() => card.TimeLeft.Value = timer.GetFormatedTime(CountdownFormat);
    }

    private void OpenOffer()
    {
        // The card shows the state of the last UpdateOffer, so the offer may have ended by the
        // time of the click.
        if (!starterPack.IsAvailable()) return;
        PopupProvider.Get<StarterPackHyperCasualViewModel>(asSingle: true).ShowThen(UpdateOffer).AddTo(WhileShown);
    }

    private void OpenCashShop()
    {
        analytics.Funnel(InternalStats.Shop);
        PopupProvider.Show<CashShopPopupViewModel>(null, asSingle: true);
    }
}
