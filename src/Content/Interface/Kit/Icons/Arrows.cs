/*
 * Builds a ring segment around the origin and joins a triangular head to its end.
 */
using Arena.Engine.Interface.Vectors;

namespace Arena.Content.Interface.Kit.Icons;

internal static class Arrows
{
    /// <summary>A bent arrow along a circle.</summary>
    public static Shape Around(float radius, float width, float start, float sweep, float head = 13)
    {
        var (sine, cosine) = MathF.SinCos((start + sweep) * Engine.Maths.Angles.ToRadians);
        var (x, y) = (cosine * radius, sine * radius);
        // At an end angle of 0 the head's base spans radius ± 13 and its tip lies 16.25 further
        // along y.
        return Shapes.Ring(0, 0, radius, width, start, sweep).With(Shapes.Outline(
            1.5f, x + cosine * head, y + sine * head, x - sine * head * 1.25f, y + cosine * head * 1.25f, x - cosine * head, y - sine * head));
    }
}
