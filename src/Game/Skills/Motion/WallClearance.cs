using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Motion;

/// <summary>For skills that move a body by its transform, where no collision stops it at a wall or a gate.</summary>
public static class WallClearance
{
    private const float RayHeight = 1;

    /// <summary>A wall that is met at a flat angle comes near long before the ray reaches it.</summary>
    private const float LookAhead = 10;

    /// <summary>How far something of this radius can go along the ground, up to the wanted distance.</summary>
    public static float FreeDistance(World world, Vector3 from, Vector3 direction, float distance, float radius)
    {
        direction = direction.Flat().NormalizedOrZero();
        var walls = world.Layers.Mask(ArenaLayers.Stage, ArenaLayers.AreaCollider, ArenaLayers.Environment);
        if (!world.Physics.Ray(from + Vector3.UnitY * RayHeight, direction, distance + LookAhead, walls, out var hit)) return distance;
        var steepness = MathF.Max(-Vector3.Dot(direction, hit.Normal), Vectors.ShortestDirection);
        return Math.Clamp(hit.Distance - radius / steepness, 0, distance);
    }

    /// <summary>The destination, or the last point on the way there that leaves room for this radius. Keeps its height.</summary>
    public static Vector3 Confine(World world, Vector3 from, Vector3 to, float radius)
    {
        var way = (to - from).Flat();
        var distance = way.Length();
        var free = FreeDistance(world, from, way, distance, radius);
        return free < distance ? to - way * (1 - free / distance) : to;
    }
}
