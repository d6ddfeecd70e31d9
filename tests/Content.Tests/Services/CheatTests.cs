using Arena.Common.Metagame.Services;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels;
using Arena.Game.Lobby;
using Arena.Game.Services;
using Arena.Game.Services.Cheats;
using Arena.Game.Services.Local;

namespace Arena.Content.Tests.Services;

public class CheatTests
{
    private readonly MemoryLogger _log = new();
    private readonly MemoryStore _preferences = new();
    private readonly ScriptedInput _input = new();
    private ArenaGame _game = null!;

    private CheatOptions Cheats => Get<CheatOptions>();
    private int Level => Get<IGameStateStorage>().Get().CampaignProgress.CurrentLevel;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void F1_opens_the_panel_for_testers_only_and_frees_the_cursor(bool isDebug)
    {
        StartBattle(isDebug);
        Tap(Key.F1);
        Assert.Equal((isDebug, !isDebug), (Get<DebugPanel>().IsVisible, _input.IsCursorLocked));

        Tap(Key.F1);

        Assert.Equal((false, true), (Get<DebugPanel>().IsVisible, _input.IsCursorLocked));
        Assert.Equal(isDebug, Get<IDataFolder>().Read(EventLog.FileName)!.Contains("DebugPanelVisibilityChanged"));
        Assert.Empty(_log.Errors);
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
            Assert.IsNotType<GamePreparedState>(Get<GameStateMachine>().ActiveState);
            RunUntil<GamePreparedState>();
            Assert.Equal(expected, Level);
            Get<ICurrentLevelProvider>().Reset();
            Assert.Equal(Get<ICurrentLevelProvider>().Level.Scene.Scene, _game.World.Scenes.ActiveScene);
        }

        Cheats.CompleteCampaignLevel();
        RunUntil<MetaAfterLevelState>();
        Assert.Equal(6, Level);
        Assert.Empty(_log.Errors);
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
        Assert.Equal((false, false, true), (Cheats.IsInterstitialEnabled, Cheats.IsErrorNotificationEnabled, Get<IDebugPanel>().IsTriggerEnabled));
        Assert.Equal(["IsInterstitialEnabled", "IsErrorNotificationEnabled", "IsErrorNotificationEnabled"], changed);

        Cheats.ResetGame();
        Cheats.AddCash();

        Assert.True(_game.World.Loop.HasQuit);
        _game = new(ArenaGame.CreateWorld(seed: 1, _log), _preferences, new(typeof(CheatTests).Assembly));
        Assert.False(Get<IGameStateStorage>().IsStateExists());
    }

    private T Get<T>() where T : class => _game.Container.Resolve<T>();

    private void StartBattle(bool isDebug = true)
    {
        _game = new(ArenaGame.CreateWorld(seed: 1, _log), _preferences, new(typeof(CheatTests).Assembly));
        _game.World.Input.Device = _input;
        _game.Container.Instance(new DebugOptions(isDebug));
        _game.StartInBattle();
        RunUntil<GameLoopState>();
    }

    private void RunUntil<TState>()
    {
        for (var frame = 0; frame < 1200 && Get<GameStateMachine>().ActiveState is not TState; frame++) _game.World.Loop.StepFrames(1);
        Assert.IsType<TState>(Get<GameStateMachine>().ActiveState);
    }

    private void Tap(Key key)
    {
        _input.Hold(key);
        _game.World.Loop.StepFrames(2);
        _input.Release(key);
        _game.World.Loop.StepFrames(2);
    }
}
