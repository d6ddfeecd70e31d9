/*
 * Checks which enemies are known, how they are remembered in the preferences and in what order
 * they are drawn. AvailableUnitsPool holds the known units, TrueRandomPool draws from them, and
 * NewEnemiesResearcher adds to them when a level is completed or a skill obtained. The pools of
 * one test share the camp's preferences, so what one writes the next one reads.
 */
using Arena.Common.Metagame.Services;
using Arena.Engine.Signals;
using Arena.Game.Foundation.Signals;
using Arena.Game.Levels.Enemies;
using Arena.Game.Levels.Research;

namespace Arena.Game.Tests.Levels;

public class ResearchTests
{
    private readonly Camp _camp = new();
    private readonly UnitPreset _thug = Camp.Preset("Thug"), _hood = Camp.Preset("Hood"), _gunman = Camp.Preset("Gunman", EnemyType.Range);

    [Fact]
    public void Nobody_comes_twice_before_all_have_come_and_new_ones_come_first()
    {
        var known = _camp.Know(_thug, _hood, _gunman);
        var pool = new TrueRandomPool(known, _camp.Arena.World);
        // Two draws use up both melee units in random order, hence the sorting below; the gunman
        // is then the one unit left for a draw among all.
        UnitPreset[] melee = [pool.GetNext(RandomEnemyType.RandomMelee), pool.GetNext(RandomEnemyType.RandomMelee)];
        Assert.Equal([_hood, _thug], melee.OrderBy(unit => unit.AssetName));
        Assert.Equal(_gunman, pool.GetNext(RandomEnemyType.RandomAll));

        var brute = Camp.Preset("Brute");
        // The base list names just the thug. The hood and the gunman are known again through the
        // list that the first pool left in the same preferences.
        known = new(
            new() { Units = new(_thug, _hood, _gunman, brute), BaseAvailableUnits = new(_thug), Levels = new() },
            _camp.Preferences, _camp.Arena.Log);
        // Adding the brute twice or adding the thug, who is known already, must not lengthen the
        // list of new units.
        known.AddNewUnit(brute);
        known.AddNewUnit(brute);
        known.AddNewUnit(_thug);
        Assert.Equal([brute], known.NewUnits);
        pool = new(known, _camp.Arena.World);
        // The kind asked for goes before novelty: the brute is new but not a ranged unit, so he
        // has to wait for the melee draw.
        Assert.Equal(_gunman, pool.GetNext(RandomEnemyType.RandomRange));
        Assert.Equal(brute, pool.GetNext(RandomEnemyType.RandomMelee));
        Assert.NotEqual(brute, pool.GetNext(RandomEnemyType.RandomMelee));
    }

    [Fact]
    public void Without_a_kind_that_is_asked_for_any_other_comes()
    {
        Assert.Equal(_thug, new TrueRandomPool(_camp.Know(_thug), _camp.Arena.World).GetNext(RandomEnemyType.RandomRange));
        Assert.Contains("Can't spawn enemy RandomRange, it's not researched!", _camp.Arena.Log.Errors.Single().ToString());
    }

    [Theory]
    [InlineData("no list")]
    [InlineData("[\"a\",")]
    [InlineData("{\"a\":1}")]
    public void A_damaged_list_counts_as_empty_and_the_game_goes_on(string stored)
    {
        // The three cases are text that is no JSON, an array cut short, and valid JSON of the
        // wrong shape. Each falls back to the base units, and the stored text is replaced by a
        // readable list.
        _camp.Preferences.SetText("ResearchedUnits", stored);
        Assert.Equal([_thug], _camp.Know(_thug).Units);
        Assert.Contains("'ResearchedUnits' can't be read", string.Join('\n', _camp.Arena.Log.Lines));
        Assert.Equal($"[\"{_thug.SecretUniqueKey}\"]", _camp.Preferences.GetText("ResearchedUnits"));
    }

    [Fact]
    public void A_damaged_list_is_reported_once()
    {
        _camp.Preferences.SetText("NewUnits", "no list");
        var known = _camp.Know(_thug);
        // HasNew and NewUnits both need the damaged list, yet the log may hold one line about it.
        Assert.False(known.HasNew);
        Assert.Empty(known.NewUnits);
        Assert.Single(_camp.Arena.Log.Lines, line => line.ToString().Contains("'NewUnits' can't be read"));
    }

    [Fact]
    public void Levels_and_skills_bring_new_enemies()
    {
        var known = new AvailableUnitsPool(
            new() { Units = new(_thug, _hood, _gunman), BaseAvailableUnits = new(_thug), Levels = new() },
            _camp.Preferences, _camp.Arena.Log);
        var stored = new StoredUnits(new AllUnitsDatabase(_thug, _hood), _camp.Preferences, _camp.Arena.Log);
        Assert.Equal(-1, stored.Level);
        // Unlike the known units, the stored ones keep duplicates.
        stored.AddUnit(_thug);
        stored.AddUnit(_thug);
        Assert.Equal([_thug, _thug], stored.Units);

        var signals = new SignalBus(_camp.Arena.Log);
        signals.Declare<SkillObtainedSignal>();
        var conditions = new NewEnemiesConditionsDatabase
        {
            LevelConditions = [new(3), new(3, _hood)], SkillConditions = [new(new("Claws"), 2, _gunman)],
        };
        var researcher = new NewEnemiesResearcher(stored, known, conditions, new GameSignalBus(signals));
        researcher.Initialize();
        researcher.LevelComplete(2);
        Assert.Equal([_thug], known.Units);
        researcher.LevelComplete(3);
        Assert.Equal([_thug, _hood], known.Units);
        Assert.Empty(stored.Units);

        // The condition asks for level 2 of the skill, so level 1 adds nobody.
        signals.Fire(new SkillObtainedSignal(new("Claws"), 1));
        Assert.Equal(2, known.Units.Count);
        signals.Fire(new SkillObtainedSignal(new("Claws"), 2));
        Assert.Equal([_thug, _hood, _gunman], known.Units);
        // The hood and the gunman came through the researcher and are known, but they do not count
        // as new, unlike a unit given to AddNewUnit.
        Assert.False(known.HasNew);
    }
}
