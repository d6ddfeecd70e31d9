using Arena.Common.Metagame.Services;
using Arena.Game.App.States;
using Arena.Game.Combat.Reactions;
using Arena.Game.Levels;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Waves;
using Arena.Game.Lobby;
using Arena.Game.Services;
using Arena.Game.Services.Ads;
using Arena.Game.UI.Binding;

namespace Arena.Content.Tests.Flow;

public class BattleFlowTests
{
    [Fact]
    public void A_revived_hero_fights_on_and_every_attempt_is_reported()
    {
        var flow = new FlowFixture(level: 2).Fight();
        flow.Step(1);
        flow.Lose().Model<RespawnViewModel>().WatchAdButton.Click.Execute();
        flow.Until(() => flow.State is GameLoopState).Step(0.2f);
        Assert.Equal((1, true), (flow.Hero.Health.Normalize, flow.Input.IsCursorLocked));
        flow.Win();

        var reports = flow.Events.Where(sent => sent.Name == "LevelPlay").Select(sent => sent.Parameters).ToList();
        Assert.Equal("Start 1, Fail 1, Complete 2", string.Join(", ", reports.Select(report => $"{report["Action"]} {report["Attempt"]}")));
        Assert.Equal([false, true, true], reports.Select(report => report.ContainsKey("Duration")));
        Assert.Equal([false, true, false], reports.Select(report => report.ContainsKey("Progress")));
        Assert.Equal(reports[1]["AverageFps"], reports[2]["AverageFps"]);
        Assert.Empty(flow.Log.Errors);
    }

    [Fact]
    public void Enemies_stop_cheering_when_the_hero_gets_up()
    {
        var flow = new FlowFixture(level: 2).Fight();
        flow.Step(3);
        flow.Hero.TakeHit(Hits.Light(Move.Jab, 100_000));
        var enemies = flow.Get<IActiveEnemyProvider>().ActiveEnemy;
        flow.Until(() => enemies.Any(IsCheering)).Hero.DeathHandler.Revive();
        flow.Step(0.1f);
        Assert.DoesNotContain(enemies, IsCheering);
    }

    /// <summary>Also from a cheer that ends in somebody's acid.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Enemies_walk_from_one_cheer_to_the_next(bool isPoisoned)
    {
        var flow = new FlowFixture(level: 2).Fight();
        var enemies = flow.Get<IActiveEnemyProvider>().ActiveEnemy;
        flow.Step(3);
        flow.Hero.TakeHit(Hits.Light(Move.Jab, 100_000));
        for (var frame = 0; frame < 6 * 60; frame++)
        {
            if (isPoisoned && frame % 16 == 0)
                foreach (var enemy in enemies.ToList()) enemy.Unit.TakeHit(Hits.Poison(0, Color.White));
            flow.Step(1 / 60f);
            Assert.DoesNotContain(enemies, enemy => IsCheering(enemy) && enemy.Unit.State.Attributes.Has(UnitAttributesUtility.Moving));
        }
    }

    [Fact]
    public void A_level_that_ends_while_the_hero_is_dead_is_won_when_he_gets_up()
    {
        var flow = new FlowFixture(level: 2).Fight().Lose();
        var (enemies, screen) = (flow.Get<IActiveEnemyProvider>().ActiveEnemy, flow.Model<BattleScreenViewModel>());
        for (var second = 0; second < 40; second++)
        {
            foreach (var enemy in enemies.ToList()) enemy.Unit.TakeHit(Hits.Light(Move.Jab, 100_000));
            flow.Step(1);
        }

        Assert.IsType<ContinueGameState>(flow.State);
        Assert.Empty(enemies);
        flow.Model<RespawnViewModel>().WatchAdButton.Click.Execute();
        flow.Until(() => flow.Level == 3);
        Assert.False(screen.IsShown);
    }

    [Fact]
    public void Every_further_wave_is_announced_and_the_winner_turns_to_the_player()
    {
        var flow = new FlowFixture(level: 2).Fight();
        var (enemies, announced) = (flow.Get<IActiveEnemyProvider>().ActiveEnemy, 0);
        flow.Model<NextWavePopupViewModel>().Show.AddListener(_ => announced++);
        flow.Until(() => flow.State is GameCompleteState, () =>
        {
            foreach (var enemy in enemies.Where(enemy => !enemy.Unit.IsDyingOrDead()).ToList())
                enemy.Unit.TakeHit(Hits.Light(Move.Jab, 100_000));
        });
        Assert.Equal(3, announced);

        flow.Until(() => flow.State is MetaAfterLevelState);
        var wayToPlayer = flow.World.Drawing.MainCamera!.Transform.Position - flow.Hero.Body.Position;
        Assert.InRange(Angles.Difference(Angles.BearingOf(flow.Hero.Body.Forward), Angles.BearingOf(wayToPlayer)), -60, 60);
    }

