namespace Arena.Game.UI.Windows.PremiumDailyReward;

public sealed class PremiumSubscriptionDailyRewardViewModel : PopupViewModelBase
{
    public List<PremiumSubscriptionDailyRewardItemViewModel> RewardViewModels { get; set; } = [];

    [DataBinding(nameof(PremiumSubscriptionDailyRewardView.IsReady))]
    public IReactiveProperty<bool> IsReady { get; } = new ReactiveProperty<bool>(false);

    public IReactiveProperty<TimeSpan> RefreshTimer { get; } = new ReactiveProperty<TimeSpan>(TimeSpan.Zero);
    public IActionCommand Collect { get; } = new ActionCommand();

    /// <summary>Executed by the view once a second, before it reads the time left.</summary>
    public IActionCommand UpdateTimer { get; } = new ActionCommand();

    public IActionCommand Refresh { get; } = new ActionCommand();
    public IActionCommand Back { get; } = new ActionCommand();
}
