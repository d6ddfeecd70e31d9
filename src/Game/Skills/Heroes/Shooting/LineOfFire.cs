using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Heroes.Shooting;

internal static class LineOfFire
{
    /// <summary>Nobody hits a target that is diving, lying or flying.</summary>
    public static bool IsTargetEvade(IUnit unit) => unit.State.Attributes.HasAny(
        UnitAttributesUtility.Evading, UnitAttributesUtility.Invulnerable, UnitAttributesUtility.Laying, UnitAttributesUtility.InAir);

    /// <summary>Something solid, or somebody else, is between the two.</summary>
    public static bool HasObstaclesBetween(IUnit invoker, IUnit target)
    {
        var world = invoker.World;
        var direction = (target.Body.ColliderCenter - invoker.Body.ColliderCenter).NormalizedOrZero();
        var start = invoker.Body.ColliderCenter + direction * invoker.Body.Radius;
        var end = target.Body.ColliderCenter - direction * target.Body.Radius;
        var solid = world.Layers.Mask(ArenaLayers.AreaCollider, ArenaLayers.Environment);
        if (!world.Physics.Ray(start, direction, (end - start).Length(), solid, out var hit)) return false;
        return hit.Object.Get<IUnit>() is not { } unit || (unit != target && unit != invoker);
    }
}
