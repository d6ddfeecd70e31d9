using Arena.Game.Lobby;

namespace Arena.Game.UI.Windows.DailyRewardsPopup;

/// <summary>Gives the next reward of the day for each advertisement that is watched.</summary>
public sealed class DailyRewardsViewMediator(
    DailyRewardsController controller, ContentItemViewModelFactory items, IVisualNotificationsService badges, IUINavigator navigator,
    RewardedButton rewardedButton, ResourceFlight flight, IAssetDatabase assets, IAnalytics analytics)
    : WindowMediator<DailyRewardsViewModel>
{
    private const string Placement = "DailyRewards";

    protected override void OnInitialize()
    {
        On(ViewModel.Back, () => navigator.Back());
        On(ViewModel.UpdateTimer, UpdateTimer);
    }

    protected override void OnEnable()
    {
        Show();
        controller.RewardReset += FillViewModel;
        FillViewModel();
    }

    protected override void OnDisable()
    {
        controller.RewardReset -= FillViewModel;
        badges.SetAmount(VisualNotificationsList.DailyRewardReset, 0);
        rewardedButton.Release();
    }

    private void UpdateTimer() => ViewModel.RefreshTimer.Value = controller.RefreshTimer.RemainingTime;

    private void FillViewModel()
    {
        ViewModel.DailyRewardsItemViewModels.Clear();
        foreach (var reward in controller.Rewards)
        {
            var item = new DailyRewardsItemViewModel();
            items.FillItemViewModel(item.ContentItemViewModel, reward);
            item.Claim.AddListener(OnClaimClicked);
            ViewModel.DailyRewardsItemViewModels.Add(item);
        }

        UpdateStates();
        UpdateTimer();
        ViewModel.Refresh.Execute();
    }

    private void UpdateStates()
    {
        ViewModel.ClaimedCount.Value = controller.ClaimedCount;
        foreach (var (index, item) in ViewModel.DailyRewardsItemViewModels.Index()) item.ItemState.Value = GetItemState(index);
    }

    private DailyRewardsItemViewModel.State GetItemState(int index) => (index - controller.ClaimedCount) switch
    {
        < 0 => DailyRewardsItemViewModel.State.Completed,
        0 => DailyRewardsItemViewModel.State.Current,
        _ => DailyRewardsItemViewModel.State.Locked,
    };

    private void OnClaimClicked(DailyRewardsItemViewModel item)
    {
        if (IsEnabled) rewardedButton.Press(item.WatchAdButton, Placement, ClaimReward);
    }

    /// <summary>A new set may have begun during the advertisement, so the item is looked up only now.</summary>
    private void ClaimReward()
    {
        var index = controller.ClaimedCount;
        if (controller.Claim().Content is ResourceContent { Resource: var resource })
        {
            analytics.CollectResource(resource, "daily-reward");
            analytics.DailyRewardGot(controller.RewardSetId, index);
            var from = ViewModel.DailyRewardsItemViewModels[index].ContentItemViewModel.ViewTransform.Value;
            if (resource is Cash) flight.Fly(resource, from);
            if (resource is CharacterShards) flight.Fly(resource, from, assets.GetSpriteAsset(new("DNA")).Sprite);
        }

        UpdateStates();
    }
}
