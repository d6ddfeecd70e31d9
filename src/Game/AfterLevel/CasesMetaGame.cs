/*
 * Gets the cases screen and passes it to the navigator together with completeAction.
 */
namespace Arena.Game.AfterLevel;

public sealed class CasesMetaGame(IWindowProvider windows, IUINavigator navigator) : IMetaGame
{
    public void Show(Action completeAction) =>
        navigator.ShowThen(windows.GetScreen<LevelRewardsHyperCasualCasesViewModel>(), completeAction);
}
