/*
 * Checks how a level number is turned into a scene and a scheme, and how spawn points are looked
 * up. LevelsStructureProvider lays the families out as an endless campaign,
 * SceneProgressRangeProvider cuts out the stretch around one level, and LevelsGenerator joins the
 * structure with a scheme from LevelSchemeProvider. The helpers Level and Config build the
 * settings, with scenes named by their number so that an order can be read as text.
 */
using Arena.Common.Metagame.Configuration;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;
using static Arena.Game.Levels.Schemes.LevelLoopType;

namespace Arena.Game.Tests.Levels;

public class SchemesTests
{
    private readonly Camp _camp = new();

    /// <summary>
    /// With levels 1 to 4 marked any, first, repeat, any, the first pass leaves out 3 and gives 1 2
    /// 4; later passes leave out 2 and give 1 3 4, then 1 again.
    /// </summary>
    [Theory]
    [InlineData("any first repeat any", "1 2 4 1 3 4 1")]
    [InlineData("first repeat", "1 2 2 2")]
    [InlineData("first first any", "1 2 3 3 3")]
    public void The_campaign_goes_on_for_ever(string loops, string order)
    {
        // Select hands over the zero-based index as well, so the first word becomes scene "1".
        var levels = new LevelsStructureProvider(Config(new LevelFamily("town", [.. loops.Split(' ').Select(Level)])));
        var expected = order.Split(' ');
        Assert.Equal(expected, Enumerable.Range(1, expected.Length).Select(level => levels.Get(level).Scene.Scene));
    }

    [Fact]
    public void With_nothing_to_repeat_the_end_says_so()
    {
        // The one level belongs to the first pass, so level 2 finds nothing to repeat and must
        // throw rather than search on.
        var levels = new LevelsStructureProvider(Config(new LevelFamily("town", [Level("first", 0)])));
        Assert.Contains("no level 2", Assert.Throws<ConfigurationException>(() => levels.Get(2)).Message);
    }

    /// <summary>Three levels in the town, two at the harbour; then the last of each in turn, for ever.</summary>
    [Theory]
    [InlineData(2, "0 1 2 | 3", 1)]
    [InlineData(5, "3 4 | 2", 1)]
    [InlineData(7, "4 | 2", 0)]
    public void The_way_through_a_location_shows_its_levels_and_the_next_location(int current, string shown, int place)
    {
        var town = new LevelFamily("town", [Level("first", 0), Level("first", 1), Level("any", 2)]);
        var harbour = new LevelFamily("harbour", [Level("first", 3), Level("any", 4)]);
        var levels = new LevelsStructureProvider(Config(town, harbour));

        var index = -1;
        // By index the campaign runs 0 1 2 3 4 2 4 2 and so on. Level 7 is therefore the harbour's
        // 4, alone in its location on this pass, followed by the town's 2; its place in the range
        // is 0.
        var range = new SceneProgressRangeProvider(levels, addLastLevel: true).GetLevelsRange(current, ref index);
        var names = range.Select(level => (int.Parse(level.Scene.Scene) - 1).ToString()).ToList();
        // The range ends with the first level of the next location; the bar is put before it just
        // to make the expected text readable.
        names.Insert(names.Count - 1, "|");
        Assert.Equal(shown, string.Join(' ', names));
        Assert.Equal(place, index);
    }

    [Fact]
    public void A_level_has_its_own_scheme_or_one_of_its_scene()
    {
        LevelScheme own = new() { AssetName = "own" }, a = new() { AssetName = "a" }, b = new() { AssetName = "b" };
        var config = Config(new LevelFamily("town",
        [
            new() { Scene = new("roof"), Scheme = own, IsBoss = true }, new() { Scene = new("roof"), OnLoopType = Any },
            new() { Scene = new("moon") },
        ]));
        config.Levels.LevelSchemes = [new([new("market"), new("roof")], [a, b])];
        var stored = new StoredUnits(config.Units, _camp.Preferences, _camp.Arena.Log);
        var known = new AvailableUnitsPool(config, _camp.Preferences, _camp.Arena.Log);
        var generator = new LevelsGenerator(new LevelSchemeProvider(config, _camp.Arena.World),
            new LevelsStructureProvider(config), known, stored);

        Assert.Equal(new Level(new("roof"), true, own), generator.Generate(1));
        // The second roof has no scheme of its own, so each call draws a or b from the list that
        // names its scene. Twenty draws make it all but sure that both turn up.
        Assert.Equal([a, b], Enumerable.Range(0, 20).Select(_ => generator.Generate(2).Scheme).Distinct()
            .OrderBy(scheme => scheme.AssetName));
        // No scheme list names the moon, and the level has no scheme itself.
        Assert.Equal("Level schemes list is empty", Assert.Throws<ConfigurationException>(() => generator.Generate(3)).Message);

        // Stored units belong to one level number: generating level 2 again keeps the unit, while
        // moving to level 1 drops it and stores the new number.
        stored.AddUnit(config.Units.AllUnits[0]);
        generator.Generate(2);
        Assert.Single(stored.Units);
        generator.Generate(1);
        Assert.Empty(stored.Units);
        Assert.Equal(1, stored.Level);
    }

    [Fact]
    public void Schemes_are_found_by_number_and_by_what_they_are_for()
    {
        var config = Config();
        LevelScheme usual = new() { AssetName = "usual" }, boss = new() { IsBoss = true },
            fresh = new() { CanBeSelectedForNewCharacters = true };
        config.Levels.Schemes = [usual, boss, fresh];
        var schemes = new LevelSchemeProvider(config, _camp.Arena.World);
        // Numbers past the end wrap round: 4 modulo 3 schemes is 1, the boss. A negative number
        // gives the first scheme instead of counting from the end.
        Assert.Same(boss, schemes.Get(4));
        Assert.Same(usual, schemes.Get(-1));
        Assert.Same(fresh, schemes.Get(0, hasNewEnemies: true, isBoss: false));
        Assert.Same(boss, schemes.Get(2, hasNewEnemies: false, isBoss: true));
        // Both flags must match one scheme; where none has both, the answer is null and not an
        // exception.
        Assert.Null(schemes.Get(0, hasNewEnemies: true, isBoss: true));
    }

    [Fact]
    public void Spawn_points_are_found_by_id_until_their_scene_goes()
    {
        var places = new SpawnPointsManager();
        // Two points share one id on purpose: the one added first is found.
        SpawnPoint first = new() { Key = new("door") }, second = new() { Key = new("door") };
        places.Add(first);
        places.Add(second);
        Assert.Same(first, places.Get(new("door")));
        Assert.Null(places.Get(new("window")));
        places.Clear();
        Assert.Null(places.Get(new("door")));
    }

    /// <summary>
    /// The index counts from 0 and the scene name from 1. Words other than "first" and "repeat"
    /// count as Any.
    /// </summary>
    private static LevelStructure Level(string loop, int index) => new()
    {
        Scene = new((index + 1).ToString()),
        OnLoopType = loop switch { "first" => FirstPassOnly, "repeat" => RepeatOnly, _ => Any },
    };

    /// <summary>
    /// Gives a complete configuration with one known unit but no schemes; tests that need schemes
    /// set them afterwards.
    /// </summary>
    private static LevelsGeneratorConfig Config(params IReadOnlyList<LevelFamily> families)
    {
        var thug = Camp.Preset("Thug");
        return new() { Units = new(thug), BaseAvailableUnits = new(thug), Levels = new() { LevelFamilySet = new(families) } };
    }
}
