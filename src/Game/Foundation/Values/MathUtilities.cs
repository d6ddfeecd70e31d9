namespace Arena.Game.Foundation.Values;

public static class MathUtilities
{
    /// <summary>Starts fast and ends softly.</summary>
    public static float Sinerp(float start, float end, float value) => Mix(start, end, MathF.Sin(value * MathF.PI / 2));

    /// <summary>Starts softly and ends fast.</summary>
    public static float Coserp(float start, float end, float value) => Mix(start, end, 1 - MathF.Cos(value * MathF.PI / 2));

    /// <summary>Starts and ends softly.</summary>
    public static float CoSinLerp(float start, float end, float value) => Mix(start, end, Ease.Smooth(value));

    /// <summary>A point of an ellipse that stands upright. Angle 0 is its top, 90 degrees its right.</summary>
    public static Vector3 GetEllipsePoint(float radiusX, float radiusY, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return new(sin * radiusX, cos * radiusY, 0);
    }

    /// <summary>Which way is out at a point of an ellipse.</summary>
    public static Vector2 GetEllipseNormal(Vector2 radius, Vector2 point) =>
        new Vector2(point.X * radius.Y / radius.X, point.Y * radius.X / radius.Y).NormalizedOrZero();

    /// <summary>Truncates and saturates. Not-a-number gives 0 and, unlike a cast, positive infinity gives the smallest integer.</summary>
    public static int ToInt(float value) => float.IsPositiveInfinity(value) ? int.MinValue : (int)value;

    /// <summary>Returns exactly the target once it is within one step.</summary>
    public static float MoveTowards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.CopySign(step, to - from);

    private static float Mix(float start, float end, float share) => start + (end - start) * Math.Clamp(share, 0, 1);
}
