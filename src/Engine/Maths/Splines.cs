using System.Numerics;

namespace Arena.Engine.Maths;

public static class Splines
{
    /// <summary>A point between the second and the third of four, on a round way through all of them.</summary>
    public static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float share) =>
        0.5f * (2 * from + (to - before) * share
            + (2 * before - 5 * from + 4 * to - after) * (share * share)
            + (3 * from - before - 3 * to + after) * (share * share * share));
}
