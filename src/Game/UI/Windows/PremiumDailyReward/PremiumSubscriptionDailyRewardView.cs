using Arena.Engine.Interface.Controls;

namespace Arena.Game.UI.Windows.PremiumDailyReward;

public sealed class PremiumSubscriptionDailyRewardView : PopupViewBase<PremiumSubscriptionDailyRewardViewModel>
{
    public required Transform RewardsRoot { get; init; }
    public required Label Timer { get; init; }
    public required Button CloseButton { get; init; }
    public required Button CollectButton { get; init; }

    /// <summary>Carries the countdown, in the place of the collect button.</summary>
    public required SceneObject TimerButton { get; init; }

    public bool IsReady
    {
        set
        {
            CollectButton.Object.SetActive(value);
            TimerButton.SetActive(!value);
        }
    }

    private ItemViews<PremiumSubscriptionDailyRewardItemViewModel> Rewards => field ??= new(ComponentFactory, RewardsRoot);

    protected override void OnBind()
    {
        OnClick(CollectButton, Model.Collect);
        OnClick(CloseButton, Model.Back);
        Listen(Model.Refresh, Refresh);
    }

    private void Refresh()
    {
        Rewards.Show(Model.RewardViewModels);
        Object.StopRoutines();
        StartRoutine(Countdown.Tick(Model.UpdateTimer, Model.RefreshTimer, text => Timer.Text = text));
    }
}
