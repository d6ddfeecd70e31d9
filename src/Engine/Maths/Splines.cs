namespace Arena.Engine.Maths;

/// <summary>A round way through points: of each four, it goes from the second to the third.</summary>
public static class Splines
{
    public static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float share) =>
        new Hermite(share).Between(from, (to - before) / 2, to, (after - from) / 2);

    public static float Between(float before, float from, float to, float after, float share) =>
        new Hermite(share).Between(from, (to - before) / 2, to, (after - from) / 2);
}
