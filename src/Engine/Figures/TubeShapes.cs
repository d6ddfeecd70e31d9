using static System.MathF;

namespace Arena.Engine.Figures;

/// <summary>Simple bodies for gear and weapons, written as tubes.</summary>
public static class TubeShapes
{
    /// <summary>A tube along points, closed at both ends.</summary>
    /// <param name="wide">Where the tube is at its full radius; across it is flattened by <paramref name="flatness"/>.</param>
    public static Tube Hose(
        ReadOnlySpan<Vector3> points, ReadOnlySpan<float> radii, Vector3 wide, Swatch swatch,
        Weighting weights, int segments = 6, float flatness = 1)
    {
        var rings = new List<CrossSection>();
        for (var i = 0; i < points.Length; i++)
        {
            var along = Vector3.Normalize(points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)]);
            var side = Vector3.Normalize(wide - along * Vector3.Dot(wide, along));
            var ring = new CrossSection(points[i], radii[i], radii[i] * flatness, radii[i] * flatness)
            {
                Side = side,
                Ahead = Vector3.Cross(side, along),
            };
            if (i == 0) rings.Add(ring.Closed());
            rings.Add(ring);
            if (i == points.Length - 1 && radii[i] > 0.004f) rings.Add(ring.Closed());
        }

        return new([.. rings], segments, weights) { Swatch = swatch };
    }

    /// <summary>A straight tube.</summary>
    public static Tube Rod(Vector3 from, Vector3 to, float radius, Vector3 wide, Swatch swatch, Weighting weights, int segments = 7) =>
        Hose([from, to], [radius, radius], wide, swatch, weights, segments);

    /// <summary>An egg about an axis.</summary>
    public static Tube Egg(
        CrossSection middle, Vector3 axis, float halfLength, Swatch swatch, Weighting weights, int segments, int rings = 7)
    {
        var all = new CrossSection[rings];
        for (var i = 0; i < rings; i++)
        {
            var (sin, cos) = SinCos(-PI / 2 + PI * i / (rings - 1));
            all[i] = middle.Closed(Max(0.02f, cos)) with { Centre = middle.Centre + axis * (sin * halfLength) };
        }

        return new(all, segments, weights) { Swatch = swatch };
    }

    /// <summary>A block with softened corners, or a plain one where there is less detail.</summary>
    /// <param name="half">Half its size along its side, its own up and its front.</param>
    /// <param name="taper">Size of its upper end against the lower.</param>
    public static Tube Block(
        Vector3 centre, Vector3 side, Vector3 up, Vector3 front, Vector3 half, Swatch swatch,
        Weighting weights, bool isPlain, float taper = 1)
    {
        if (isPlain)
        {
            // Four corners of a ring lie on its axes, so the axes point to the block's edges.
            var toEdge = side * half.X + front * half.Z;
            var toNextEdge = front * half.Z - side * half.X;
            CrossSection Square(float height, float size) =>
                new(centre + up * (height * half.Y), size) { Side = toEdge, Ahead = toNextEdge };
            return new([Square(-1, 0.01f), Square(-1, 1), Square(1, taper), Square(1, 0.01f)], 4, weights) { Swatch = swatch };
        }

        CrossSection Soft(float height, float size) => new(centre + up * (height * half.Y), half.X * size, half.Z * size, half.Z * size)
        {
            Side = side,
            Ahead = front,
            Squareness = 9,
        };
        var corner = Min(0.012f / half.Y, 0.2f);
        return new(
            [Soft(-1, 0.02f), Soft(-1, 0.86f), Soft(corner - 1, 1), Soft(1 - corner, taper), Soft(1, taper * 0.86f), Soft(1, 0.02f)],
            8, weights)
        {
            Swatch = swatch,
        };
    }
}
