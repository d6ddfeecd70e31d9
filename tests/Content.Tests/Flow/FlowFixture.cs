using Arena.Common.Metagame.Services;
using Arena.Game.App;
using Arena.Game.App.States;
using Arena.Game.Levels;
using Arena.Game.Services.Local;
using Arena.Game.Services.Reporting;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Content.Tests.Flow;

/// <summary>The whole game from its boot on, driven through the commands of its windows.</summary>
internal sealed class FlowFixture : ICloudAnalyticService
{
    private readonly WindowSkipper _skipper;

    /// <param name="level">A new game is moved on to it.</param>
    /// <param name="setUp">May replace bindings and change the configuration before the start.</param>
    public FlowFixture(int level = 1, Action<ArenaGame>? setUp = null, IPreferenceStore? preferences = null, TimeProvider? time = null)
    {
        var world = ArenaGame.CreateWorld(seed: 1, Log, time);
        world.Input.Device = Input;
        Game = new(world, preferences ?? new MemoryStore(), new GameSet(typeof(FlowFixture).Assembly));
        Game.Container.Instance<ICloudAnalyticService>(this);
        setUp?.Invoke(Game);
        _skipper = new(Game) { PressesPlay = false, Retries = false };
        Game.Start(new()
        {
            Prepare = () =>
            {
                Game.SkipTo(level);
                return Task.CompletedTask;
            },
        });
    }

    public ArenaGame Game { get; }
    public World World => Game.World;
    public MemoryLogger Log { get; } = new();
    public ScriptedInput Input { get; } = new();
    public List<(string Name, Dictionary<string, object?> Parameters)> Events { get; } = [];
    public IExitableState? State => Get<GameStateMachine>().ActiveState;
    public IUnit Hero => Get<IUnitFactory>().Player!;
    public int Level => Get<ICurrentLevelService>().LevelNumber;

    bool ICloudAnalyticService.IsInitialized => true;

    /// <summary>Changes the configuration as a publisher does, from outside.</summary>
    public static void Patch(ArenaGame game, string patch)
    {
        var folder = new MemoryFolder();
        folder.Write(LocalRemoteConfig.FileName, $$"""{ "config_transform_GameConfig": {{patch}} }""");
        game.Container.Instance<IDataFolder>(folder);
    }

    public T Get<T>() where T : class => Game.Container.Resolve<T>();

    public T Model<T>() where T : WindowViewModelBase => Get<IWindowModelsFactory>().Build<T>(asSingle: true);

    /// <summary>A window that has been shown.</summary>
    public T Find<T>() where T : Component => World.Interface.Canvases[0].Object.GetInChildren<T>(includeInactive: true)!;

    public void Step(float seconds) => World.Loop.StepFrames((int)MathF.Ceiling(seconds * 60));

    /// <summary>Closes every offer and reward screen on the way.</summary>
    public FlowFixture SkipTo<TState>() => Until(() => State is TState, _skipper.Act);

    public FlowFixture WaitFor<T>() where T : WindowViewModelBase => Until(() => Model<T>().IsShown);

    public FlowFixture Until(Func<bool> isReached, Action? act = null)
    {
        for (var frame = 0; frame < 20 * 60 && !isReached(); frame++)
        {
            act?.Invoke();
            if (!isReached()) World.Loop.StepFrames(1);
        }

        Assert.True(isReached(), $"Stuck in {State?.GetType().Name}.\n{string.Join('\n', Log.Errors)}");
        return this;
    }

    /// <summary>From wherever the game is, through the lobby.</summary>
    public FlowFixture Fight()
    {
        SkipTo<GamePreparedState>().Model<MainScreenViewModel>().PlayCampaign.Execute();
        return SkipTo<GameLoopState>();
    }

    public void Win() => Get<ICheatSignalObserver>().Fire(new CompleteCampaignLevelCheatSignal());

    public FlowFixture Lose()
    {
        Hero.TakeHit(Hits.Light(Move.Jab, 100_000));
        return WaitFor<RespawnViewModel>();
    }

    public void Press(Key key)
    {
        Input.Hold(key);
        Step(0.03f);
        Input.Release(key);
        Step(0.03f);
    }

    void ICloudAnalyticService.SendEvent(string eventId, Dictionary<string, object?>? args) => Events.Add((eventId, args ?? []));
}
