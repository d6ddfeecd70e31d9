using Arena.Game.Foundation.Scenes;

namespace Arena.Game.App.States;

/// <summary>Loads the preloader scene. Consent is asked for later, by the first login action.</summary>
public sealed class GDPRState(GameStateMachine stateMachine, SceneLoader sceneLoader) : AbstractGameState(stateMachine), IState
{
    public void Enter() =>
        sceneLoader.Load(StateMachine.Configs.Get<GameLoadSettings>().PreloaderScene.Scene, StateMachine.Enter<PreloadedState>);
}
