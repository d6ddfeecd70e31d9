/*
 * Finds the enemies that a unit's skill can aim at. The volume scanner picks and ranks those
 * around the unit, then CanAimAt drops the dead, the hidden and the unsuitable without changing
 * the order.
 */
using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Search;

public sealed class UnitSearcher(IUnit unit, SearchUnitConfig config, TargetsSearchConfig targetsSearchConfig) : IUnitSearcher
{
    private readonly IVolumeScanner _volumeScanner = config.GetScanner(targetsSearchConfig);
    private readonly List<IUnit> _found = [];
    private readonly LayerMask _defaultObstacles =
        unit.World.Layers.Mask(ArenaLayers.Enemy, ArenaLayers.Player, ArenaLayers.AreaCollider, ArenaLayers.Environment);

    /// <summary>
    /// Attack power counts in hundredths of the configured energy: a RequiredEnergy of 0.5 asks for
    /// at least 50.
    /// </summary>
    public bool CanSearch =>
        unit.State.AttackPower.Value >= MathUtilities.ToInt(config.RequiredEnergy * 100) && config.UnitConditions.IsPassed(unit);
    public bool AvailableWithoutTargets => config.TargetsCount.X <= 0;

    public IReadOnlyList<IUnit> GetUnits()
    {
        // Each call refills the same list, so a result holds only until the next call.
        _found.Clear();
        // Without search conditions the left side is null, which doesn't equal false, so the
        // search goes on.
        if (config.UnitSearchConditions?.IsPassed(unit) == false) return _found;
        var inside = _volumeScanner.GetTargets(unit, unit.CombatManager.EnemyAround);
        for (var i = 0; i < inside.Count; i++)
            if (CanAimAt(inside[i]))
                _found.Add(inside[i]);
        return _found;
    }

    public LayerMask GetObstaclesLayerMask() => config.ObstaclesLayers ?? _defaultObstacles;

    /// <summary>With the default layers a third unit is an obstacle too.</summary>
    public bool HasObstaclesBetween(IUnit invoker, IUnit target) =>
        LineOfFire.HasObstaclesBetween(invoker, target, LineOfFire.DistanceBetween(invoker, target), GetObstaclesLayerMask());

    private bool CanAimAt(IUnit target) =>
        target.IsAlive() && (config.AllowObstaclesBetween || !HasObstaclesBetween(unit, target))
        && config.TargetConditions.IsPassed(target);
}
