namespace Arena.Game.UI.Windows.Roulette;

public sealed class LevelRewardsHyperCasualRouletteViewModel : ScreenViewModelBase
{
    [DataBinding(nameof(LevelRewardsHyperCasualRouletteView.BaseReward))]
    public IReactiveProperty<int> BaseReward { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(LevelRewardsHyperCasualRouletteView.MultipliedReward))]
    public IReactiveProperty<int> MultipliedReward { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(LevelRewardsHyperCasualRouletteView.RewardMultiplier))]
    public IReactiveProperty<int> RewardMultiplier { get; } = new ReactiveProperty<int>(0);

    [DataBinding(nameof(LevelRewardsHyperCasualRouletteView.RouletteSpeed))]
    public IReactiveProperty<float> RouletteSpeed { get; } = new ReactiveProperty<float>(0);

    public IReactiveProperty<bool> ShouldPlayFullShowAnimation { get; } = new ReactiveProperty<bool>(false);
    public LevelRewardsHyperCasualRouletteArrowViewModel ArrowViewModel { get; } = new();
    public ProcessingButtonViewModel WatchAdButton { get; } = new();
    public IActionCommand PlayShowAnimation { get; } = new ActionCommand();
    public IActionCommand PlayArrowAnimation { get; } = new ActionCommand();
    public IActionCommand StopArrowAnimation { get; } = new ActionCommand();
    public IActionCommand GetBaseReward { get; } = new ActionCommand();
    public IActionCommand GetMultipliedReward { get; } = new ActionCommand();
}
