namespace Arena.Game.UI.Windows.Roulette;

public sealed class LevelRewardsHyperCasualRouletteArrowViewModel : ComponentViewModelBase
{
    /// <summary>Of the sector under the arrow. Written by the view.</summary>
    public IReactiveProperty<int> RewardMultiplier { get; } = new ReactiveProperty<int>(0);
}
