using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Loop;

namespace Arena.Game.App.States;

/// <summary>Prepares the level and spawns the selected hero, behind the fade.</summary>
public sealed class BuildGameState(
    GameStateMachine stateMachine, Container container, ICharactersProvider characters, IUINavigator navigator,
    IBotsBrainProvider brain, GameMusic music, StartOptions options, World world) : AutomaticGameState(stateMachine, world), IState
{
    public void Enter()
    {
        music.PlayLobby();
        brain.Reset();
        Run(Build(container.Create<GameFactory>()));
    }

    /// <summary>The fade becomes the navigator's anchor, so that the lobby's main screen is shown from it.</summary>
    public override void Exit()
    {
        base.Exit();
        navigator.Show<FadePopupViewModel>(asSingle: true);
    }

    private IEnumerator Build(IGameFactory factory)
    {
        yield return factory.SetPlayer(characters.SelectedCharacter!.Id, regenerateLevel: true);
        var preloading = options.Preloader?.Finish() ?? Task.CompletedTask;
        while (!preloading.IsCompleted) yield return null;
        if (preloading.Exception is { } error) World.Report("Preloading the level", error);
        StateMachine.Enter<GamePreparedState, IGameFactory>(factory);
    }
}
