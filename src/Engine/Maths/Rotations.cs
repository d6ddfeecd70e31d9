namespace Arena.Engine.Maths;

/// <summary>Rotations of the left-handed world: x right, y up, z forward; positive yaw turns right, positive pitch looks down.</summary>
public static class Rotations
{
    /// <summary>From pitch (x), yaw (y) and roll (z) in degrees; roll is applied first, yaw last.</summary>
    public static Quaternion Euler(float pitch, float yaw, float roll) =>
        Quaternion.CreateFromYawPitchRoll(yaw * Angles.ToRadians, pitch * Angles.ToRadians, roll * Angles.ToRadians);

    public static Quaternion Euler(Vector3 degrees) => Euler(degrees.X, degrees.Y, degrees.Z);

    /// <summary>Pitch, yaw and roll, each in [0, 360).</summary>
    public static Vector3 ToEuler(this Quaternion rotation)
    {
        var forward = rotation.Forward();
        var pitch = MathF.Atan2(-forward.Y, MathF.Sqrt(forward.X * forward.X + forward.Z * forward.Z)) * Angles.ToDegrees;
        float yaw, roll;
        if (MathF.Abs(forward.Y) > 0.99999f)
        {
            // Looking straight up or down, yaw and roll are the same turn: call it yaw.
            var right = rotation.Right();
            yaw = MathF.Atan2(-right.Z, right.X) * Angles.ToDegrees;
            roll = 0;
        }
        else
        {
            yaw = Angles.BearingOf(forward);
            roll = MathF.Atan2(rotation.Right().Y, rotation.Up().Y) * Angles.ToDegrees;
        }

        return new(Angles.Wrap(pitch), Angles.Wrap(yaw), Angles.Wrap(roll));
    }

    public static Vector3 Forward(this Quaternion rotation) => Vector3.Transform(Vector3.UnitZ, rotation);
    public static Vector3 Up(this Quaternion rotation) => Vector3.Transform(Vector3.UnitY, rotation);
    public static Vector3 Right(this Quaternion rotation) => Vector3.Transform(Vector3.UnitX, rotation);

    public static Quaternion Look(Vector3 forward) => Look(forward, Vector3.UnitY);

    /// <summary>Looks along a direction with the head towards <paramref name="up"/>; no direction gives no turn.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        forward = forward.NormalizedOrZero();
        if (forward == Vector3.Zero) return Quaternion.Identity;
        var right = Vector3.Cross(up, forward).NormalizedOrZero();
        if (right == Vector3.Zero) return Between(Vector3.UnitZ, forward);
        var head = Vector3.Cross(forward, right);
        return Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0,
            head.X, head.Y, head.Z, 0,
            forward.X, forward.Y, forward.Z, 0,
            0, 0, 0, 1)));
    }

    /// <summary>The shortest turn that takes one direction to another.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        from = from.NormalizedOrZero();
        to = to.NormalizedOrZero();
        if (from == Vector3.Zero || to == Vector3.Zero) return Quaternion.Identity;
        var share = 1 + Vector3.Dot(from, to);
        if (share > 1e-6f) return Quaternion.Normalize(new(Vector3.Cross(from, to), share));

        // Half a turn, about any axis that stands upright on the direction.
        var axis = Vector3.Cross(from, MathF.Abs(from.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX);
        return new(Vector3.Normalize(axis), 0);
    }

    public static Quaternion About(Vector3 axis, float degrees) =>
        Quaternion.CreateFromAxisAngle(axis.NormalizedOrZero(), degrees * Angles.ToRadians);

    public static Quaternion NormalizedOrIdentity(this Quaternion rotation) =>
        rotation.LengthSquared() > 1e-10f ? Quaternion.Normalize(rotation) : Quaternion.Identity;

    /// <summary>Angle between two rotations in degrees.</summary>
    public static float Angle(Quaternion from, Quaternion to) =>
        2 * MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(from, to)))) * Angles.ToDegrees;

    public static Quaternion Towards(Quaternion from, Quaternion to, float degrees)
    {
        var angle = Angle(from, to);
        return angle <= degrees ? to : Quaternion.Slerp(from, to, degrees / angle);
    }
}
