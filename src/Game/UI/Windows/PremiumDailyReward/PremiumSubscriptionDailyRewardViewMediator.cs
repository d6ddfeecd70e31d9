namespace Arena.Game.UI.Windows.PremiumDailyReward;

/// <summary>Hands out the subscriber's reward when it is ready, and counts down to the next one otherwise.</summary>
public sealed class PremiumSubscriptionDailyRewardViewMediator(
    IPremiumSubscriptionProvider subscriptionProvider, IPremiumSubscriptionService subscriptionService, ContentItemViewModelFactory items,
    IVisualNotificationsService badges, IUINavigator navigator, ResourceFlight flight, IAnalytics analytics)
    : WindowMediator<PremiumSubscriptionDailyRewardViewModel>
{
    private bool _isOpenedByNavigator;

    private PremiumSubscriptionDailyRewardItemViewModel Item => ViewModel.RewardViewModels[0];

    protected override void OnInitialize()
    {
        On(ViewModel.Back, Back);
        On(ViewModel.Collect, Collect);
        On(ViewModel.UpdateTimer, UpdateView);
        navigator.OnShowScreen += NoteOpener;
        Lifetime.Add(new Cleanup(() => navigator.OnShowScreen -= NoteOpener));
    }

    protected override void OnEnable()
    {
        _isOpenedByNavigator = false;
        Show();
        ViewModel.RewardViewModels.Add(new());
        UpdateView();
        ViewModel.Refresh.Execute();
    }

    protected override void OnDisable()
    {
        badges.SetAmount(VisualNotificationsList.SubscriptionDailyRewardUpdate, 0);
        ViewModel.RewardViewModels.Clear();
    }

    private void NoteOpener(IWindowViewModelBase window) => _isOpenedByNavigator = window == ViewModel;

    private void UpdateView()
    {
        var subscription = subscriptionProvider.Get();
        if (!subscription.DailyRewardTimer.IsStarted) subscriptionService.RefreshDailyRewardTimer();
        if (subscription.DailyReward is { } reward) items.FillItemViewModel(Item.ContentItemViewModel, reward);
        Item.IsReady.Value = ViewModel.IsReady.Value = subscription.CanClaimDailyReward();
        ViewModel.RefreshTimer.Value = subscription.DailyRewardTimer.RemainingTime;
    }

    private void Collect()
    {
        if (subscriptionService.CanClaimDailyReward() && subscriptionService.ClaimDailyReward().Content is ResourceContent reward)
        {
            analytics.CollectResource(reward.Resource, "premium-subscription");
            if (reward.Resource is Cash) flight.Fly(reward.Resource, Item.ContentItemViewModel.ViewTransform.Value);
        }

        UpdateView();
        ViewModel.Refresh.Execute();
    }

    /// <summary>Opened at the login, the popup has replaced no screen, and the game's flow decides what follows.</summary>
    private void Back()
    {
        Hide();
        if (_isOpenedByNavigator) navigator.Show<MainScreenViewModel>();
    }
}
