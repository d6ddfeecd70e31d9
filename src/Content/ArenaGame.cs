using Arena.Common.Metagame.Services;
using Arena.Content.Arenas;
using Arena.Engine;
using Arena.Engine.Composition;
using Arena.Engine.Logging;
using Arena.Engine.Platform;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.Foundation.Localization;
using Arena.Game.Levels;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Waves;
using Arena.Game.Progress;
using Arena.Game.Services;
using Arena.Game.Services.Remote;

namespace Arena.Content;

/// <summary>The whole game, wired and ready to start. It needs no window, so it plays in tests as well.</summary>
public sealed class ArenaGame
{
    /// <param name="platform">A headless one if null.</param>
    public ArenaGame(World world, IPreferenceStore preferences, GameSet set, IPlatform? platform = null)
    {
        World = world;
        Set = set;
        Container.Instance(world);
        Container.Instance(preferences);
        Container.Instance(platform ?? new HeadlessPlatform());
        Container.Install(new GlobalInstaller(Set.Content));
        world.Scenes.Use(Container);
        foreach (var scene in Set.Scenes) world.Scenes.Add(scene);
        var languages = Container.Resolve<LanguageController>();
        languages.SetLanguageEvent += TranslateShouts;
        TranslateShouts();

        void TranslateShouts() => world.Drawing.Wording = ShoutTexts.Table.English.Keys.ToDictionary(word => word, languages.Translate);
    }

    public World World { get; }
    public GameSet Set { get; }
    public Container Container { get; } = new();

    /// <summary>Where the next battle takes place.</summary>
    public ArenaScenery NextPlace => ArenaList.Named(NextLevel.Scene.Scene);

    /// <summary>The hero and all whom the next level names.</summary>
    public IEnumerable<FigureSpec> NextCast =>
        NextLevel.Scheme.Phases.OfType<WavesPhaseConfig>().SelectMany(phase => phase.Waves).SelectMany(wave => wave.Units)
            .Select(unit => unit.Preset).Append(Container.Resolve<ICharactersProvider>().SelectedCharacter?.Preset)
            .OfType<UnitPreset>().Distinct().Select(preset => Roster.Find(preset.AssetName)).OfType<FigureSpec>();

    private Level NextLevel => Container.Resolve<ICurrentLevelService>().Current;

    /// <param name="seed">For games that have to repeat.</param>
    /// <param name="logger">The console's without one.</param>
    /// <param name="wallClock">The system's if null.</param>
    public static World CreateWorld(int? seed = null, ILogger? logger = null, TimeProvider? wallClock = null)
    {
        var world = new World(new()
        {
            Layers = ArenaLayers.CreateTable(), Seed = seed ?? Environment.TickCount, Logger = logger ?? new ConsoleLogger(),
            WallClock = wallClock ?? TimeProvider.System,
        });
        ArenaLayers.SetUp(world.Physics.Matrix, world.Layers);
        return world;
    }

    /// <summary>From here on the game runs by itself, frame by frame.</summary>
    public void Start(StartOptions? options = null)
    {
        Container.Install(new EntryPointInstaller(options ?? new()));
        World.Loop.Run(Container);
    }

    /// <summary>The same, straight into the battle of a level.</summary>
    public void StartInBattle(int level = 1, CharacterId? hero = null, bool allSkills = false) =>
        StartInBattle(game => game.SkipTo(level, hero, allSkills));

    /// <param name="prepare">Changes the saved game before the battle is loaded.</param>
    public void StartInBattle(Action<ArenaGame> prepare) => Start(new()
    {
        StartsInBattle = true,
        Prepare = () =>
        {
            prepare(this);
            return Task.CompletedTask;
        },
    });

    /// <summary>In place of a start: opens the saved game for tools and tests that do without the flow.</summary>
    public void Open(int level = 1, CharacterId? hero = null, bool allSkills = false)
    {
        Container.Resolve<ICloudAppService>().Initialize().Wait();
        Container.Resolve<GameOpener>().Open();
        SkipTo(level, hero, allSkills);
    }

    /// <summary>Moves an open game on. Not meant for the player's own.</summary>
    /// <param name="level">The levels before this one count as won, and every hero whom they would have unlocked is hired.</param>
    /// <param name="hero">Is hired and selected, whatever he costs.</param>
    /// <param name="allSkills">That hero, or the first one, gets his whole skill tree.</param>
    public void SkipTo(int level, CharacterId? hero = null, bool allSkills = false)
    {
        if (hero is not null) Hire(hero);
        if (allSkills) BuyAllSkills(HeroList.All.First(known => known.Id == (hero ?? LynxHero.Id)));
        var (levels, heroes) = (Container.Resolve<ICurrentLevelService>(), Container.Resolve<ICharacterService>());
        while (levels.LevelNumber < level)
        {
            Container.Resolve<INewEnemiesResearcher>().LevelComplete(levels.LevelNumber);
            levels.CompleteLevel();
            levels.Reset();
            if (heroes.CanUnlockNext()) heroes.UnlockNext();
        }
    }

    private void BuyAllSkills(HeroDefinition hero)
    {
        var skills = Container.Resolve<ISkillService>();
        foreach (var skill in hero.Skills.Where(skill => !skills.IsObtained(hero.Id, skill.Id)))
        {
            Container.Resolve<IInventoryService>().AddCash(new(skill.Price));
            skills.Obtain(hero.Id, skill.Id);
        }
    }

    internal void Hire(CharacterId hero)
    {
        var heroes = Container.Resolve<ICharacterService>();
        if (!heroes.CanSelect(hero))
        {
            Container.Resolve<IInventoryService>().AddCash(new(1_000_000));
            heroes.Obtain(hero);
        }

        heroes.Select(hero);
    }
}
