using Arena.Game.Cameras;
using Arena.Game.Foundation.Signals;
using Arena.Game.Levels.Loop;
using Arena.Game.UI;
using Arena.Game.Units.Signals;

namespace Arena.Game.App.States;

/// <summary>The battle, until it is won, lost or left. A revived hero enters it again.</summary>
public sealed class GameLoopState(
    GameStateMachine stateMachine, IPopupProvider popups, IUINavigator navigator, ICameraManager cameras,
    IPerformanceTrackingMonitor performance, ISignalObservable signals, IAnalytics analytics, GameCursor cursor, GameSession session,
    World world) : AbstractGameState(stateMachine), IPayloadState<IGameFactory>
{
    private const float TargetFramingDuration = 0.3f;

    private IGameFactory _factory = null!;
    private IUnit _player = null!;
    private ILevelLoop _level = null!;
    private BattleScreenViewModel _screen = null!;
    private PauseViewModel _pause = null!;

    public enum LevelPlayAction
    {
        Complete = 0,
        Start = 1,
        Fail = 2,
    }

    public void Enter(IGameFactory gameFactory)
    {
        (_factory, _player, _level) = (gameFactory, gameFactory.Player!, gameFactory.Level!);
        if (session.Attempt++ == 0)
        {
            performance.StartTracking();
            SendLevelEvent(LevelPlayAction.Start, null);
        }

        cameras.PlayerCamera.SetFollowTarget(_player);
        cameras.PlayerCamera.SetTargets([_player]);
        cameras.SetCamera(CameraType.Game);

        _screen = navigator.Show<BattleScreenViewModel>();
        _screen.CanPause = true;
        _level.Progress.Subscribe(progress => _screen.LevelProgress.Value = progress).AddTo(WhileActive);
        new NextWaveBanner(_level, popups, world).AddTo(WhileActive);

        _player.Events.Subscribe<UnitDeathSignal>(PlayerDead);
        _player.Events.Subscribe<SkillStartSignal>(SkillStarted);
        _level.OnComplete += LevelComplete;
        signals.Subscribe<SetCampaignLevelCheatSignal>(LoadLobby);
        signals.Subscribe<CompleteCampaignLevelCheatSignal>(LevelComplete);
        _pause = popups.Get<PauseViewModel>(asSingle: true);
        _pause.BackToLobby.AddListener(LoadLobby);
        _pause.Hide.Execute(null);
        cursor.BeginBattle();
        world.Loop.WaitsForPlayer = true;
    }

    public override void Exit()
    {
        base.Exit();
        _player.Events.Unsubscribe<UnitDeathSignal>(PlayerDead);
        _player.Events.Unsubscribe<SkillStartSignal>(SkillStarted);
        _level.OnComplete -= LevelComplete;
        signals.Unsubscribe<SetCampaignLevelCheatSignal>(LoadLobby);
        signals.Unsubscribe<CompleteCampaignLevelCheatSignal>(LevelComplete);
        _pause.BackToLobby.RemoveListener(LoadLobby);
        _pause.Hide.Execute(null);
        _screen.CanPause = false;
        world.Clock.IsPaused = false;
        world.Loop.WaitsForPlayer = false;
        cursor.EndBattle();
    }

    private void SkillStarted(SkillStartSignal signal)
    {
        if (signal.Skill.Target is not { HasTarget: true } target) return;
        var direction = (target.TargetPosition - _player.Body.Position).Flat().NormalizedOrZero();
        cameras.PlayerCamera.MoveTargetToFrame(target.TargetPosition, direction, TargetFramingDuration);
    }

    private void LevelComplete()
    {
        // The pause may have opened in this very frame. The reward screens must be shown from the battle screen.
        navigator.Show(_screen, null);
        SendLevelEvent(LevelPlayAction.Complete, performance.StopTracking());
        session.Attempt = 0;
        StateMachine.Enter<GameCompleteState, IGameFactory>(_factory);
    }

    private void PlayerDead()
    {
        SendLevelEvent(LevelPlayAction.Fail, performance.StopTracking());
        StateMachine.Enter<ContinueGameState, IGameFactory>(_factory);
    }

    private void LoadLobby() => StateMachine.Enter<RequestNextLevelState, IGameFactory>(_factory);

    private void SendLevelEvent(LevelPlayAction action, PerformanceTrackingData? frames)
    {
        var parameters = new Dictionary<string, object?>();
        if (action != LevelPlayAction.Start) parameters["Duration"] = (int)((world.Clock.RealTime - _level.LevelStartTime) * 1000);
        if (action == LevelPlayAction.Fail) parameters["Progress"] = Math.Clamp(_level.Progress.Value, 0, 1);
        parameters["Attempt"] = session.Attempt;
        parameters["LevelScheme"] = _factory.CurrentLevelService.Current.Scheme.AssetName;
        if (frames is { } tracked)
        {
            parameters["AverageFps"] = tracked.AverageFps;
            parameters["SlowFrameRatio"] = Math.Round(tracked.SlowFrameRatio, 3);
        }

        analytics.LevelPlay(action.ToString(), parameters);
    }
}
