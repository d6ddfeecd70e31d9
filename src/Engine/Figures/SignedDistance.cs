using static System.MathF;

namespace Arena.Engine.Figures;

/// <summary>
/// Distance of a point from the edge of a flat shape, negative inside. Costumes are painted with these, so that their
/// borders are sharp however coarse the mesh is.
/// </summary>
public static class SignedDistance
{
    public static float ToSegment(float x, float y, float fromX, float fromY, float toX, float toY)
    {
        var (alongX, alongY) = (toX - fromX, toY - fromY);
        x -= fromX;
        y -= fromY;
        var share = Math.Clamp((x * alongX + y * alongY) / (alongX * alongX + alongY * alongY), 0, 1);
        x -= alongX * share;
        y -= alongY * share;
        return Sqrt(x * x + y * y);
    }

    /// <param name="points">x and y of one after the other.</param>
    public static float ToPath(float x, float y, params ReadOnlySpan<float> points)
    {
        var least = float.MaxValue;
        for (var i = 0; i + 3 < points.Length; i += 2)
            least = Min(least, ToSegment(x, y, points[i], points[i + 1], points[i + 2], points[i + 3]));
        return least;
    }

    public static float ToDiamond(float x, float y, float halfWidth, float halfHeight) =>
        (Abs(x) / halfWidth + Abs(y) / halfHeight - 1) * halfWidth * halfHeight / Sqrt(halfWidth * halfWidth + halfHeight * halfHeight);

    public static float ToBox(float x, float y, float halfWidth, float halfHeight) => Max(Abs(x) - halfWidth, Abs(y) - halfHeight);

    public static float ToDisc(float x, float y, float radius) => Sqrt(x * x + y * y) - radius;

    /// <summary>A star with five points, the first one up.</summary>
    public static float ToStar(float x, float y, float outer, float inner)
    {
        const float Sector = 2 * PI / 5;
        var turn = Atan2(x, y) / Sector;
        var (sin, cos) = SinCos(Abs(turn - Round(turn)) * Sector);
        var (innerSin, innerCos) = SinCos(Sector / 2);
        var (edgeX, edgeY) = (inner * innerSin, inner * innerCos - outer);
        var fromCentre = Sqrt(x * x + y * y);
        return (fromCentre * sin * -edgeY + (fromCentre * cos - outer) * edgeX) / Sqrt(edgeX * edgeX + edgeY * edgeY);
    }

    /// <summary>From the edge of a band about a height.</summary>
    public static float ToBand(float value, float middle, float halfWidth) => Abs(value - middle) - halfWidth;

    /// <summary>From the middle of the nearest of many lines at equal steps.</summary>
    public static float ToLines(float value, float step) => Abs((value / step % 1 + 1) % 1 - 0.5f) * step;
}
