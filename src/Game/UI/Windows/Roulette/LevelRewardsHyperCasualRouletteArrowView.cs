namespace Arena.Game.UI.Windows.Roulette;

public sealed class LevelRewardsHyperCasualRouletteArrowView : ComponentViewBase<LevelRewardsHyperCasualRouletteArrowViewModel>
{
    /// <summary>Called by the arrow's clip for each sector that the arrow enters.</summary>
    public void OnMultiplierChange(int multiplier) => Model.RewardMultiplier.Value = multiplier;
}
