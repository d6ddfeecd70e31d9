using Arena.Game.Cameras;
using Arena.Game.Foundation.Scenes;
using Arena.Game.Levels;
using Arena.Game.Units.Webs;

namespace Arena.Game.App.States;

/// <summary>Loads the first arena of this run.</summary>
public sealed class LoadLevelState(
    GameStateMachine stateMachine, SceneLoader sceneLoader, ICurrentLevelService currentLevel, ICameraManager cameras,
    IWebSpawner webs, ISoundsManager sounds, GameMusic music, World world) : AutomaticGameState(stateMachine, world), IState
{
    public void Enter() => Run(Load());

    private IEnumerator Load()
    {
        webs.ClearAll();
        cameras.SetCamera(CameraType.Lobby);
        sounds.StopAll();
        music.PlayLobby();
        sceneLoader.Load(currentLevel.Current.Scene.Scene, StateMachine.Enter<LoginGameState>);
        yield break;
    }
}
