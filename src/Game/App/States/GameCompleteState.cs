using Arena.Game.Cameras;
using Arena.Game.Combat.Messages;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Research;

namespace Arena.Game.App.States;

/// <summary>
/// The hero celebrates; then the level is completed in the campaign and saved. The rewards come when he has had his moment: a finisher may
/// go on long after it has won the battle.
/// </summary>
public sealed class GameCompleteState(
    GameStateMachine stateMachine, ICampaignStatsProvider campaignStats, INewEnemiesResearcher researcher,
    IComboMeterInfoProvider comboMeter, IWindowProvider windows, IGameSettingsConfiguration settings,
    ICampaignProgressProvider campaignProgress, Interstitials interstitials, ISkillService skills, IBotsBrainProvider brain,
    ICharacterService characters, ICameraManager cameras, IAnalytics analytics, ISoundsManager sounds, GameMusic music,
    GameSession session, World world)
    : AutomaticGameState(stateMachine, world), IPayloadState<IGameFactory>
{
    private const float CelebrationDuration = 2.8f;

    /// <summary>After he has turned to the player.</summary>
    private const float ShortestCheer = 1.3f;

    /// <summary>After the level was saved. No show takes as long, so this only counts if the hero is stuck in one.</summary>
    private const float LongestDelay = 4;

    private const string FanfareSound = "level.won";

    private IGameFactory _factory = null!;
    private bool _hasCheered;
    private bool _isSaved;

    public void Enter(IGameFactory gameFactory)
    {
        (_factory, _hasCheered, _isSaved) = (gameFactory, false, false);
        var hero = gameFactory.Player!;
        cameras.LevelCompleteCamera.SetFollowTarget(hero);
        cameras.LevelCompleteCamera.SetTargets([hero]);
        cameras.SetCamera(CameraType.LevelComplete);
        hero.Body.Transform.Object.StartRoutine(Celebrate(hero));
        sounds.Play(FanfareSound);

        skills.RemoveAllTemporary();
        brain.Current.SetPlay(false);
        characters.RemoveAllTemporary();
        windows.GetScreen<BattleScreenViewModel>().Hide.Execute(null);
        windows.GetPopup<InputPopupViewModel>(asSingle: true).Hide.Execute(null);
        comboMeter.OnLevelComplete();
        Run(CoroutineExtention.WaitAndStart(CelebrationDuration, ShowInterstitial));
    }

    private IEnumerator Celebrate(IUnit hero)
    {
        yield return hero.Celebrate(cameras.LevelCompleteCamera);
        yield return Wait.Seconds(ShortestCheer);
        _hasCheered = true;
    }

    private void ShowInterstitial()
    {
        if (interstitials.ComeBeforeLevelCompletion && interstitials.IsDueAt(campaignProgress.Get().LevelsCompleted))
            interstitials.Show(Interstitials.AfterLevel, CompleteLevel);
        else CompleteLevel();
    }

    private void CompleteLevel()
    {
        if (!IsActive || _isSaved) return;
        var levels = _factory.CurrentLevelService;
        var level = levels.LevelNumber;
        if (level != session.BattleLevel)
        {
            // The campaign has moved on meanwhile, and nobody has played the level that would be completed now.
            StateMachine.Enter<RequestNextLevelState, IGameFactory>(_factory);
            return;
        }

        if (level == settings.LoyalPassConversionLevel) World.Try("Reporting the loyal pass", () => analytics.LoyalPass(level));
        analytics.LevelPassed(level);
        music.PlayRewards();
        researcher.LevelComplete(level);
        levels.CompleteLevel();
        _isSaved = true;
        levels.Reset();
        campaignStats.IncrementLevelInSession();
        analytics.FpsTrack("CompleteLevel");
        Run(ShowRewards());
    }

    private IEnumerator ShowRewards()
    {
        for (var delay = 0f; !_hasCheered && delay < LongestDelay; delay += World.Clock.DeltaTime) yield return null;
        StateMachine.Enter<MetaAfterLevelState, IGameFactory>(_factory);
    }
}
