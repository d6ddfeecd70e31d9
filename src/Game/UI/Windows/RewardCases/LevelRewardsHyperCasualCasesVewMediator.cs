namespace Arena.Game.UI.Windows.RewardCases;

/// <summary>
/// The first case is free, each further one costs an advertisement. Whichever is opened gives the next reward of the list.
/// </summary>
public sealed class LevelRewardsHyperCasualCasesVewMediator(
    ICampaignProgressProvider progressProvider, ICampaignService campaignService, ContentItemViewModelFactory items,
    RewardedButton rewardedButton, ResourceFlight flight, IAnalytics analytics)
    : WindowMediator<LevelRewardsHyperCasualCasesViewModel>
{
    private int _openedCases;

    private Cash RegularReward => progressProvider.Get().GetLastRegularResourceReward<Cash>();

    protected override void OnInitialize() =>
        On(ViewModel.CollectMissionReward, () => flight.Fly(RegularReward, ViewModel.RewardTransform.Value));

    protected override void OnEnable()
    {
        var progress = progressProvider.Get();
        var rewards = progress.LastCaseReward;

        // Without a case to press there would be no way out.
        if (rewards.Count == 0)
        {
            Hide();
            return;
        }

        Show();
        _openedCases = 0;
        ViewModel.IsBoss.Value = progress.IsLastCompletedLevelBoss;
        ViewModel.Cases.Clear();
        ViewModel.ClearCases.Execute();
        ViewModel.LevelReward.Value = RegularReward.Amount;
        SetupCases(rewards);
    }

    protected override void OnDisable() => rewardedButton.Release();

    private static IResource? ResourceOf(ContentItem item) => (item.Content as ResourceContent)?.Resource;

    private string GetScreenName() => ViewModel.IsBoss.Value ? "BossCases" : "Cases";

    private void SetupCases(IReadOnlyList<ContentItem> rewards)
    {
        ViewModel.BestCaseReward.Value = rewards.Max(item => (ResourceOf(item) as Cash)?.Amount ?? 0);
        for (var i = 0; i < rewards.Count; i++)
        {
            var closed = new LevelRewardsHyperCasualCaseViewModel();
            closed.IsBoss.Value = ViewModel.IsBoss.Value;
            closed.IsFree.Value = true;
            closed.Click.Subscribe(Press).AddTo(WhileShown);
            ViewModel.Cases.Add(closed);
        }
    }

    private void Press(LevelRewardsHyperCasualCaseViewModel pressed)
    {
        if (pressed.IsCollected.Value) return;
        ViewModel.ShowCloseButton.Execute();
        if (pressed.IsFree.Value) OpenCase(pressed);
        else rewardedButton.Press(pressed.WatchAdButton, GetScreenName(), () => OpenCase(pressed));
    }

    private void OpenCase(LevelRewardsHyperCasualCaseViewModel opened)
    {
        if (opened.IsCollected.Value) return;
        var item = campaignService.CollectLastCaseReward(_openedCases);
        _openedCases++;
        opened.Amount.Value = ResourceOf(item)?.Amount ?? 1;
        opened.RewardIcon.Value = items.CreateItemViewModel(item).IconSprite.Value;
        opened.IsBest.Value = ResourceOf(item) is Cash { Amount: var sum } && sum == ViewModel.BestCaseReward.Value;
        opened.IsCollected.Value = true;
        foreach (var other in ViewModel.Cases) other.IsFree.Value = false;
        if (ResourceOf(item) is not Cash cash) return;
        analytics.CollectResource(cash, GetScreenName());
        flight.Fly(cash, opened.Transform.Value);
    }
}
