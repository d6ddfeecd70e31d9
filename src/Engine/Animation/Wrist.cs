namespace Arena.Engine.Animation;

/// <summary>A hand against its forearm, in degrees: lifted to the thumb, bent to the palm, twisted.</summary>
public static class Wrist
{
    /// <summary>Out of the right fist on the thumb's side, in the bind pose.</summary>
    private static readonly Vector3 ThumbSide = new(Skeleton.RightArmDirection.Y, -Skeleton.RightArmDirection.X, 0);

    public static Quaternion ToRotation(Vector3 bend, float side)
    {
        if (bend == default) return Quaternion.Identity;
        var arm = side < 0 ? Skeleton.LeftArmDirection : Skeleton.RightArmDirection;
        var across = Vector3.Cross(arm, Vector3.UnitZ) * side;
        return Rotations.About(arm, bend.Z * side)
            * Rotations.About(across, bend.X * side)
            * Rotations.About(Vector3.UnitZ, -bend.Y * side);
    }

    /// <summary>The bend of the right wrist that points what it holds in a direction, whatever the forearm does.</summary>
    /// <param name="forearm">Its rotation.</param>
    /// <param name="forward">Where the fist points.</param>
    /// <param name="up">Where the thumb's side looks.</param>
    public static Vector3 Pointing(Quaternion forearm, Vector3 forward, Vector3 up)
    {
        var arm = Skeleton.RightArmDirection;
        var across = Vector3.Cross(arm, Vector3.UnitZ);
        var hand = Quaternion.Conjugate(forearm) * TwoBoneIk.Turn(TwoBoneIk.Rest(arm, ThumbSide), forward, up);
        var palm = Vector3.Transform(Vector3.UnitZ, hand);
        var fist = Vector3.Transform(arm, hand);
        return new Vector3(
            MathF.Asin(Math.Clamp(-Vector3.Dot(palm, arm), -1, 1)),
            -MathF.Atan2(Vector3.Dot(Vector3.Transform(across, hand), arm), Vector3.Dot(fist, arm)),
            MathF.Atan2(Vector3.Dot(palm, across), Vector3.Dot(palm, Vector3.UnitZ))) * Angles.ToDegrees;
    }
}
