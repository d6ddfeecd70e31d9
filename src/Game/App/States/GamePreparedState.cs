using Arena.Game.AfterLevel;
using Arena.Game.Cameras;
using Arena.Game.Foundation.Signals;
using Arena.Game.Levels;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Research;
using Arena.Game.Lobby;
using Arena.Game.Progress.Roster;

namespace Arena.Game.App.States;

/// <summary>The lobby: the hero waits in the arena until the player presses play.</summary>
public sealed class GamePreparedState(
    GameStateMachine stateMachine, IRateUsService rateUs, IAvailableUnits availableUnits, IUnitFactory unitFactory,
    ICharactersProvider characters, ICurrentLevelService currentLevel, IUINavigator navigator, IPopupProvider popups,
    TrialSkills trialSkills, IPromoCharactersService promoCharacters, IGameFeaturesConfiguration features, IBotsBrainProvider brain,
    ICameraManager cameras, ISignalObservable signals, IInventoryDecorator shownInventory, AvailableCharacterUpgradesCalculator badges,
    IAnalytics analytics, GameMusic music, GameSession session, StartOptions options, World world)
    : AbstractGameState(stateMachine), IPayloadState<IGameFactory>
{
    private readonly CoroutineContainer _start = new(world);
    private IGameFactory _factory = null!;
    private MainScreenViewModel _mainScreen = null!;
    private CharacterId _requestedHero = null!;
    private IUnit? _posingHero;
    private IDisposable? _trialOffer;

    public void Enter(IGameFactory gameFactory)
    {
        _start.OnFail += EndProgram;
        var isFirstLoad = session.IsFirstLoad;
        session.IsFirstLoad = false;
        if (isFirstLoad) analytics.GameLoaded();
        (_factory, _requestedHero) = (gameFactory, (CharacterId)gameFactory.Player!.Stats.Preset.Id);
        signals.Subscribe<SetCampaignLevelCheatSignal>(StartWhenPlayerIsReady);
        signals.Subscribe<CompleteCampaignLevelCheatSignal>(StartWhenPlayerIsReady);
        characters.CharacterSelected += CharacterSelected;
        analytics.Funnel(InternalStats.LobbyLoaded);
        world.Try("Asking for a review", rateUs.TryShowRateUs);

        // Cash that was granted without a flight, such as the level's own reward, shows from here on.
        shownInventory.Reset();
        badges.Recalculate();
        _mainScreen = navigator.Show<MainScreenViewModel>();
        _mainScreen.PlayCampaign.AddListener(TryStartGame);
        cameras.SetCamera(CameraType.Lobby);

        if (isFirstLoad && IsFastStart()) StartAtOnce();
        else PoseHero();
    }

    public override void Exit()
    {
        _start.Stop();
        _trialOffer?.Dispose();
        signals.Unsubscribe<SetCampaignLevelCheatSignal>(StartWhenPlayerIsReady);
        signals.Unsubscribe<CompleteCampaignLevelCheatSignal>(StartWhenPlayerIsReady);
        characters.CharacterSelected -= CharacterSelected;
        _mainScreen.PlayCampaign.RemoveListener(TryStartGame);
    }

    /// <summary>The login does not wait for the premium daily reward, and no battle may begin beneath it.</summary>
    private bool IsFastStart() => options.StartsInBattle
        || features.IsFastStartEnabled && currentLevel.LevelNumber <= 1
        && !popups.Get<PremiumSubscriptionDailyRewardViewModel>(asSingle: true).IsShown;

    private void StartAtOnce()
    {
        popups.Get<LevelPackProgressPopupViewModel>(asSingle: true).InstantHide.Value = true;
        StartLevel();
    }

    private void PoseHero()
    {
        // Of overlapping requests several may end with the same hero.
        if (_factory.Player is not { } hero || hero == _posingHero) return;
        _posingHero = hero;
        hero.PoseForLobby();
    }

    private void CharacterSelected(ICharacterProgressInfo character)
    {
        // Not compared with the player: there is none while he is being rebuilt.
        if (character.Id == _requestedHero) return;
        _requestedHero = character.Id;
        var exchange = new CoroutineContainer(world);
        exchange.OnFail += EndProgram;
        exchange.Start(RebuildPlayer());
    }

    private IEnumerator RebuildPlayer()
    {
        yield return _factory.SetPlayer(_requestedHero, regenerateLevel: availableUnits.HasNew);
        if (IsActive) PoseHero();
    }

    private void TryStartGame()
    {
        if (_trialOffer is null && !world.Try("Offering a trial", OfferTrialOrStart)) StartWhenPlayerIsReady();
    }

    private void OfferTrialOrStart()
    {
        if (promoCharacters.CanTryOffer()) OfferTrial<TryPromoCharacterViewModel>();
        else if (trialSkills.FindFirst(currentLevel.LevelNumber) is not null) OfferTrial<TrySkillViewModel>();
        else StartWhenPlayerIsReady();
    }

    private void OfferTrial<T>() where T : class, IPopupViewModelBase =>
        _trialOffer = popups.Get<T>(asSingle: true).ShowThen(StartWhenPlayerIsReady);

    private void StartWhenPlayerIsReady()
    {
        if (IsActive) _start.Start(WaitForPlayer());
    }

    private IEnumerator WaitForPlayer()
    {
        while (!_factory.IsPlayerReady) yield return null;
        StartLevel();
    }

    /// <summary>"FIGHT!" would do nothing for ever.</summary>
    private void EndProgram()
    {
        if (IsActive) world.Loop.Abort();
    }

    private void StartLevel()
    {
        // Only the way from the main screen brings the battle's popups, and a cheat may come on any screen.
        navigator.Show(_mainScreen, null);

        // Skills that were bought or lent in the lobby take effect now.
        var hero = _factory.Player!;
        unitFactory.InitUnitSkillsManagers(hero.Stats.Preset, hero);
        hero.Initialize(hero.Stats.Preset);
        if (hero == _posingHero) hero.Body.Transform.Object.StartRoutine(hero.LeaveLobbyPose());

        analytics.Funnel(InternalStats.Play);
        session.BattleLevel = currentLevel.LevelNumber;
        _factory.StartLevel();
        brain.Current.SetConfiguration(_factory.BrainConfig);
        brain.Current.DeclareTargets(hero);
        brain.Current.SetPlay(true);
        music.PlayBattle(currentLevel.Current.BossLevel);
        analytics.FpsTrack("StartLevel");
        world.Logger.Info($"Level {currentLevel.LevelNumber} begins: {currentLevel.Current.Scheme} in {currentLevel.Current.Scene}.");
        options.Preloader?.BeginBattle();
        StateMachine.Enter<GameLoopState, IGameFactory>(_factory);
    }
}
