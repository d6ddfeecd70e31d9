using System.Runtime.CompilerServices;

namespace Arena.Engine.Scenery;

/// <summary>What a solid thing throws onto the ground: a convex outline, kept as its edges.</summary>
public sealed class GroundShadow
{
    private readonly Edge[] _edges;

    private GroundShadow(Edge[] edges, Vector2 low, Vector2 high) => (_edges, Low, High) = (edges, low, high);

    public Vector2 Low { get; }
    public Vector2 High { get; }

    /// <summary>Follows the corners along the light down to the ground. Returns null if no area is left.</summary>
    public static GroundShadow? Of(ReadOnlySpan<Vector3> corners, Vector3 sun)
    {
        var points = new Vector2[corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = corners[i];
            var drop = MathF.Max(0, corner.Y) / sun.Y;
            points[i] = new(corner.X - sun.X * drop, corner.Z - sun.Z * drop);
        }

        var outline = ConvexOutline.Around(points);
        if (outline.Count < 3) return null;
        var edges = new Edge[outline.Count];
        var (low, high) = (outline[0], outline[0]);
        for (var i = 0; i < edges.Length; i++)
        {
            edges[i] = Edge.Between(outline[i], outline[(i + 1) % outline.Count]);
            low = Vector2.Min(low, outline[i]);
            high = Vector2.Max(high, outline[i]);
        }

        return new(edges, low, high);
    }

    /// <summary>Metres to the outline, negative inside.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float DistanceTo(float x, float z)
    {
        var distance = float.MinValue;
        foreach (var edge in _edges) distance = MathF.Max(distance, edge.X * x + edge.Z * z - edge.Offset);
        return distance;
    }

    /// <summary>A line with its outward direction.</summary>
    private readonly record struct Edge(float X, float Z, float Offset)
    {
        public static Edge Between(Vector2 from, Vector2 to)
        {
            var way = Vector2.Normalize(to - from);
            return new(way.Y, -way.X, way.Y * from.X - way.X * from.Y);
        }
    }
}
