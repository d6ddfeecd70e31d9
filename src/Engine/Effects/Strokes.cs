namespace Arena.Engine.Effects;

/// <summary>Lines that turn their broad side to the eye.</summary>
public static class Strokes
{
    /// <summary>A straight stroke that may taper.</summary>
    public static void Line(this EffectCanvas canvas, Vector3 from, Vector3 to, float startWidth, float endWidth, EffectColor tone)
    {
        var way = to - from;
        if (way.LengthSquared() < 1e-8f) return;
        var side = canvas.SideOf(way, (from + to) / 2) / 2;
        canvas.Quad(from + side * startWidth, to + side * endWidth, to - side * endWidth, from - side * startWidth, tone);
    }

    public static void InkedLine(
        this EffectCanvas canvas, Vector3 from, Vector3 to, float width, EffectColor tone, EffectColor ink, float edge)
    {
        var way = to - from;
        if (way.LengthSquared() < 1e-8f) return;
        var overlap = Vector3.Normalize(way) * edge;
        canvas.Line(from - overlap, to + overlap, width + 2 * edge, width + 2 * edge, ink);
        canvas.Line(from, to, width, width, tone);
    }

    /// <summary>A band through many points, each with its own width.</summary>
    /// <param name="grown">Metres of ink on both sides.</param>
    /// <param name="shift">Metres that the whole band lies beside its points.</param>
    public static void Band(
        this EffectCanvas canvas, ReadOnlySpan<Vector3> points, ReadOnlySpan<float> widths,
        EffectColor tone, float grown = 0, float shift = 0)
    {
        var count = points.Length;
        if (count < 2) return;
        var triangles = canvas.Triangles;
        var first = triangles.Begin(count * 2, count * 2 - 2, tone);
        if (first < 0) return;
        for (var i = 0; i < count; i++)
        {
            var direction = points[Math.Min(i + 1, count - 1)] - points[Math.Max(i - 1, 0)];
            var side = canvas.SideOf(direction, points[i]);
            var half = widths[i] / 2 + (widths[i] > 0 ? grown : grown * 0.4f);
            triangles.Corner(points[i] + side * (shift + half), tone);
            triangles.Corner(points[i] + side * (shift - half), tone);
            if (i == 0) continue;
            var corner = first + i * 2;
            triangles.Triangle(corner - 2, corner, corner + 1);
            triangles.Triangle(corner - 2, corner + 1, corner - 1);
        }
    }
}
