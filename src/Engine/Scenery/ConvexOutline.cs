namespace Arena.Engine.Scenery;

/// <summary>The rubber band around points of the ground.</summary>
internal static class ConvexOutline
{
    /// <summary>Its corners, against the clock as seen with x to the right and z up. The points are sorted on the way.</summary>
    public static List<Vector2> Around(Span<Vector2> points)
    {
        points.Sort(static (one, other) => one.X != other.X ? one.X.CompareTo(other.X) : one.Y.CompareTo(other.Y));
        var outline = new List<Vector2>();
        if (points.IsEmpty) return outline;
        foreach (var point in points) Extend(outline, point, 1);
        var lower = outline.Count;
        for (var i = points.Length - 2; i >= 0; i--) Extend(outline, points[i], lower);
        outline.RemoveAt(outline.Count - 1);
        return outline;
    }

    private static void Extend(List<Vector2> outline, Vector2 point, int keep)
    {
        const float flat = 1e-6f;
        while (outline.Count > keep && Cross(outline[^1] - outline[^2], point - outline[^1]) <= flat) outline.RemoveAt(outline.Count - 1);
        outline.Add(point);
    }

    private static float Cross(Vector2 one, Vector2 other) => one.X * other.Y - one.Y * other.X;
}
