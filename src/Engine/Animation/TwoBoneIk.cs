namespace Arena.Engine.Animation;

/// <summary>Solves an arm or a leg: two bones that reach from a joint to a target.</summary>
internal static class TwoBoneIk
{
    /// <summary>Place of the elbow or knee. A target out of reach is moved to where the limb can go.</summary>
    public static Vector3 Bend(Vector3 start, ref Vector3 target, float upper, float lower, Vector3 bendTowards)
    {
        var way = target - start;
        var distance = way.Length();
        var direction = distance < 1e-4f ? Vector3.UnitZ : way / distance;
        distance = Math.Clamp(distance, MathF.Abs(upper - lower) + 0.06f, (upper + lower) * 0.997f);
        target = start + direction * distance;

        var side = bendTowards - direction * Vector3.Dot(bendTowards, direction);
        side = side.LengthSquared() < 1e-6f ? Vector3.UnitY : Vector3.Normalize(side);
        var along = (upper * upper - lower * lower + distance * distance) / (2 * distance);
        var out2 = MathF.Max(0, upper * upper - along * along);
        return start + direction * along + side * MathF.Sqrt(out2);
    }

    /// <summary>
    /// To which side the joint points. The wish counts too: an almost straight limb would spin about itself otherwise.
    /// </summary>
    public static Vector3 Side(Vector3 start, Vector3 joint, Vector3 end, Vector3 wish)
    {
        var bend = joint - (start + end) / 2;
        if (bend.LengthSquared() < 1e-5f) bend = wish;
        return Vector3.Normalize(bend) * 0.7f + Vector3.Normalize(wish) * 0.3f;
    }

    /// <summary>How a bone lies in the bind pose, for <see cref="Turn"/>.</summary>
    public static Matrix4x4 Rest(Vector3 along, Vector3 side) => Matrix4x4.Transpose(Frame(along, side));

    /// <summary>The rotation that takes a bone from its rest to these directions.</summary>
    public static Quaternion Turn(in Matrix4x4 rest, Vector3 along, Vector3 side) =>
        Quaternion.CreateFromRotationMatrix(rest * Frame(along, side));

    private static Matrix4x4 Frame(Vector3 along, Vector3 side)
    {
        var x = Vector3.Normalize(along);
        var y = Vector3.Normalize(side - x * Vector3.Dot(side, x));
        var z = Vector3.Cross(x, y);
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
    }
}