    /// <summary>
    /// The old arena would flash up in between, or when the offer that follows is closed. After level 17 nobody gets parts, so the page for
    /// them hides while it is still being shown.
    /// </summary>
    [Theory]
    [InlineData(10)]
    [InlineData(17)]
    public void The_last_page_stays_until_the_curtain_has_closed(int level)
    {
        var flow = new FlowFixture(level).Fight();
        flow.Win();
        var page = flow.WaitFor<LevelRewardsHyperCasualCasesViewModel>().Find<LevelRewardsHyperCasualCasesView>();
        var closed = 0;
        page.ViewModel!.Hide.AddListener(_ => closed++);
        page.CloseButton.Click();
        page.CloseButton.Click();
        Assert.Equal(1, closed);

        var offer = flow.WaitFor<StarterPackHyperCasualViewModel>().Model<StarterPackHyperCasualViewModel>();
        flow.Step(1);
        offer.Close.Execute();
        flow.Until(() => !page.Object.IsActive);
        Assert.True(flow.Find<FadePopupView>().Object.FindChild("cover")!.IsActive);
        Assert.Equal(level + 1, flow.SkipTo<GamePreparedState>().Level);
        Assert.Empty(flow.Log.Errors);
    }

    /// <summary>They fade as they go, and that would be seen over the lobby.</summary>
    [Fact]
    public void After_a_defeat_the_bars_go_while_the_curtain_is_closed()
    {
        var flow = new FlowFixture(level: 2).Fight().Lose();
        flow.Model<RespawnViewModel>().Retry.Execute();
        flow.Until(() => !flow.Model<BattleScreenViewModel>().IsShown);
        Assert.IsType<RequestNextLevelState>(flow.State);
        Assert.True(flow.Find<FadePopupView>().Object.FindChild("cover")!.IsActive);
    }

    [Fact]
    public void The_close_button_retries_and_escape_freezes_nothing_on_the_way()
    {
        var flow = new FlowFixture(level: 2).Fight().Lose();
        flow.Press(Key.Escape);
        flow.Find<RespawnView>().CloseButton.Click();
        Assert.IsType<RequestNextLevelState>(flow.State);
        flow.Press(Key.Escape);
        Assert.False(flow.World.Clock.IsPaused);

        Assert.Equal(2, flow.Fight().Level);
        flow.Press(Key.Escape);
        Assert.True(flow.World.Clock.IsPaused);
        Assert.Empty(flow.Log.Errors);
    }

    [Fact]
    public void Whoever_closes_the_game_when_a_hero_can_be_hired_is_asked_again_after_the_next_win()
    {
        var saved = new MemoryStore();
        var first = new FlowFixture(level: 5, preferences: saved).Fight();
        first.Win();
        first.WaitFor<LevelRewardsHyperCasualHeroUnlockViewModel>();

        var flow = new FlowFixture(preferences: saved).Fight();
        flow.Win();
        var hire = flow.WaitFor<LevelRewardsHyperCasualHeroUnlockViewModel>().Model<LevelRewardsHyperCasualHeroUnlockViewModel>();
        Assert.False(flow.Get<ICharacterService>().CanSelect(JesterHero.Id));
        hire.Hire.Execute();
        Assert.True(flow.Get<ICharacterService>().CanSelect(JesterHero.Id));

        // He can learn something with the cash that was there before him.
        flow.SkipTo<GamePreparedState>();
        Assert.True(flow.Get<IVisualNotificationsService>().GetAmount(VisualNotificationsList.SkillsOf(JesterHero.Id)).Value > 0);
    }

    [Fact]
    public void Time_stands_still_through_the_settings_and_runs_again_in_the_lobby()
    {
        var flow = new FlowFixture(level: 2).Fight();
        var pause = flow.Model<PauseViewModel>();
        flow.Press(Key.Escape);
        pause.OpenSettings.Execute();
        Assert.Equal((true, false), (flow.World.Clock.IsPaused, pause.IsShown));
        Assert.True(flow.World.Loop.WaitsForPlayer);

        flow.Press(Key.Escape);
        Assert.Equal((true, true), (flow.World.Clock.IsPaused, pause.IsShown));
        pause.BackToLobby.Execute();
        var left = flow.World.Clock.UnscaledTime;
        flow.WaitFor<MainScreenViewModel>();

        // The fade, then a frame each for hiding, destroying and making every enemy.
        var waves = flow.Get<ICurrentLevelService>().Current.Scheme.Phases.OfType<WavesPhaseConfig>().SelectMany(phase => phase.Waves);
        var waits = 0.35 + waves.Sum(wave => wave.Units.Count) * 3 / 60.0;
        Assert.InRange(flow.World.Clock.UnscaledTime - left, waits, waits + 0.25);
        Assert.Equal((false, false, 2), (flow.World.Clock.IsPaused, flow.Input.IsCursorLocked, flow.Level));
        Assert.False(flow.Model<InputPopupViewModel>().IsShown || flow.World.Loop.WaitsForPlayer);
        Assert.Empty(flow.Log.Errors);
    }

