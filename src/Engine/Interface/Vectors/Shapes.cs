/*
 * Builds closed outlines from lines and curves. Box, Outline and Star work out corners for
 * Polygon, which can round them; Ring and Sector are put together from Arc, and Oval writes its
 * four curves directly. Box, Oval and Star run clockwise on the screen, as y goes down, so one
 * that is to cut a hole in another must be reversed first.
 */
namespace Arena.Engine.Interface.Vectors;

/// <summary>Ready figures.</summary>
public static class Shapes
{
    /// <summary>Length of the handles of a curve that follows a quarter of a circle.</summary>
    private const float Roundness = 0.5523f;

    public static Shape Polygon(params ReadOnlySpan<Vector2> corners) => Polygon(corners, 0);

    /// <summary>Corners are cut by the radius at most, and rounded.</summary>
    public static Shape Polygon(ReadOnlySpan<Vector2> corners, float radius)
    {
        var shape = new Shape();
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = corners[i];
            // The cut begins on the edge to the corner before and ends on the edge to the next;
            // the index wraps round at both ends of the list. With a radius of 0 both points are
            // the corner itself, and no bend is added.
            var start = Towards(corner, corners[(i + corners.Length - 1) % corners.Length], radius);
            var end = Towards(corner, corners[(i + 1) % corners.Length], radius);
            if (i == 0) shape.Move(start.X, start.Y);
            else shape.Line(start.X, start.Y);
            if (radius > 0) shape.Bend(corner.X, corner.Y, end.X, end.Y);
        }

        return shape.Close();
    }

    /// <summary>From numbers in pairs: x, y, x, y, …</summary>
    public static Shape Outline(float radius, params ReadOnlySpan<float> numbers)
    {
        var corners = new Vector2[numbers.Length / 2];
        for (var i = 0; i < corners.Length; i++) corners[i] = new(numbers[i * 2], numbers[i * 2 + 1]);
        return Polygon(corners, radius);
    }

    public static Shape Box(float x, float y, float width, float height, float radius = 0) =>
        Outline(radius, x, y, x + width, y, x + width, y + height, x, y + height);

    public static Shape Circle(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static Shape Oval(float x, float y, float across, float down)
    {
        var (a, b) = (across * Roundness, down * Roundness);
        return new Shape().Move(x + across, y)
            .Curve(x + across, y + b, x + a, y + down, x, y + down)
            .Curve(x - a, y + down, x - across, y + b, x - across, y)
            .Curve(x - across, y - b, x - a, y - down, x, y - down)
            .Curve(x + a, y - down, x + across, y - b, x + across, y)
            .Close();
    }

    /// <summary>A band along a circle, from an angle over a sweep, both in degrees and clockwise from the right.</summary>
    public static Shape Ring(float x, float y, float radius, float width, float start = 0, float sweep = 360)
    {
        var (outer, inner) = (radius + width / 2, radius - width / 2);
        var shape = new Shape();
        Arc(shape, x, y, outer, start, sweep, isFirst: true);
        // A full ring is two closed outlines, the inner running backwards to cut the hole. A
        // shorter one is a single outline: along the outer arc, a line inwards, and back along the
        // inner arc.
        if (sweep >= 360) shape.Close();
        Arc(shape, x, y, inner, start + sweep, -sweep, isFirst: sweep >= 360);
        return shape.Close();
    }

    /// <summary>A slice of a disc.</summary>
    public static Shape Sector(float x, float y, float radius, float start, float sweep)
    {
        var shape = new Shape().Move(x, y);
        Arc(shape, x, y, radius, start, sweep, isFirst: false);
        return shape.Close();
    }

    /// <summary>Rays of one length, the notches between them reaching in to a share of it.</summary>
    public static Shape Star(float x, float y, float radius, int rays, float notch, float degrees = 0)
    {
        var corners = new Vector2[rays * 2];
        // Even corners are tips and odd ones notches, 180 / rays degrees apart: with 5 rays, every
        // 36 degrees. The 90 taken off makes the first ray point up.
        for (var i = 0; i < corners.Length; i++)
            corners[i] = new Vector2(x, y) + Towards(i * 180f / rays - 90 + degrees) * (i % 2 == 0 ? radius : radius * notch);
        return Polygon(corners, 1);
    }

    private static void Arc(Shape shape, float x, float y, float radius, float start, float sweep, bool isFirst)
    {
        // No curve spans more than 45 degrees, so 100 degrees make three parts. The lower limit of
        // one keeps a sweep of 0 from dividing by zero.
        var parts = Math.Max(1, (int)MathF.Ceiling(MathF.Abs(sweep) / 45));
        var part = sweep / parts;
        // Handle length with which a cubic curve follows a circle. A negative sweep makes it
        // negative, which turns the handles round for the way back.
        var handle = radius * 4 / 3 * MathF.Tan(part * Angles.ToRadians / 4);
        var center = new Vector2(x, y);
        for (var i = 0; i <= parts; i++)
        {
            var to = center + Towards(start + part * i) * radius;
            if (i == 0)
            {
                if (isFirst) shape.Move(to.X, to.Y);
                else shape.Line(to.X, to.Y);
                continue;
            }

            var from = center + Towards(start + part * (i - 1)) * radius;
            var first = from + Towards(start + part * (i - 1) + 90) * handle;
            var second = to - Towards(start + part * i + 90) * handle;
            shape.Curve(first.X, first.Y, second.X, second.Y, to.X, to.Y);
        }
    }

    /// <summary>Clockwise from the right.</summary>
    private static Vector2 Towards(float degrees)
    {
        var (sine, cosine) = MathF.SinCos(degrees * Angles.ToRadians);
        return new(cosine, sine);
    }

    private static Vector2 Towards(Vector2 from, Vector2 to, float distance)
    {
        var length = Vector2.Distance(from, to);
        // Points closer than this give no usable direction. A cut stops just short of half the
        // edge, so that those of two neighbours can't cross: on an edge of 4, a radius of 5 cuts
        // 1.99.
        return length < 1e-4f ? from : from + (to - from) * Math.Min(distance / length, 0.4975f);
    }
}
