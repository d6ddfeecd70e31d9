using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Search;

public sealed class UnitSearcher(IUnit unit, SearchUnitConfig config, TargetsSearchConfig targetsSearchConfig) : IUnitSearcher
{
    private readonly IVolumeScanner _volumeScanner = config.GetScanner(targetsSearchConfig);
    private readonly List<IUnit> _found = [];
    private readonly LayerMask _obstacles = config.ObstaclesLayers
        ?? unit.World.Layers.Mask(ArenaLayers.Enemy, ArenaLayers.Player, ArenaLayers.AreaCollider, ArenaLayers.Environment);

    public bool CanSearch =>
        unit.State.AttackPower.Value >= MathUtilities.ToInt(config.RequiredEnergy * 100) && config.UnitConditions.IsPassed(unit);
    public bool AvailableWithoutTargets => config.TargetsCount.X <= 0;

    public IReadOnlyList<IUnit> GetUnits()
    {
        _found.Clear();
        if (config.UnitSearchConditions?.IsPassed(unit) == false) return _found;
        var inside = _volumeScanner.GetTargets(unit, unit.CombatManager.EnemyAround);
        for (var i = 0; i < inside.Count; i++)
            if (CanAimAt(inside[i]))
                _found.Add(inside[i]);
        return _found;
    }

    private bool CanAimAt(IUnit target) =>
        target.IsAlive() && (config.AllowObstaclesBetween || !HasObstaclesBetween(target)) && config.TargetConditions.IsPassed(target);

    /// <summary>Anybody else on the way counts, too.</summary>
    private bool HasObstaclesBetween(IUnit target)
    {
        var from = unit.Body.ColliderCenter;
        var way = target.Body.ColliderCenter - from;
        var direction = way.NormalizedOrZero();
        if (!unit.World.Physics.Ray(from + direction * unit.Body.Radius, direction, way.Length(), _obstacles, out var hit)) return false;
        return hit.Object.Get<IUnit>() is not { } between || (between != unit && between != target);
    }
}
