using System.Globalization;
using System.Reflection;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Services;
using Arena.Engine;
using Arena.Engine.Composition;
using Arena.Engine.Logging;
using Arena.Engine.Physics;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.Foundation.Input;
using Arena.Game.Foundation.Localization;
using Arena.Game.Levels;
using Arena.Game.Levels.Research;
using Arena.Game.Progress;

namespace Arena.Content;

/// <summary>The whole game, wired and ready to start. It needs no window, so it plays in tests as well.</summary>
public sealed class ArenaGame
{
    public ArenaGame(World world, IPreferenceStore preferences, Assembly program, InputType inputType = InputType.KEYBOARD)
    {
        World = world;
        Set = new(program, DeviceLanguage.Of(CultureInfo.CurrentUICulture), inputType);
        Container.Instance(world);
        Container.Instance(preferences);
        Container.Install(new GlobalInstaller(Set.Content));
        world.Scenes.Use(Container);
        foreach (var scene in Set.Scenes) world.Scenes.Add(scene);
    }

    public World World { get; }
    public GameSet Set { get; }
    public Container Container { get; } = new();

    /// <param name="seed">For games that have to repeat.</param>
    /// <param name="logger">The console's without one.</param>
    public static World CreateWorld(int? seed = null, ILogger? logger = null)
    {
        var world = new World(new()
        {
            Layers = ArenaLayers.CreateTable(), Seed = seed ?? Environment.TickCount, Logger = logger ?? new ConsoleLogger(),
        });
        ArenaLayers.SetUp(world.Physics.Matrix, world.Layers);
        return world;
    }

    /// <summary>Changes the saved game as if all levels before this one had been won, and lets this hero go on. To be called before the start.</summary>
    public void Skip(int level, CharacterId? hero = null)
    {
        Container.Resolve<GameOpener>().Open();
        var levels = Container.Resolve<ICurrentLevelService>();
        while (levels.LevelNumber < level)
        {
            Container.Resolve<INewEnemiesResearcher>().LevelComplete(levels.LevelNumber);
            levels.CompleteLevel();
            levels.Reset();
        }

        if (hero is null) return;
        var characters = Container.Resolve<ICharacterService>();
        if (!characters.CanSelect(hero)) characters.Obtain(hero);
        characters.Select(hero);
    }

    /// <summary>From here on the game runs by itself, frame by frame.</summary>
    public void Start()
    {
        Container.Install(new EntryPointInstaller());
        World.Loop.Run(Container);
    }
}
