using System.Numerics;

namespace Arena.Engine.Animation;

/// <summary>Turns as poses write them: degrees leaning forward, turned right, leaning left.</summary>
internal static class Angles
{
    public static Quaternion ToRotation(Vector3 turn)
    {
        const float Radians = MathF.PI / 180;
        return Quaternion.CreateFromYawPitchRoll(turn.Y * Radians, turn.X * Radians, turn.Z * Radians);
    }

    /// <summary>The same turn, whole circles added so that it lies next to another one.</summary>
    public static Vector3 Nearest(Vector3 turn, Vector3 to) =>
        new(Nearest(turn.X, to.X), Nearest(turn.Y, to.Y), Nearest(turn.Z, to.Z));

    private static float Nearest(float turn, float to) => turn + 360 * MathF.Round((to - turn) / 360);
}
