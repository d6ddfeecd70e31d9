using Arena.Game.Foundation.Scenes;
using Arena.Game.Progress;
using Arena.Game.Services.Cheats;
using Arena.Game.Services.Store;

namespace Arena.Game.App.States;

/// <summary>Opens the saved game, initializes all that needs it, and waits behind the loading screen until everything is ready.</summary>
public sealed class PreloadedState(
    GameStateMachine stateMachine, SceneLoader sceneLoader, GameOpener gameOpener, Container container, IWindowProvider windows,
    Purchaser purchaser, IDebugPanel debugPanel, CheatOptions cheats, StartOptions options, World world)
    : AbstractGameState(stateMachine), IState
{
    private readonly CoroutineContainer _routine = new(world);

    public void Enter()
    {
        gameOpener.Open();
        var preparation = options.Prepare();
        foreach (var service in container.ResolveAll<INeedInitialize>()) Initialize(service);
        purchaser.Initialize();
        debugPanel.AddOptionContainer(cheats);
        _routine.Start(CoverWhenLoaded(preparation));
    }

    public override void Exit() => _routine.Stop();

    /// <summary>One broken window must not keep the player from the whole game.</summary>
    private void Initialize(INeedInitialize service)
    {
        try
        {
            service.Initialize();
        }
        catch (Exception error)
        {
            world.Report(service.GetType().Name, error);
        }
    }

    private IEnumerator CoverWhenLoaded(Task preparation)
    {
        var loading = windows.GetPopup<LoadingPopupViewModel>(asSingle: true);
        while (!loading.IsLoaded.Value || !preparation.IsCompleted) yield return null;
        if (preparation.Exception is { } error) world.Report("Preparing the first level", error);
        windows.GetPopup<FadePopupViewModel>(asSingle: true).Show.Execute(LoadGameScene);
    }

    private void LoadGameScene() =>
        sceneLoader.Load(StateMachine.Configs.Get<GameLoadSettings>().GameScene.Scene, StateMachine.Enter<LoadLevelState>);
}
