using Arena.Game.Units.Stats;

namespace Arena.Game.Tests.Units;

public class UnitStatsTests
{
    private readonly FakeUnit _unit = new TestArena().AddUnit(UnitType.Player);
    private readonly PlayerAttackPower _carried = new() { Value = 40 };
    private readonly UnitStatsManager _stats = new();

    public UnitStatsTests()
    {
        _unit.Object.Add(_stats);
        var container = new Container();
        container.Instance(_carried);
        container.Inject(_stats);
    }

    [Fact]
    public void The_level_outranks_the_preset_and_leaves_it_as_it_was_written()
    {
        var preset = Preset([new("critChance", 10), new("luck", 1)], [new("hitZRange", 2)]);
        _stats.InitStats(preset, new Level(new("critChance", 20), new("luck", 7), new("BaseHealth", 250.9f)), UnitType.Player);

        Assert.Equal((20, 7, 0), (_stats.GetStat("critChance"), _stats.GetStat("luck"), _stats.GetStat("vampirismValue")));
        Assert.Equal(2, _stats.GetStaticStat("hitZRange"));
        Assert.Equal(1, preset.Stats.DynamicStats[1].Value);
        Assert.Equal((250, 250, 40), (_unit.State.Health.Value, _unit.State.HealthLimit.Value, _unit.State.AttackPower.Value));
    }

    [Fact]
    public void An_enemy_without_level_stats_has_100_health_and_no_attack_power()
    {
        _stats.InitStats(Preset([], []), new Level(), UnitType.Enemy);
        Assert.Equal((100, 0), (_unit.State.Health.Value, _unit.State.AttackPower.Value));
    }

    [Fact]
    public void What_is_added_counts_before_what_is_multiplied()
    {
        _stats.InitStats(Preset([new("critChance", 10)], []), new Level(), UnitType.Player);
        var twice = new UpdateStatsDecorator(new StatOperationModel("critChance", StatOperation.Multiplie, 2));
        var fiveMore = new UpdateStatsDecorator(
            new StatOperationModel("critChance", StatOperation.Plus, 5), new StatOperationModel("critChance", StatOperation.Plus, 100));
        _stats.AddLastModificator(twice);
        _stats.AddFirstModificator(fiveMore);
        Assert.Equal(30, _stats.GetStat("critChance"));

        _stats.RemoveModificator(fiveMore);
        Assert.Equal(20, _stats.GetStat("critChance"));
    }

    private static UnitPreset Preset(List<Stat> dynamic, List<Stat> fixedOnes) =>
        new() { Id = new("someone"), Stats = new() { DynamicStats = dynamic, StaticStats = fixedOnes } };

    private sealed class Level(params Stat[] stats) : IUnitLevelStatsProvider
    {
        public int GetLevel() => 3;
        public IReadOnlyList<Stat> GetStats() => stats;
    }
}
