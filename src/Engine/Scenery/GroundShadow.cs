using System.Runtime.CompilerServices;

namespace Arena.Engine.Scenery;

/// <summary>What a solid thing throws onto the ground: a convex outline, kept as its edges.</summary>
public sealed class GroundShadow
{
    private readonly Edge[] _edges;

    private GroundShadow(Edge[] edges, Vector2 low, Vector2 high, int group) => (_edges, Low, High, Group) = (edges, low, high, group);

    public Vector2 Low { get; }
    public Vector2 High { get; }

    /// <summary>The part of the place that throws it.</summary>
    public int Group { get; }

    /// <summary>Follows the corners along the light down to the ground. Returns null if no area is left.</summary>
    public static GroundShadow? Of(ReadOnlySpan<Vector3> corners, Vector3 sun, int group = SceneryGroups.Middle)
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

        return new(edges, low, high, group);
    }

    /// <summary>Metres to the outline, negative inside.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public float DistanceTo(float x, float z)
    {
        var distance = float.MinValue;
        foreach (var edge in _edges) distance = MathF.Max(distance, edge.X * x + edge.Z * z - edge.Offset);
        return distance;
    }

    /// <summary>Deepens the shadow in a row of pixels.</summary>
    /// <param name="row">Where they lie.</param>
    /// <param name="depths">For each pixel; half of the full depth is the outline.</param>
    /// <param name="edge">Metres over which the depth rises from 0 to 1.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Darken(in GroundRow row, Span<float> depths, float edge)
    {
        if (row.Z < Low.Y - edge || row.Z > High.Y + edge) return;
        var (first, end) = row.Columns(Low.X - edge, High.X + edge);
        for (var i = first; i < end; i++) depths[i] = MathF.Max(depths[i], 0.5f - DistanceTo(row.XOf(i), row.Z) / edge);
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
