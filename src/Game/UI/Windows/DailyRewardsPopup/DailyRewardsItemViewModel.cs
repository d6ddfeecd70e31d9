namespace Arena.Game.UI.Windows.DailyRewardsPopup;

public sealed class DailyRewardsItemViewModel : ComponentViewModelBase
{
    public enum State
    {
        Current,
        Completed,
        Locked,
    }

    public ContentItemViewModel ContentItemViewModel { get; } = new();

    [DataBinding(nameof(DailyRewardsItemView.ItemState))]
    public IReactiveProperty<State> ItemState { get; } = new ReactiveProperty<State>(default);

    public ProcessingButtonViewModel WatchAdButton { get; } = new();
    public INotifyCommand<DailyRewardsItemViewModel> Claim { get; } = new NotifyCommand<DailyRewardsItemViewModel>();
}
