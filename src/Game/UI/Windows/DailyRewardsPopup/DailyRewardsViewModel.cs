namespace Arena.Game.UI.Windows.DailyRewardsPopup;

public sealed class DailyRewardsViewModel : PopupViewModelBase
{
    public List<DailyRewardsItemViewModel> DailyRewardsItemViewModels { get; set; } = [];
    public IReactiveProperty<int> ClaimedCount { get; } = new ReactiveProperty<int>(0);
    public IReactiveProperty<TimeSpan> RefreshTimer { get; } = new ReactiveProperty<TimeSpan>(TimeSpan.Zero);

    /// <summary>Executed by the view once a second, before it reads the time left.</summary>
    public IActionCommand UpdateTimer { get; } = new ActionCommand();

    public IActionCommand Refresh { get; } = new ActionCommand();
    public IActionCommand Back { get; } = new ActionCommand();
}
