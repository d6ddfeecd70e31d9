using System.Diagnostics;
using Arena.Engine.Storage;
using Arena.Game.Levels;
using Arena.Game.Services;
using Arena.Game.UI.Binding;
using Arena.Game.UI.Binding.Windows;

namespace Arena.Rehearsal;

/// <summary>
/// The real game with its windows and mediators but without its flow, so that any window can be opened at any time: for tests,
/// pictures and measurements. The saved game lives in memory.
/// </summary>
public sealed class WindowStage
{
    /// <param name="level">The levels before this one count as won.</param>
    public WindowStage(World world, GameSet set, int level = 4)
    {
        Game = new(world, new MemoryStore(), set);
        Game.Open(level);
        world.Loop.Run(Game.Container);
        foreach (var service in Game.Container.ResolveAll<INeedInitialize>()) service.Initialize();
    }

    public ArenaGame Game { get; }
    public World World => Game.World;
    public IEnumerable<AuthoredView> Windows => Game.Set.Content.Interface.Windows;

    /// <summary>Real time spent in <see cref="PlayUntil"/> and <see cref="CreateHero"/>, which is no part of opening a window.</summary>
    public TimeSpan TimePlayed { get; private set; }

    public T Resolve<T>() where T : class => Game.Container.Resolve<T>();

    public T Model<T>() where T : class, IWindowViewModelBase => (T)Model(typeof(T));

    /// <summary>The shared view model of a window. Its view is built and bound.</summary>
    public IWindowViewModelBase Model(Type type)
    {
        var isScreen = type.IsAssignableTo(typeof(IScreenViewModelBase));
        var get = typeof(IWindowProvider).GetMethod(isScreen ? nameof(IWindowProvider.GetScreen) : nameof(IWindowProvider.GetPopup))!;
        return (IWindowViewModelBase)get.MakeGenericMethod(type).Invoke(Resolve<IWindowProvider>(), isScreen ? [] : [true])!;
    }

    /// <summary>The view of a window or a component that has been built, shown or not.</summary>
    public T View<T>() where T : class => World.Interface.Canvases[0].Object.GetInChildren<T>(includeInactive: true)
        ?? throw new InvalidOperationException($"No {typeof(T).Name} has been built.");

    /// <summary>Asks for a window as the game does.</summary>
    public T Open<T>() where T : class, IWindowViewModelBase => (T)Open(typeof(T));

    public IWindowViewModelBase Open(Type type)
    {
        var model = Model(type);
        var hasMediator = Windows.First(window => window.Model == type).Mediators.Count > 0;
        (hasMediator ? model.TryShow : model.Show).Execute(null);
        return model;
    }

    /// <summary>Opens a window in a state that is worth looking at.</summary>
    public void OpenSample(AuthoredView window)
    {
        if (WindowSamples.All.TryGetValue(window.Model, out var open)) open(this);
        else Open(window.Model);
    }

    /// <summary>The selected hero, for the battle's windows to describe. He stays switched off, since there is no ground.</summary>
    public IUnit CreateHero()
    {
        var start = Stopwatch.GetTimestamp();
        var hero = Resolve<IUnitFactory>().CreateUnit(Resolve<ICharactersProvider>().SelectedCharacter!.Preset, Vector3.Zero, isBot: false);
        TimePlayed += Stopwatch.GetElapsedTime(start);
        return hero;
    }

    /// <summary>Wins levels, with their rewards, until this one is the next.</summary>
    public void PlayUntil(int level)
    {
        var start = Stopwatch.GetTimestamp();
        var levels = Resolve<ICurrentLevelService>();
        while (levels.LevelNumber < level)
        {
            levels.CompleteLevel();
            levels.Reset();
        }

        TimePlayed += Stopwatch.GetElapsedTime(start);
    }

    public void Step(float seconds) => World.Loop.StepFrames(Math.Max(1, (int)MathF.Round(seconds * 60)));
}
