using Arena.Common.Metagame.Services;
using Arena.Content.Tests.Flow;
using Arena.Game.App.States;
using Arena.Game.Levels;
using Arena.Game.Levels.Schemes;
using Arena.Game.Lobby;
using Arena.Game.Services;
using Arena.Game.Services.Cheats;

namespace Arena.Content.Tests.Services;

public class CheatTests
{
    private readonly MemoryStore _preferences = new();
    private FlowFixture _flow = null!;

    private CheatOptions Cheats => Get<CheatOptions>();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void F1_opens_the_panel_for_testers_only_and_frees_the_cursor(bool isDebug)
    {
        StartBattle(isDebug);
        _flow.Press(Key.F1);
        Assert.Equal((isDebug, !isDebug), (Get<DebugPanel>().IsVisible, _flow.Input.IsCursorLocked));

        _flow.Press(Key.F1);

        Assert.Equal((false, true), (Get<DebugPanel>().IsVisible, _flow.Input.IsCursorLocked));
        Assert.Equal(isDebug, _flow.Events.Exists(sent => sent.Name == "DebugPanelVisibilityChanged"));
        Assert.Empty(_flow.Log.Errors);
    }

    [Fact]
    public void Levels_are_skipped_and_won_from_the_battle_and_from_the_lobby()
    {
        StartBattle();
        Cheats.CampaignLevel = 0;
        Assert.Throws<ArgumentException>(Cheats.SetCampaignLevel);

        foreach (var (target, expected) in new[] { (3, 3), (5, 5), (2, 5) })
        {
            Cheats.CampaignLevel = target;
            Cheats.SetCampaignLevel();
            Assert.IsNotType<GamePreparedState>(_flow.State);
            _flow.SkipTo<GamePreparedState>();
            Assert.Equal(expected, _flow.Level);
            Get<ICurrentLevelProvider>().Reset();
            Assert.Equal(Get<ICurrentLevelProvider>().Level.Scene.Scene, _flow.World.Scenes.ActiveScene);
        }

        Cheats.CompleteCampaignLevel();
        _flow.SkipTo<MetaAfterLevelState>();
        Assert.Equal(6, _flow.Level);
        Assert.Empty(_flow.Log.Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_jump_from_a_defeat_or_from_the_rewards_leads_into_the_new_levels_arena(bool isWon)
    {
        StartBattle();
        if (isWon)
        {
            _flow.Win();
            _flow.Until(() => _flow.State is MetaAfterLevelState);
        }
        else _flow.Lose();

        // The arena of the next level is prepared already.
        _ = _flow.Game.NextPlace;
        Cheats.CampaignLevel = 5;
        Cheats.SetCampaignLevel();
        if (!isWon) _flow.Model<RespawnViewModel>().Retry.Execute();
        _flow.SkipTo<GamePreparedState>();

        Assert.Equal((5, PlaceOf(level: 5)), (_flow.Level, _flow.World.Scenes.ActiveScene));
    }

    /// <summary>Whether the hero gets up after the jump and wins, or has just won.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_battle_that_was_jumped_out_of_does_not_win_the_new_level(bool isWon)
    {
        StartBattle();
        if (isWon) _flow.Win();
        else _flow.Lose();
        Cheats.CampaignLevel = 5;
        Cheats.SetCampaignLevel();
        if (!isWon)
        {
            _flow.Model<RespawnViewModel>().WatchAdButton.Click.Execute();
            _flow.Until(() => _flow.State is GameLoopState).Win();
        }

        _flow.SkipTo<GamePreparedState>();
        Assert.Equal((5, PlaceOf(level: 5)), (_flow.Level, _flow.World.Scenes.ActiveScene));

        _flow.Fight().Win();
        _flow.SkipTo<MetaAfterLevelState>();
        Assert.Equal(6, _flow.Level);
        Assert.Empty(_flow.Log.Errors);
    }

    [Fact]
    public void The_other_cheats_change_the_save_and_nothing_is_saved_after_a_reset()
    {
        StartBattle();
        var (cash, changed) = (Get<IInventoryService>().GetCash().Amount, new List<string?>());
        Cheats.PropertyChanged += (_, change) => changed.Add(change.PropertyName);
        Cheats.CashValue = 500;
        Cheats.AddCash();
        Cheats.UnlockAllCharacters();
        Cheats.DisableInterstitial();
        Cheats.EnableErrorNotification();
        Cheats.DisableErrorNotification();

        Assert.Equal(cash + 500, Get<IInventoryDecorator>().Cash.Value);
        Assert.All(Get<ICharactersProvider>().AllCharacters, hero => Assert.True(hero.IsObtained));
        Assert.Equal((false, false, true),
            (Cheats.IsInterstitialEnabled, Cheats.IsErrorNotificationEnabled, Get<IDebugPanel>().IsTriggerEnabled));
        Assert.Equal(["IsInterstitialEnabled", "IsErrorNotificationEnabled", "IsErrorNotificationEnabled"], changed);

        Cheats.EnableInterstitial();
        Assert.True(Cheats.IsInterstitialEnabled);

        Cheats.ResetGame();
        Cheats.AddCash();

        Assert.True(_flow.World.Loop.HasQuit);
        Assert.False(new FlowFixture(preferences: _preferences).Get<IGameStateStorage>().IsStateExists());
    }

    private string PlaceOf(int level) => new LevelsStructureProvider(_flow.Game.Set.Settings.LevelsGenerator).Get(level).Scene.Scene;

    private T Get<T>() where T : class => _flow.Get<T>();

    private void StartBattle(bool isDebug = true)
    {
        _flow = new(setUp: game => game.Container.Instance(new DebugOptions(isDebug)), preferences: _preferences);
        _flow.SkipTo<GameLoopState>();
    }
}
