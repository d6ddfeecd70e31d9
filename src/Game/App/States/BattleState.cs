/*
 * Runs one round as a single coroutine, Play: it loads scene and hero, covers the view, starts the
 * level and waits until the hero's death or the level's completion sets _isWon. Win or Lose then
 * plays the outcome, the level is cleared and the state machine is asked for BattleState again.
 * That is a new object with its own factory, routine and unset _isWon, so no field carries over.
 * The campaign moves on through CompleteLevel, which only Win calls.
 */
using Arena.Engine.Cameras;
using Arena.Game.Cameras;
using Arena.Game.Levels;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.App.States;

/// <summary>
/// Until there are a lobby and its screens: plays one level and enters itself again, with the next level after a win
/// and the same one after a defeat.
/// </summary>
public sealed class BattleState(
    GameStateMachine stateMachine, Container container, World world, ICurrentLevelService currentLevel, ICharactersProvider characters,
    IBotsBrainProvider brain, INewEnemiesResearcher researcher, ISpawnPointsStorage spawnPoints,
    ICameraManager cameras, IMusicManager music,
    ISoundsManager sounds, BattleWindows windows, LoadingScreen loadingScreen)
    : AbstractGameState(stateMachine), IState
{
    private const float PauseAfterVictory = 2.8f;
    private const float PauseAfterDefeat = 3.5f;

    private readonly IGameFactory _factory = container.Create<GameFactory>();
    private readonly CoroutineContainer _routine = new(world);
    /// <summary>
    /// Null while the fight is undecided. Both handlers write with ??=, so the first outcome
    /// stands: if the hero falls just after the level was completed, it stays true and the round is
    /// won.
    /// </summary>
    private bool? _isWon;

    public void Enter() => _routine.Start(Play());
    public override void Exit() => _routine.Stop();

    private IEnumerator Play()
    {
        spawnPoints.Clear();
        brain.Reset();
        yield return world.Scenes.Load(currentLevel.Current.Scene.Scene);
        yield return _factory.SetPlayer(characters.SelectedCharacter!.Id, regenerateLevel: true);
        // Later rounds skip this, since Hide below has cleared IsShown.
        if (loadingScreen.IsShown) yield return loadingScreen.Complete();
        yield return windows.Close();
        loadingScreen.Hide();
        ShowHero();

        // The camera gets there while nobody looks.
        yield return null;
        world.Drawing.MainCamera?.Object.GetInParents<CameraRig>()?.Cut();
        Begin();
        while (_isWon is null) yield return null;
        yield return _isWon == true ? Win() : Lose();
        yield return windows.Close();
        yield return _factory.ClearLevel();
        // Has to be the last step: the switch exits this state first, and that stops the routine
        // running here.
        StateMachine.Enter<BattleState>();
    }

    private void ShowHero()
    {
        cameras.PlayerCamera.SetFollowTarget(_factory.Player!);
        cameras.SetCamera(CameraType.Game);
    }

    private void Begin()
    {
        var hero = _factory.Player!;
        // Both handlers are attached before StartLevel, so an early outcome is not missed.
        hero.DeathHandler.OnDead += () => _isWon ??= false;
        _factory.Level!.OnComplete += () => _isWon ??= true;
        var themes = StateMachine.Configs.Get<MainThemesSettings>();
        music.Play(themes.GetBattleTheme(currentLevel.Current.BossLevel));
        music.SetVolume(themes.BattleVolume, themes.SwitchVolumeDuration);
        windows.Open(_factory.Level);
        _factory.StartLevel();
        brain.Current.SetConfiguration(_factory.BrainConfig);
        brain.Current.DeclareTargets(hero);
        brain.Current.SetPlay(true);
        world.Logger.Info($"Level {currentLevel.LevelNumber} begins: {currentLevel.Current.Scheme} in {currentLevel.Current.Scene}.");
    }

    private IEnumerator Win()
    {
        CompleteLevel();
        windows.CelebrateVictory();
        Celebrate();
        yield return Wait.Seconds(PauseAfterVictory);
    }

    private IEnumerator Lose()
    {
        yield return Wait.Seconds(PauseAfterDefeat);
        yield return windows.AskForRetry();
    }

    private void Celebrate()
    {
        var hero = _factory.Player!;
        hero.IsActive = false;
        hero.Movement.StopMove();
        hero.Animator.ToggleTrigger(AnimatorUtility.VictoryTrigger);
        cameras.LevelCompleteCamera.SetFollowTarget(hero);
        cameras.SetCamera(CameraType.LevelComplete);
        sounds.Play("level.won");
    }

    private void CompleteLevel()
    {
        brain.Current.SetPlay(false);
        // Needs the number of the level just won, so it comes before the service completes that
        // level and may move on.
        researcher.LevelComplete(currentLevel.LevelNumber);
        currentLevel.CompleteLevel();
        currentLevel.Reset();
    }
}