    [Fact]
    public void A_second_retry_asks_for_no_second_interstitial_and_a_late_callback_does_nothing()
    {
        var ads = new ScriptedAds();
        var flow = new FlowFixture(level: 5, game => game.Container.Instance<IAdsService>(ads)).Fight().Lose();
        flow.Model<RespawnViewModel>().Retry.Execute();
        flow.Model<RespawnViewModel>().Retry.Execute();
        var close = Assert.Single(ads.Shown);
        close();
        var battle = flow.Fight().State;
        close();
        Assert.Same(battle, flow.State);
    }

    [Theory]
    [InlineData(false, 4, null)]
    [InlineData(false, 5, typeof(MetaAfterLevelState))]
    [InlineData(true, 5, null)]
    [InlineData(true, 7, typeof(GameCompleteState))]
    public void One_interstitial_comes_before_or_after_the_rewards(bool isBefore, int level, Type? waitingState)
    {
        var ads = new ScriptedAds();
        var flow = new FlowFixture(level, game =>
        {
            game.Container.Instance<IAdsService>(ads);
            game.Set.Settings.GameConfig.GameSettings.ShowInterstitialsBeforeLevelCompletion = isBefore;
            game.Set.Settings.GameConfig.RateUs.Levels = [];
        });
        flow.Fight().Win();
        if (waitingState is not null)
        {
            flow.Until(() => ads.Shown.Count > 0, new WindowSkipper(flow.Game).Act).Step(1);
            Assert.IsType(waitingState, flow.State);
            ads.Shown[0]();
        }

        Assert.Equal(level + 1, flow.SkipTo<GamePreparedState>().Level);
        Assert.Equal(waitingState is null ? 0 : 1, ads.Shown.Count);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void An_interstitial_gives_way_to_a_review_and_one_that_is_not_ready_is_loaded(bool isReviewDue, int loads)
    {
        var ads = new ScriptedAds { IsReady = false };
        var flow = new FlowFixture(level: 5, game =>
        {
            game.Container.Instance<IAdsService>(ads);
            game.Set.Settings.GameConfig.RateUs.Levels = isReviewDue ? [6] : [];
        });
        flow.Fight().Win();
        flow.SkipTo<GamePreparedState>();
        Assert.Equal(loads, ads.Loads);
    }

    [Theory]
    [InlineData(1, MetaGameType.None, "")]
    [InlineData(1, MetaGameType.Chests, "")]
    [InlineData(1, MetaGameType.Skills, "Roulette")]
    [InlineData(2, MetaGameType.Cases, "HeroUnlock Cases")]
    [InlineData(3, MetaGameType.Cash, "HeroUnlock StarterPack")]
    [InlineData(7, MetaGameType.None, "PromoCharacterOffer StarterPack")]
    public void A_win_leads_through_its_windows_into_a_lobby_that_shows_all_the_cash(int level, MetaGameType type, string expected)
    {
        var flow = new FlowFixture(
            level, game => game.Set.Settings.GameConfig.Campaign.MetaGameTypeSet = [new() { MetaGameType = type }]);
        var shown = new List<string>();
        Note<PromoCharacterOfferViewModel>("PromoCharacterOffer");
        Note<LevelRewardsHyperCasualHeroUnlockViewModel>("HeroUnlock");
        Note<LevelRewardsHyperCasualCasesViewModel>("Cases");
        Note<LevelRewardsHyperCasualRouletteViewModel>("Roulette");
        Note<StarterPackHyperCasualViewModel>("StarterPack");
        (level == 1 ? flow.SkipTo<GameLoopState>() : flow.Fight()).Win();
        flow.SkipTo<GamePreparedState>();

        Assert.Equal(expected, string.Join(' ', shown));
        Assert.Equal(flow.Get<IInventoryService>().GetCash().Amount, flow.Get<IInventoryDecorator>().Cash.Value);
        Assert.Equal(type == MetaGameType.Chests ? 1 : 0, flow.Log.Errors.Count());

        void Note<T>(string name) where T : WindowViewModelBase => flow.Model<T>().Show.AddListener(_ => shown.Add(name));
    }

    /// <summary>A finisher may go on for seconds after it has won the battle.</summary>
    [Fact]
    public void A_win_is_saved_in_time_though_the_hero_cheers_late()
    {
        var flow = new FlowFixture(level: 2).Fight();
        flow.Hero.CombatManager.StartReactions(new StunnReactionData(3, Hits.Play(Move.Stun)));
        flow.Win();
        flow.Step(2.9f);
        Assert.Equal((3, typeof(GameCompleteState)), (flow.Level, flow.State?.GetType()));
        flow.Step(1.6f);
        Assert.IsType<GameCompleteState>(flow.State);
        flow.Step(0.3f);
        Assert.IsType<MetaAfterLevelState>(flow.State);
    }

    private static bool IsCheering(EnemyController enemy) =>
        enemy.Unit.Animator.SkinTransform.Object.Require<Animator>().Move?.Name == Move.Victory;
}
