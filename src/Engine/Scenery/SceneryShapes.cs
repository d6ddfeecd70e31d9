namespace Arena.Engine.Scenery;

/// <summary>
/// The bodies that all parts consist of. Positions name the middle of a body's foot. Ink draws an outline around a body and lets it
/// throw a shadow; flat details on its faces go without. What glows has its full colour in any light.
/// </summary>
public static class SceneryShapes
{
    /// <summary>Above this height undersides are seen.</summary>
    private const float EyeHeight = 1.6f;

    /// <summary>High beams would lay broad dark stripes over the ground, and small things mere dirt.</summary>
    private const float HighestCaster = 5.5f;

    private const float SmallestCaster = 0.02f;

    /// <summary>Lower edges of upright faces are darker: things stand on the ground instead of floating.</summary>
    private const float FootShade = 0.80f;

    private const float RoundFootShade = 0.86f;

    // Corner numbers: 1 = right, 2 = top, 4 = back. The underside comes last, so that it can be left out.
    private static readonly int[][] BoxFaces = [[0, 1, 3, 2], [5, 4, 6, 7], [1, 5, 7, 3], [4, 0, 2, 6], [2, 3, 7, 6], [4, 5, 1, 0]];

    /// <param name="top">Width of the upper face as a share of the lower one, and its depth if <paramref name="topDepth"/>
    /// is left out.</param>
    public static void Box(
        this Spot spot, float x, float y, float z, float width, float height, float depth, Paint paint,
        bool ink = true, bool glow = false, float top = 1, float? topDepth = null)
    {
        Span<Vector3> corners = stackalloc Vector3[8];
        for (var i = 0; i < 8; i++)
        {
            var isTop = (i & 2) != 0;
            corners[i] = spot.ToWorld(new(
                x + ((i & 1) - 0.5f) * width * (isTop ? top : 1),
                y + (isTop ? height : 0),
                z + ((i >> 2) - 0.5f) * depth * (isTop ? topDepth ?? top : 1)));
        }

        var hasUnderside = spot.IsTilted || corners[0].Y > EyeHeight;
        Block(spot, corners, paint, ink, glow, hasUnderside);
        if (ink && !glow && y < HighestCaster && width * height * depth > SmallestCaster) Cast(spot, corners);
    }

    /// <summary>A square bar between two points of the spot.</summary>
    public static void Beam(this Spot spot, Vector3 from, Vector3 to, float thickness, Paint paint, bool ink = true)
    {
        var way = Vector3.Normalize(to - from);
        var side = Vector3.Normalize(Vector3.Cross(MathF.Abs(way.Y) > 0.9f ? Vector3.UnitZ : Vector3.UnitY, way)) * thickness / 2;
        var up = Vector3.Cross(way, side);
        Span<Vector3> corners = stackalloc Vector3[8];
        for (var i = 0; i < 8; i++)
            corners[i] = spot.ToWorld(((i & 4) != 0 ? to : from) + side * ((i & 1) * 2 - 1) + up * ((i & 2) - 1));
        Block(spot, corners, paint, ink, glow: false, hasUnderside: true);
    }

    /// <summary>A body of eight corners, numbered 1 = right, 2 = top, 4 = back.</summary>
    public static void Block(this Spot spot, ReadOnlySpan<Vector3> corners, Paint paint, bool ink, bool glow, bool hasUnderside)
    {
        var count = hasUnderside ? 6 : 5;
        for (var i = 0; i < count; i++)
        {
            var face = BoxFaces[i];
            Face(spot, corners[face[0]], corners[face[1]], corners[face[2]], corners[face[3]], paint.Value, glow, FootShade);
        }

        if (ink) Outline(spot, corners, hasUnderside);
    }

    /// <summary>Ink around eight corners, numbered as those of a block.</summary>
    public static void Outline(this Spot spot, ReadOnlySpan<Vector3> corners, bool hasUnderside = true)
    {
        Span<int> numbers = stackalloc int[8];
        for (var i = 0; i < 8; i++)
            numbers[i] = Ink(spot, corners[i], Vector3.Transform(new((i & 1) * 2 - 1, (i & 2) - 1, (i & 4) / 2 - 1), spot.Turn));
        var count = hasUnderside ? 6 : 5;
        for (var i = 0; i < count; i++)
        {
            var face = BoxFaces[i];
            spot.Draft.Ink.Quad(spot.Group, numbers[face[0]], numbers[face[1]], numbers[face[2]], numbers[face[3]]);
        }
    }

    /// <summary>
    /// An upright cylinder, or a cone when <paramref name="top"/>, the upper radius as a share of the lower one, is small.
    /// </summary>
    public static void Drum(
        this Spot spot, float x, float y, float z, float radius, float height, Paint paint,
        int sides = 12, float top = 1, bool ink = true, bool glow = false)
    {
        Span<Vector3> low = stackalloc Vector3[sides];
        Span<Vector3> high = stackalloc Vector3[sides];
        for (var i = 0; i < sides; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / sides);
            low[i] = spot.ToWorld(new(x + cos * radius, y, z + sin * radius));
            high[i] = spot.ToWorld(new(x + cos * radius * top, y + height, z + sin * radius * top));
        }

