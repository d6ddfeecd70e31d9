using Arena.Game.Cameras;
using Arena.Game.Foundation.Scenes;
using Arena.Game.Levels;
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Spawning;
using Arena.Game.Services.Notifications;
using Arena.Game.Units.Webs;

namespace Arena.Game.App.States;

/// <summary>Covers the screen, clears the level and loads the arena of the current one: the next after a win, else the same.</summary>
public sealed class RequestNextLevelState(
    GameStateMachine stateMachine, SceneLoader sceneLoader, ICurrentLevelService currentLevel, ISkillService skills,
    ISpawnPointsStorage spawnPoints, ICharacterService characters, IWindowProvider windows, IWindowModelsFactory models,
    NotificationManager notifications, ISoundsManager sounds, ICameraManager cameras, IWebSpawner webs, World world)
    : AutomaticGameState(stateMachine, world), IPayloadState<IGameFactory>
{
    public void Enter(IGameFactory gameFactory)
    {
        sounds.StopAll();
        skills.RemoveAllTemporary();
        characters.RemoveAllTemporary();
        windows.GetPopup<FadePopupViewModel>(asSingle: true).Show.Execute(() => Run(Reload(gameFactory)));
    }

    private IEnumerator Reload(IGameFactory factory)
    {
        // After a win one of the reward pages is still there for the curtain to fall on, otherwise the battle's bars.
        windows.GetScreen<BattleScreenViewModel>().Hide.Execute(null);
        models.Build<LevelRewardsHyperCasualCasesViewModel>(asSingle: true).TakeAway.Execute();
        models.Build<LevelRewardsHyperCasualSkillsViewModel>(asSingle: true).TakeAway.Execute();
        World.Try("Planning the notifications", notifications.Restart);
        yield return factory.ClearLevel();
        webs.ClearAll();
        spawnPoints.Clear();

        // Before the new arena places it, so that the lobby opens without a camera flight from the old one.
        cameras.SetCamera(CameraType.Lobby);
        sceneLoader.Load(currentLevel.Current.Scene.Scene, StateMachine.Enter<BuildGameState>, reloadCurrentScene: true);
    }
}
