/*
 * Tests how a GameFactory puts a hero into a level, above all when a new wish arrives before the
 * last one is finished. SetPlayer is a routine that spreads its work over frames, so each test
 * starts it in a CoroutineContainer and steps the arena until the factory says it is ready. Town
 * stands in for the level service, the unit and phase factories and the characters, and counts the
 * levels and heroes asked for. A spawn point in the scene is matched by its key with the one the
 * level names.
 */
using Arena.Engine.Reactive;
using Arena.Game.Foundation.Routines;
using Arena.Game.Levels;
using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Loop;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;
using Arena.Game.Services;

namespace Arena.Game.Tests.Levels;

public class GameFactoryTests
{
    private readonly Town _town = new();
    private readonly GameFactory _factory;

    public GameFactoryTests()
    {
        // The key "start" has to equal the PlayerSpawnPoint in NextLevel. The SpawnPoint is added
        // first because the next component looks it up on the same object.
        var start = new SceneObject(_town.Arena.World, "start");
        start.Transform.Position = new(0, 0, -7);
        // A quarter turn about the upright axis makes the hero face along x, which the first test
        // checks.
        start.Transform.Rotation = Rotations.Euler(0, 90, 0);
        start.Add(new SpawnPoint { Key = new("start") });
        start.Add(new PlayerSpawnPoint { SpawnPoints = [start.Require<SpawnPoint>()] });
        start.SetActive(true);
        _factory = new(_town, _town, _town, _town, new BrainConfig(), _town.Arena.World);
    }

    [Fact]
    public void The_hero_stands_where_the_scheme_says_and_another_one_takes_his_place()
    {
        SetPlayer("Lynx", isNewLevel: true);
        // The routine has begun but needs frames to finish; the 10 below are enough for one hero.
        Assert.False(_factory.IsPlayerReady);
        _town.Arena.Step(10);
        var lynx = (FakeUnit)_factory.Player!;
        Assert.True(_factory.IsPlayerReady);
        Assert.Equal(new Vector3(0, 0, -7), lynx.Body.Position);
        Assert.Equal(1, lynx.Body.Forward.X, 1e-4f);

        SetPlayer("Titan", isNewLevel: false);
        _town.Arena.Step(10);
        Assert.True(lynx.Object.IsDestroyed);
        Assert.Equal(["Lynx", "Titan"], _town.Born);
        // The second wish kept the level, so Town was asked for one level in all, while the first
        // hero was destroyed.
        Assert.Equal(1, _town.LevelCount);
    }

    /// <summary>A player who clicks through the heroes must not end up with two of them, nor with the enemies of two levels.</summary>
    [Fact]
    public void Of_overlapping_wishes_the_last_holds_and_nothing_is_left_of_the_others()
    {
        SetPlayer("Lynx", isNewLevel: true);
        _town.Arena.Step();
        // Each wish runs in a container of its own, so nothing but the factory itself can call off
        // the earlier ones.
        SetPlayer("Titan", isNewLevel: true);
        SetPlayer("Comet", isNewLevel: false);
        Assert.False(_factory.IsPlayerReady);
        _town.Arena.Step(20);
        Assert.True(_factory.IsPlayerReady);
        Assert.Equal("Comet", _factory.Player!.Body.Transform.Object.Name);
        var heroes = new List<FakeUnit>();
        // Inactive objects are searched too, or a hero left behind but switched off would go
        // unnoticed.
        _town.Arena.World.Objects.FindAll(heroes, includeInactive: true);
        Assert.Single(heroes);
    }

    /// <summary>Half a level has half its enemies, and no end.</summary>
    [Fact]
    public void A_level_that_was_stopped_halfway_is_made_anew()
    {
        var wishes = new CoroutineContainer(_town.Arena.World);
        wishes.Start(_factory.SetPlayer(new("Lynx"), regenerateLevel: true));
        // The level is there as soon as the routine has started, before its hero is made.
        var halfLevel = _factory.Level;
        wishes.Start(_factory.SetPlayer(new("Titan"), regenerateLevel: false));
        _town.Arena.Step(20);
        Assert.True(_factory.IsPlayerReady);
        Assert.NotNull(halfLevel);
        // The second wish asked to keep the level, but the first was cut short while making it, so
        // a new one is due.
        Assert.NotSame(halfLevel, _factory.Level);
        // Lynx was called off before his unit was made.
        Assert.Equal(["Titan"], _town.Born);
    }

    private void SetPlayer(string hero, bool isNewLevel) =>
        new CoroutineContainer(_town.Arena.World).Start(_factory.SetPlayer(new(hero), isNewLevel));

    /// <summary>Knows some heroes and one level after the other.</summary>
    private sealed class Town : ICurrentLevelService, IPhaseFactory, IUnitFactory, ICharactersProvider
    {
        /// <summary>
        /// Made at the first request for Current and kept until Reset, so LevelCount tells how
        /// often a new level was really needed.
        /// </summary>
        private Level? _level;

        public event Action<IUnit>? OnSpawnUnit
        {
            add { }
            remove { }
        }

        public event Action<ICharacterProgressInfo>? CharacterSelected
        {
            add { }
            remove { }
        }

        public TestArena Arena { get; } = new();
        public List<string> Born { get; } = [];
        public int LevelCount { get; private set; }
        public int LevelNumber => 1;
        public Level Current => _level ??= NextLevel();
        public IUnit? Player => null;
        public ICharacterProgressInfo? SelectedCharacter => null;
        public IReadOnlyList<ICharacterProgressInfo> AllCharacters => [];
        public IReadOnlyList<ICharacterProgressInfo> ObtainedCharacters => [];

        public void Reset() => _level = null;
        /// <summary>
        /// Knows a hero for whatever id is asked, so a test can make up names.
        /// </summary>
        public ICharacterProgressInfo? GetInfo(CharacterId characterId) => new Known(characterId);
        public bool TrySelectCharacter(CharacterId characterId) => false;
        public IPhase? Build(IPhaseConfig config) => null;

        /// <summary>
        /// Notes the order in which heroes are made and names each object after its asset, by which
        /// the tests recognise them. Each call makes a new unit, so leftovers can be counted.
        /// </summary>
        public IUnit CreateUnit(UnitPreset preset, Vector3 position, bool isBot)
        {
            Born.Add(preset.AssetName);
            var unit = Arena.AddUnit(UnitType.Player, position);
            unit.Object.Name = preset.AssetName;
            return unit;
        }

        public void CompleteLevel()
        {
        }

        public void InitUnitSkillsManagers(UnitPreset preset, IUnit unit)
        {
        }

        public void InitUnitStats(UnitPreset preset, IUnit unit)
        {
        }

        /// <summary>
        /// Has no phases, just the key under which the factory finds the place for the hero.
        /// </summary>
        private Level NextLevel()
        {
            LevelCount++;
            return new(new("town"), false, new() { PlayerSpawnPoint = new("start") });
        }
    }

    /// <summary>
    /// A hero who is owned and at level 1. The preset is built from the id on each request, so the
    /// id is also the asset name that ends up in Born.
    /// </summary>
    private sealed record Known(CharacterId Id) : ICharacterProgressInfo
    {
        public UnitPreset Preset => Camp.Preset(Id!);
        public bool IsObtained => true;
        public IReadOnlyReactiveProperty<int> CurrentLevel { get; } = new ReactiveProperty<int>(1);
    }
}
