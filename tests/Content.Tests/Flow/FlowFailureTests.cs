using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Services;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels.Spawning;
using Arena.Game.Services;
using Arena.Game.Services.Ads;
using Arena.Game.Services.Notifications;
using Arena.Game.Services.Reporting;
using Arena.Game.Services.Review;
using Arena.Game.Services.Store;
using Arena.Game.UI.Binding;

namespace Arena.Content.Tests.Flow;

public class FlowFailureTests
{
    private const string Reason = "out of order";

    [Fact]
    public void Outside_services_that_throw_stop_neither_the_start_nor_a_win_nor_the_next_level()
    {
        var broken = new BrokenServices();
        var flow = new FlowFixture(level: 2, game =>
        {
            FlowFixture.Patch(game, """{ "GameSettings": { "LoyalPassConversionLevel": 2 }, "RateUs": { "Levels": [3] } }""");
            game.Container.Instance<IReviewFlow>(broken);
            game.Container.Instance<IStore>(broken);
            game.Container.Instance<INotificationProvider>(broken);
            game.Container.Instance<IAttributionService>(broken);
        });

        flow.Fight().Win();
        flow.SkipTo<GamePreparedState>();

        Assert.Equal((3, false), (flow.Level, flow.World.Loop.HasQuit));
        Assert.Contains(flow.Events, sent => sent.Name == "AdLoaded");
        Assert.All(flow.Log.Errors, error => Assert.Contains(Reason, error));
    }

    [Fact]
    public void A_preparation_that_throws_at_once_does_not_stop_the_start()
    {
        var log = new MemoryLogger();
        var game = new ArenaGame(ArenaGame.CreateWorld(1, log), new MemoryStore(), new(typeof(FlowFailureTests).Assembly));
        game.StartInBattle(_ => throw new IOException(Reason));
        game.World.Loop.StepFrames(4 * 60);

        Assert.IsType<GameLoopState>(game.Container.Resolve<GameStateMachine>().ActiveState);
        Assert.Contains(Reason, Assert.Single(log.Errors));
    }

    [Fact]
    public void A_game_that_cannot_be_created_ends_the_program()
    {
        var flow = new FlowFixture(setUp: game => game.Set.Settings.GameConfig.StartGameContentPackId = new("Misspelt"));

        flow.Until(() => flow.World.Loop.HasQuit);

        Assert.True(flow.World.Loop.IsAborted);
        Assert.Contains(flow.Log.Errors, error => error.Contains("Misspelt"));
    }

    [Fact]
    public void A_window_after_the_level_that_fails_costs_only_itself()
    {
        var flow = new FlowFixture(level: 5).Fight();
        WindowViewModelBase[] windows =
        [
            flow.Model<LevelRewardsHyperCasualHeroUnlockViewModel>(), flow.Model<LevelRewardsHyperCasualRouletteViewModel>(),
            flow.Model<LevelRewardsHyperCasualCasesViewModel>(), flow.Model<StarterPackHyperCasualViewModel>(),
        ];
        foreach (var window in windows) window.TryShow.AddListener(_ => throw new IOException(Reason));

        flow.Win();
        flow.Until(() => flow.State is GamePreparedState);

        Assert.All(windows, window => Assert.False(window.IsShown));
        Assert.Equal((6, 3), (flow.Level, flow.Log.Errors.Count(error => error.Contains(Reason))));
    }

    [Fact]
    public void A_hero_who_cannot_be_spawned_ends_the_program()
    {
        var flow = new FlowFixture(level: 2);
        flow.Until(() => flow.State is LoginGameState).World.Objects.Find<PlayerSpawnPoint>()!.Object.Destroy();

        flow.SkipTo<BuildGameState>().Until(() => flow.World.Loop.HasQuit);

        Assert.True(flow.World.Loop.IsAborted);
        Assert.Contains(nameof(PlayerSpawnPoint), Assert.Single(flow.Log.Errors));
    }

    [Fact]
    public void A_hero_who_cannot_take_the_others_place_in_the_lobby_ends_the_program()
    {
        var flow = new FlowFixture(level: 2).SkipTo<GamePreparedState>();
        flow.Get<ICheatService>().ApplyContent(new CharacterContent(JesterHero.Id, level: 1));
        flow.World.Objects.Find<PlayerSpawnPoint>()!.Object.Destroy();

        flow.Get<ICharactersProvider>().TrySelectCharacter(JesterHero.Id);

        flow.Until(() => flow.World.Loop.IsAborted);
        Assert.Contains(nameof(PlayerSpawnPoint), Assert.Single(flow.Log.Errors));
    }

    [Fact]
    public void Neither_a_broken_trial_nor_a_broken_revival_nor_a_broken_advertisement_keeps_the_player_from_the_next_fight()
    {
        var promotions = new BreakingPromotions();
        var flow = new FlowFixture(level: 7, game =>
        {
            game.Container.Instance<IAdsService>(new ScriptedAds { IsBroken = true });
            game.Container.Instance<IPromoCharactersConfiguration>(promotions);
        });
        flow.SkipTo<GamePreparedState>();
        promotions.IsBroken = true;
        flow.Model<MainScreenViewModel>().PlayCampaign.Execute();
        flow.Until(() => flow.State is GameLoopState);
        promotions.IsBroken = false;

        flow.Lose().Model<RespawnViewModel>().Retry.Execute();
        flow.SkipTo<GamePreparedState>().Model<MainScreenViewModel>().PlayCampaign.Execute();
        flow.Until(() => flow.State is GameLoopState);

        flow.Model<RespawnViewModel>().TryShow.AddListener(_ => throw new IOException(Reason));
        flow.Hero.TakeHit(Hits.Light(Move.Jab, 100_000));
        flow.Until(() => flow.State is GamePreparedState);
        Assert.False(flow.Model<RespawnViewModel>().IsShown);
    }

    private sealed class BreakingPromotions : IPromoCharactersConfiguration
    {
        public bool IsBroken { get; set; }

        public bool HasOffer(int campaignLevel) => IsBroken ? throw new IOException(Reason) : false;
        public OfferId GetOfferId(int campaignLevel) => throw new NotSupportedException();
        public bool IsOfferCharacterHidden(int campaignLevel) => throw new NotSupportedException();
    }

    private sealed class BrokenServices : IStore, INotificationProvider, IAttributionService, IReviewFlow
    {
        public void Initialize(IStoreListener listener, IReadOnlyList<ProductDefinition> catalogue) => Fail();
        public void Init() => Fail();
        public void RequestFlow(Action<ReviewInfo?> completed) => Fail();
        public void Launch(ReviewInfo info) => Fail();
        public void CancelAll() => Fail();
        public void Schedule(DateTime date, string content, string title, string key) => Fail();
        public void Start(AttributionConfig config) => Fail();
        public void AddSessionCallbackParameter(string name, string value) => Fail();
        public void TrackEvent(AttributionEventData attributionEvent) => Fail();
        public void TrackSubscription(StoreSubscription subscription) => Fail();
        public void TrackAdRevenue(AdRevenue revenue) => Fail();

        private static void Fail() => throw new IOException(Reason);
    }
}
