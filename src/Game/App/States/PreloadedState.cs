using Arena.Game.Foundation.Scenes;
using Arena.Game.Progress;
using Arena.Game.Services.Cheats;
using Arena.Game.Services.Store;

namespace Arena.Game.App.States;

/// <summary>Opens the saved game, initializes all that needs it, and waits behind the loading screen until everything is ready.</summary>
public sealed class PreloadedState(
    GameStateMachine stateMachine, SceneLoader sceneLoader, GameOpener gameOpener, Container container, IWindowProvider windows,
    Purchaser purchaser, IDebugPanel debugPanel, CheatOptions cheats, StartOptions options, World world)
    : AutomaticGameState(stateMachine, world), IState
{
    private const string Preparing = "Preparing the first level";

    public void Enter() => Run(Load());

    private IEnumerator Load()
    {
        gameOpener.Open();

        // None of these may keep the player from the whole game.
        var preparation = Task.CompletedTask;
        World.Try(Preparing, () => preparation = options.Prepare());
        foreach (var service in container.ResolveAll<INeedInitialize>()) World.Try(service.GetType().Name, service.Initialize);
        World.Try("Starting the store", purchaser.Initialize);
        debugPanel.AddOptionContainer(cheats);

        var loading = windows.GetPopup<LoadingPopupViewModel>(asSingle: true);
        while (!loading.IsLoaded.Value || !preparation.IsCompleted) yield return null;
        if (preparation.Exception is { } error) World.Report(Preparing, error);
        windows.GetPopup<FadePopupViewModel>(asSingle: true).Show.Execute(LoadGameScene);
    }

    private void LoadGameScene() =>
        sceneLoader.Load(StateMachine.Configs.Get<GameLoadSettings>().GameScene.Scene, StateMachine.Enter<LoadLevelState>);
}
