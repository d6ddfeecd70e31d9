namespace Arena.Game.UI.Windows.RewardCases;

public sealed class LevelRewardsHyperCasualCaseViewModel : ComponentViewModelBase
{
    [DataBinding(nameof(LevelRewardsHyperCasualCaseView.IsCollected))]
    public IReactiveProperty<bool> IsCollected { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(LevelRewardsHyperCasualCaseView.IsFree))]
    public IReactiveProperty<bool> IsFree { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(LevelRewardsHyperCasualCaseView.IsBoss))]
    public IReactiveProperty<bool> IsBoss { get; } = new ReactiveProperty<bool>(false);

    [DataBinding(nameof(LevelRewardsHyperCasualCaseView.Amount))]
    public IReactiveProperty<int> Amount { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(LevelRewardsHyperCasualCaseView.RewardIcon))]
    public IReactiveProperty<Sprite?> RewardIcon { get; } = new ReactiveProperty<Sprite?>(null);

    /// <summary>It held the greatest sum of the row.</summary>
    [DataBinding(nameof(LevelRewardsHyperCasualCaseView.IsBest))]
    public IReactiveProperty<bool> IsBest { get; } = new ReactiveProperty<bool>(false);

    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    /// <summary>Where the case's cash starts its flight. Written by the view.</summary>
    public IReactiveProperty<Transform?> Transform { get; } = new ReactiveProperty<Transform?>(null);

    public IReactiveProperty<int> Index { get; } = new ReactiveProperty<int>(0);
    public INotifyCommand<LevelRewardsHyperCasualCaseViewModel> Click { get; } = new NotifyCommand<LevelRewardsHyperCasualCaseViewModel>();
}
