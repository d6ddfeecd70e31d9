using Arena.Game.Foundation.Objects;

namespace Arena.Game.Skills.Motion;

/// <summary>For skills that move a body by its transform, where no collision stops it at a wall or a gate.</summary>
public static class WallClearance
{
    private const float RayHeight = 1;

    /// <summary>A wall that is met at a flat angle comes near long before the ray reaches it.</summary>
    private const float LookAhead = 10;

    /// <summary>In a corner, leaving one wall may lead to the other.</summary>
    private const int MostWalls = 6;

    private const float Tolerance = 1e-3f;

    /// <summary>
    /// The destination, or the nearest place to it on this side of the walls that leaves room for this radius. Keeps its height.
    /// </summary>
    public static Vector3 Confine(World world, Vector3 from, Vector3 to, float radius)
    {
        var walls = world.Layers.Mask(ArenaLayers.Stage, ArenaLayers.AreaCollider, ArenaLayers.Environment);
        for (var i = 0; i < MostWalls; i++)
        {
            var way = (to - from).Flat();
            if (!world.Physics.Ray(from + Vector3.UnitY * RayHeight, way, way.Length() + LookAhead, walls, out var hit)) break;

            // Who starts nearer to the wall than that may go along it.
            var away = hit.Normal.Flat().NormalizedOrZero();
            var room = MathF.Min(radius, Vector3.Dot(from - hit.Point, away));
            var missing = room - Vector3.Dot(to - hit.Point, away);
            if (missing < Tolerance) break;
            to += away * missing;
        }

        return to;
    }
}
