namespace Arena.Game.UI.Windows.Pause;

/// <summary>Stops the game. Time goes on when the player says so, not when the popup is hidden: the settings replace it.</summary>
public sealed class PauseViewMediator(IUINavigator uiNavigator, IActiveEnemyProvider enemyProvider, GameCursor cursor, World world)
    : WindowMediator<PauseViewModel>
{
    protected override void OnInitialize()
    {
        On(ViewModel.Back, Back);
        On(ViewModel.BackToLobby, BackToLobby);
        On(ViewModel.OpenSettings, () => uiNavigator.Show<SettingsPopupViewModel>(asSingle: true));
    }

    protected override void OnEnable()
    {
        Show();
        SetPaused(true);
    }

    private void Back()
    {
        SetPaused(false);
        uiNavigator.Back();
    }

    /// <summary>Nobody strikes while the level is left, and the cursor stays free for what follows.</summary>
    private void BackToLobby()
    {
        foreach (var enemy in enemyProvider.ActiveEnemy)
        {
            enemy.Unit.CombatManager.ActiveSkills.InterruptAll();
            enemy.Unit.IsActive = false;
        }

        cursor.EndBattle();
        SetPaused(false);
        Hide();
    }

    private void SetPaused(bool isPaused)
    {
        world.Clock.IsPaused = isPaused;
        cursor.SetPaused(isPaused);
    }
}
