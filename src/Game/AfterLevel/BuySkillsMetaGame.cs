namespace Arena.Game.AfterLevel;

/// <summary>The roulette, which leads on to the skill purchase screen by itself.</summary>
public sealed class BuySkillsMetaGame(IWindowProvider windows, IUINavigator navigator) : IMetaGame
{
    public void Show(Action completeAction)
    {
        var skills = windows.GetScreen<LevelRewardsHyperCasualSkillsViewModel>();
        skills.Hide.Execute(null);
        skills.WhenHidden(completeAction);
        navigator.Open(windows.GetScreen<LevelRewardsHyperCasualRouletteViewModel>());
    }
}
