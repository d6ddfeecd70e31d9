using Arena.Game.UI.Navigation;
using Arena.Game.UI.Views.Popups;

namespace Arena.Game.UI.Mediators;

/// <summary>Stops the game while the pause is open. Who turns the camera with the mouse gets his cursor back for so long.</summary>
public sealed class PauseViewMediator(
    IWindowModelsFactory windowModelsFactory, IUINavigator uiNavigator, IActiveEnemyProvider enemyProvider, World world)
    : IViewMediator, INeedInitialize
{
    private PauseViewModel _pauseViewModel = null!;
    private bool _wasCursorLocked;

    public void Initialize()
    {
        _pauseViewModel = windowModelsFactory.Build<PauseViewModel>(asSingle: true);
        _pauseViewModel.TryShow.AddListener(_ => Enable());
        _pauseViewModel.Back.AddListener(Back);
        _pauseViewModel.BackToLobby.AddListener(BackToLobby);
    }

    public void Enable()
    {
        _pauseViewModel.Show.Execute(null);

        // Coming back from the settings, the game stands still already.
        if (world.Clock.IsPaused) return;
        world.Clock.IsPaused = true;
        _wasCursorLocked = world.Input.Device.IsCursorLocked;
        world.Input.Device.IsCursorLocked = false;
    }

    /// <summary>Time goes on when the player says so, not when the popup is hidden: the settings may lie over it.</summary>
    public void Disable()
    {
    }

    private void Back()
    {
        world.Clock.IsPaused = false;
        world.Input.Device.IsCursorLocked = _wasCursorLocked;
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

        world.Clock.IsPaused = false;
        _pauseViewModel.Hide.Execute(null);
    }
}
