namespace Arena.Game.Units.Stats;

public sealed class UnitStatsManager : UnitComponent, IUnitStats
{
    private const float DefaultHealth = 100;

    private PlayerAttackPower _playerAttackPower = null!;
    private IUnitLevelStatsProvider? _levelStats;
    private StatsCollection? _staticStats;
    private UnitDecoratedStatsCollection? _dynamicStats;

    // Read on every hit; rebuilt only when a decorator is added or removed.
    private Stat[] _cachedStaticStats = [];
    private Stat[] _cachedDynamicStats = [];

    public UnitPreset Preset { get; private set; } = null!;
    public int Level => _levelStats?.GetLevel() ?? 0;
    public IStats DynamicStats => _dynamicStats!;
    public IStats StaticStats => _staticStats!;
    public LastHitData? LastHit { get; set; }
    public LastAttack? LastAttack { get; set; }

    public void Construct(PlayerAttackPower playerAttackPower) => _playerAttackPower = playerAttackPower;

    public void InitStats(UnitPreset preset, IUnitLevelStatsProvider levelStats, UnitType unitType)
    {
        Preset = preset;
        _levelStats = levelStats;
        var ofLevel = levelStats.GetStats();
        Unit.Health.Init((int)BaseHealthIn(ofLevel));
        Unit.State.InitAttackPower(unitType == UnitType.Player ? _playerAttackPower.Value : 0);

        _dynamicStats = new(Collect(StatsUtility.Names, [.. preset.Stats.DynamicStats, .. ofLevel]), World.Logger);
        _staticStats = Collect(StaticStatsUtility.Names, preset.Stats.StaticStats);
        _cachedStaticStats = [.. _staticStats.GetStats([])];
        RefreshDynamicStats();
    }

    public float GetStat(string statName) => ValueIn(_cachedDynamicStats, statName);
    public float GetStaticStat(string statName) => ValueIn(_cachedStaticStats, statName);

    public void RemoveModificator(UpdateStatsDecorator decorator)
    {
        _dynamicStats!.RemoveDecorator(decorator);
        RefreshDynamicStats();
    }

    public void AddFirstModificator(UpdateStatsDecorator decorator)
    {
        _dynamicStats!.AddDecoratorAtStart(decorator);
        RefreshDynamicStats();
    }

    public void AddLastModificator(UpdateStatsDecorator decorator)
    {
        _dynamicStats!.AddDecoratorAtEnd(decorator);
        RefreshDynamicStats();
    }

    private void RefreshDynamicStats() => _cachedDynamicStats = [.. _dynamicStats!.AllStats];

    /// <summary>Later values outrank earlier ones.</summary>
    private StatsCollection Collect(IReadOnlyList<string> names, IReadOnlyList<Stat> stats)
    {
        var collection = new StatsCollection(names.Select(name => new Stat(name, 0)), World.Logger);
        foreach (var stat in stats) collection.UpdateStat(stat);
        return collection;
    }

    private static float ValueIn(Stat[] stats, string name)
    {
        foreach (var stat in stats)
            if (stat.Name == name)
                return stat.Value;
        return 0;
    }

    private static float BaseHealthIn(IReadOnlyList<Stat> stats)
    {
        foreach (var stat in stats)
            if (string.Equals(stat.Name, StatsUtility.BASE_HEALTH, StringComparison.OrdinalIgnoreCase))
                return stat.Value;
        return DefaultHealth;
    }
}
