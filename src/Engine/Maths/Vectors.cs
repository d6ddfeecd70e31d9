namespace Arena.Engine.Maths;

public static class Vectors
{
    /// <summary>Shorter vectors have no direction.</summary>
    public const float ShortestDirection = 1e-5f;

    public static Vector3 NormalizedOrZero(this Vector3 vector)
    {
        var length = vector.Length();
        return length > ShortestDirection ? vector / length : Vector3.Zero;
    }

    public static Vector2 NormalizedOrZero(this Vector2 vector)
    {
        var length = vector.Length();
        return length > ShortestDirection ? vector / length : Vector2.Zero;
    }

    /// <summary>The same vector without its height.</summary>
    public static Vector3 Flat(this Vector3 vector) => new(vector.X, 0, vector.Z);

    /// <summary>Distance on the ground plane.</summary>
    public static float FlatDistance(Vector3 from, Vector3 to) => (to - from).Flat().Length();

    /// <summary>From a point to the nearest one between two others.</summary>
    public static float DistanceToLine(Vector3 point, Vector3 from, Vector3 to)
    {
        var line = to - from;
        var share = Vector3.Dot(point - from, line) / MathF.Max(line.LengthSquared(), 1e-9f);
        return Vector3.Distance(point, from + line * Math.Clamp(share, 0, 1));
    }

    public static Vector3 ClampLength(this Vector3 vector, float maximum)
    {
        var length = vector.Length();
        return length > maximum ? vector * (maximum / length) : vector;
    }

    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float distance)
    {
        var way = to - from;
        var length = way.Length();
        return length <= distance || length == 0 ? to : from + way * (distance / length);
    }

    /// <summary>Angle between two directions in degrees, 0 to 180; 0 when one has no direction.</summary>
    public static float Angle(Vector3 from, Vector3 to)
    {
        var lengths = MathF.Sqrt(from.LengthSquared() * to.LengthSquared());
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector3.Dot(from, to) / lengths, -1, 1)) * Angles.ToDegrees;
    }

    /// <summary>Like <see cref="Angle"/>, positive when the turn goes clockwise about the axis as seen from its tip.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) =>
        Angle(from, to) * (Vector3.Dot(axis, Vector3.Cross(from, to)) < 0 ? -1 : 1);

    public static Vector3 ProjectOnPlane(this Vector3 vector, Vector3 normal)
    {
        var length = normal.LengthSquared();
        return length < 1e-12f ? vector : vector - normal * (Vector3.Dot(vector, normal) / length);
    }
}
