namespace Arena.Engine.Maths;

/// <summary>Angles in degrees. Yaw 0 looks north (+z) and grows clockwise, like a compass.</summary>
public static class Angles
{
    public const float ToDegrees = 180 / MathF.PI;
    public const float ToRadians = MathF.PI / 180;

    /// <summary>The same angle in [0, 360).</summary>
    public static float Wrap(float angle)
    {
        var wrapped = angle - 360 * MathF.Floor(angle / 360);
        return wrapped >= 360 ? 0 : wrapped;
    }

    /// <summary>The same angle in (-180, 180].</summary>
    public static float WrapSigned(float angle)
    {
        var wrapped = Wrap(angle);
        return wrapped > 180 ? wrapped - 360 : wrapped;
    }

    /// <summary>The shortest turn from one bearing to another.</summary>
    public static float Difference(float from, float to) => WrapSigned(to - from);

    public static float Lerp(float from, float to, float share) => from + Difference(from, to) * Math.Clamp(share, 0, 1);

    /// <summary>Compass bearing of a direction, in (-180, 180].</summary>
    public static float BearingOf(Vector3 direction) => WrapSigned(MathF.Atan2(direction.X, direction.Z) * ToDegrees);

    public static Vector3 DirectionOf(float bearing) => new(MathF.Sin(bearing * ToRadians), 0, MathF.Cos(bearing * ToRadians));
}