        var hasUnderside = spot.IsTilted || low[0].Y > EyeHeight;
        for (var i = 0; i < sides; i++)
        {
            var next = (i + 1) % sides;
            Face(spot, low[i], low[next], high[next], high[i], paint.Value, glow, RoundFootShade);
            if (i is 0 || next is 0) continue;
            if (top > 0.05f) Face(spot, high[0], high[i], high[next], high[next], paint.Value, glow);
            if (hasUnderside) Face(spot, low[0], low[next], low[i], low[i], paint.Value, glow);
        }

        if (!ink) return;
        DrumOutline(spot, low, high);
        if (!glow && radius > 0.1f) Cast(spot, [.. low, .. high]);
    }

    /// <summary>A lantern, a bush, a fruit: lighter above than below.</summary>
    /// <param name="low">The colour of the underside.</param>
    public static void Ball(
        this Spot spot, float x, float y, float z, float radius, float height, Paint paint, Paint low, bool glow = true, int sides = 8)
    {
        const int rows = 4;
        ReadOnlySpan<float> glowing = [0, 0.5f, 1, 0.65f, 0];
        var middle = spot.ToWorld(new(x, y, z));
        for (var row = 0; row < rows; row++)
            for (var i = 0; i < sides; i++)
            {
                var (a, b) = (Corner(row, i, glowing), Corner(row, i + 1, glowing));
                var (c, d) = (Corner(row + 1, i + 1, glowing), Corner(row + 1, i, glowing));
                if (row == 0) (a, b, d) = (d, a, c);
                if (row == rows - 1) d = c;
                spot.Draft.Faces.Add(new(a, b, c, d, glow, spot.Group));
                spot.Draft.Ink.Quad(spot.Group, Number(a), Number(b), Number(c), Number(d));
            }

        int Number(in DraftCorner corner) => Ink(spot, corner.Position, corner.Normal);

        DraftCorner Corner(int row, int column, ReadOnlySpan<float> glowing)
        {
            var (sinUp, cosUp) = MathF.SinCos(MathF.PI * ((float)row / rows - 0.5f));
            var (sin, cos) = MathF.SinCos(MathF.Tau * column / sides);
            var position = spot.ToWorld(new(x + cos * cosUp * radius, y + sinUp * height / 2, z + sin * cosUp * radius));
            var color = Vector3.Lerp(low.Value, paint.Value, glow ? glowing[row] : (float)row / rows);
            return new(position, Vector3.Normalize(position - middle), color, spot.Sway.At(position.Y));
        }
    }

    /// <summary>An upright disc that looks to -z.</summary>
    public static void Disc(this Spot spot, float x, float y, float z, float radius, Paint paint, bool glow = false, int sides = 16)
    {
        Vector3 Rim(int i) =>
            spot.ToWorld(new(x + MathF.Cos(MathF.Tau * i / sides) * radius, y + MathF.Sin(MathF.Tau * i / sides) * radius, z));
        for (var i = 1; i < sides - 1; i++) Face(spot, Rim(0), Rim(i), Rim(i + 1), Rim(i + 1), paint.Value, glow);
    }

    /// <summary>A face between four points of the world: its normal is (c - a) x (b - a).</summary>
    /// <param name="footShade">Brightness of the edge from a to b, if the face is upright.</param>
    public static void Face(this Spot spot, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector3 color, bool glow, float footShade = 1)
    {
        var normal = Vector3.Normalize(Vector3.Cross(c - a, b - a));
        var foot = glow || MathF.Abs(normal.Y) > 0.5f ? color : color * footShade;
        spot.Draft.Faces.Add(new(Corner(a, foot), Corner(b, foot), Corner(c, color), Corner(d, color), glow, spot.Group));

        DraftCorner Corner(Vector3 position, Vector3 paint) => new(position, normal, paint, spot.Sway.At(position.Y));
    }

    /// <summary>Lets a body darken the ground. Houses don't, or evenings would be dark, and so neither do the signs on them.</summary>
    public static void Cast(this Spot spot, ReadOnlySpan<Vector3> corners)
    {
        if (spot.Origin.Y > -0.5f && !SceneryGroups.IsFar(spot.Group)) spot.Draft.Cast(corners, spot.Group);
    }

    private static void DrumOutline(Spot spot, ReadOnlySpan<Vector3> low, ReadOnlySpan<Vector3> high)
    {
        var (lower, upper) = (new int[low.Length], new int[low.Length]);
        for (var i = 0; i < low.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / low.Length);
            lower[i] = Ink(spot, low[i], Vector3.Transform(new(cos, -1, sin), spot.Turn));
            upper[i] = Ink(spot, high[i], Vector3.Transform(new(cos, 1, sin), spot.Turn));
        }

        for (var i = 0; i < low.Length; i++)
        {
            var next = (i + 1) % low.Length;
            spot.Draft.Ink.Quad(spot.Group, lower[i], lower[next], upper[next], upper[i]);
        }
    }

    private static int Ink(Spot spot, Vector3 position, Vector3 outwards) =>
        spot.Draft.Ink.Add(position, Vector3.Normalize(outwards), Vector4.Zero, spot.Sway.At(position.Y));
}
