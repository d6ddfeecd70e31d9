using System.Numerics;

namespace Arena.Engine.Animation;

/// <summary>A hand against its forearm, in degrees: lifted to the thumb, bent to the palm, twisted.</summary>
public static class Wrist
{
    public static Quaternion ToRotation(Vector3 bend, float side)
    {
        if (bend == default) return Quaternion.Identity;
        var arm = side < 0 ? Skeleton.LeftArmDirection : Skeleton.RightArmDirection;
        var across = Vector3.Cross(arm, Vector3.UnitZ) * side;
        return About(arm, bend.Z * side) * About(across, bend.X * side) * About(Vector3.UnitZ, -bend.Y * side);
    }

    private static Quaternion About(Vector3 axis, float degrees) =>
        Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));
}
