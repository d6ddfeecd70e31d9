using System.Runtime.CompilerServices;

namespace Arena.Engine.Interface.Vectors;

/// <summary>
/// Printed dots on a grid that is turned by 45 degrees. Their size changes from one place to another, beyond which it stays;
/// sizes are shares of the step, and at 1 neighbours have long run together.
/// </summary>
public readonly record struct Halftone(float Step, Vector2 From, Vector2 To, float Large = 0.98f, float Small = 0.05f)
{
    /// <summary>Smaller dots only look like dirt.</summary>
    private const float SmallestRadius = 0.5f;

    /// <summary>How much of a small square at a place is covered, from 0 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float CoverageAt(Vector2 place, float squareSize)
    {
        // Seen along its own axes, the grid's dots lie on whole numbers.
        var (along, across) = (MathF.Round((place.X + place.Y) / Step), MathF.Round((place.X - place.Y) / Step));
        var dot = new Vector2(along + across, along - across) * (Step / 2);
        var way = To - From;
        var share = Math.Clamp(Vector2.Dot(dot - From, way) / way.LengthSquared(), 0, 1);
        var radius = (Large + (Small - Large) * share) * Step / 2;
        return radius < SmallestRadius ? 0 : Math.Clamp((radius - Vector2.Distance(place, dot)) / squareSize + 0.5f, 0, 1);
    }
}
