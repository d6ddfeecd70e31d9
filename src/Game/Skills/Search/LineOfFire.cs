using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Search;

internal static class LineOfFire
{
    /// <summary>Nobody hits a target that is diving, lying or flying.</summary>
    public static bool IsTargetEvade(IUnit unit) => unit.State.Attributes.HasAny(
        UnitAttributesUtility.Evading, UnitAttributesUtility.Invulnerable, UnitAttributesUtility.Laying, UnitAttributesUtility.InAir);

    /// <summary>Something solid, or somebody else, is between the two.</summary>
    public static bool HasObstaclesBetween(IUnit invoker, IUnit target)
    {
        var gap = DistanceBetween(invoker, target) - invoker.Body.Radius - target.Body.Radius;
        var solid = invoker.World.Layers.Mask(ArenaLayers.AreaCollider, ArenaLayers.Environment);
        return HasObstaclesBetween(invoker, target, MathF.Abs(gap), solid);
    }

    /// <summary>The same for chosen layers, along a line towards the target that begins where the invoker's body ends.</summary>
    public static bool HasObstaclesBetween(IUnit invoker, IUnit target, float length, LayerMask layers)
    {
        var center = invoker.Body.ColliderCenter;
        var direction = (target.Body.ColliderCenter - center).NormalizedOrZero();
        var start = center + direction * invoker.Body.Radius;
        if (!invoker.World.Physics.Ray(start, direction, length, layers, out var hit)) return false;
        return hit.Object.Get<IUnit>() is not { } between || (between != invoker && between != target);
    }

    public static float DistanceBetween(IUnit invoker, IUnit target) =>
        Vector3.Distance(invoker.Body.ColliderCenter, target.Body.ColliderCenter);
}
