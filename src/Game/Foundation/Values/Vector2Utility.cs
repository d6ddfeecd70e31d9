namespace Arena.Game.Foundation.Values;

/// <summary>Pairs of numbers that mean a range, written in either order, or a direction on the ground.</summary>
public static class Vector2Utility
{
    public static float Min(this Vector2 range) => MathF.Min(range.X, range.Y);
    public static float Max(this Vector2 range) => MathF.Max(range.X, range.Y);
    public static float MedianPosition(this Vector2 range) => (range.X + range.Y) / 2;

    /// <summary>Both ends are included.</summary>
    public static bool IsBetween(this Vector2 range, float value) => range.Min() <= value && value <= range.Max();

    public static float GetRandom(this Vector2 range, RandomSource random) => random.Range(range.X, range.Y);

    public static bool IsZero(this Vector2 vector) => vector.LengthSquared() < Vectors.ShortestDirection * Vectors.ShortestDirection;

    /// <summary>0 points right, 90 degrees up.</summary>
    public static Vector2 Vector2FromAngle(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * Angles.ToRadians);
        return new(cos, sin);
    }

    /// <summary>
    /// The point on the border of a rectangle round the origin that lies towards a compass angle: 0 is up, 90 right, 45 the corner.
    /// </summary>
    public static Vector2 GetPointOnRect(Vector2 size, float angle)
    {
        var (x, y) = MathF.SinCos(angle * Angles.ToRadians);
        return new Vector2(x, y) * size / (2 * MathF.Max(MathF.Abs(x), MathF.Abs(y)));
    }

    /// <summary>A direction on the ground as one of the world: x stays, y becomes z.</summary>
    public static Vector3 OnGround(this Vector2 direction) => new(direction.X, 0, direction.Y);

    /// <summary>The ground part of a direction of the world.</summary>
    public static Vector2 ToGround(this Vector3 direction) => new(direction.X, direction.Z);
}
