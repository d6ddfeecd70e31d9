/*
 * Gives the shapes of a ground's recipe as signed distances, so one layer type can draw them all.
 * GroundPaint wraps each in a ShapeLayer, whose struct constraint they meet as value types. Frames
 * and stripes build on a rectangle's distance and bounds; the others work from their own measures.
 */
namespace Arena.Engine.Scenery;

/// <summary>A flat shape, known by the distance in metres to its outline: negative inside, positive outside.</summary>
internal interface IGroundShape
{
    /// <summary>Nothing of the shape lies beyond.</summary>
    (Vector2 Low, Vector2 High) Bounds { get; }

    float DistanceTo(float x, float z);
}

internal readonly record struct DiscShape(float X, float Z, float Radius) : IGroundShape
{
    public (Vector2 Low, Vector2 High) Bounds => (new(X - Radius, Z - Radius), new(X + Radius, Z + Radius));
    public float DistanceTo(float x, float z) => MathF.Sqrt((x - X) * (x - X) + (z - Z) * (z - Z)) - Radius;
}

internal readonly record struct RingShape(float Radius, float Width) : IGroundShape
{
    public (Vector2 Low, Vector2 High) Bounds => (new(-Radius - Width / 2), new(Radius + Width / 2));
    public float DistanceTo(float x, float z) => MathF.Abs(MathF.Sqrt(x * x + z * z) - Radius) - Width / 2;
}

internal readonly record struct RectangleShape(float X, float Z, float Width, float Depth) : IGroundShape
{
    public (Vector2 Low, Vector2 High) Bounds => (new(X - Width / 2, Z - Depth / 2), new(X + Width / 2, Z + Depth / 2));
    /// <summary>
    /// The larger overshoot of the two axes; diagonally off a corner that is less than the true
    /// distance, but the sign holds.
    /// </summary>
    public float DistanceTo(float x, float z) => MathF.Max(MathF.Abs(x - X) - Width / 2, MathF.Abs(z - Z) - Depth / 2);
}

internal readonly record struct FrameShape(RectangleShape Middle, float Line) : IGroundShape
{
    public (Vector2 Low, Vector2 High) Bounds => (Middle.Bounds.Low - new Vector2(Line / 2), Middle.Bounds.High + new Vector2(Line / 2));
    /// <summary>
    /// Folding the distance at the outline lays the line half inside and half outside, hence the
    /// wider bounds.
    /// </summary>
    public float DistanceTo(float x, float z) => MathF.Abs(Middle.DistanceTo(x, z)) - Line / 2;
}

internal readonly record struct StripesShape(RectangleShape Area, float Pitch) : IGroundShape
{
    public (Vector2 Low, Vector2 High) Bounds => Area.Bounds;

    public float DistanceTo(float x, float z)
    {
        var turn = (x + z) / Pitch;
        // Bars fill the middle half of each turn: fraction 0.5 gives -0.175 pitches, 0 gives
        // +0.175. The 0.7 approximates 1/√2, since x + z grows √2 times as fast as the distance
        // across a bar.
        var fromBar = (MathF.Abs(turn - MathF.Floor(turn) - 0.5f) - 0.25f) * Pitch * 0.7f;
        return MathF.Max(Area.DistanceTo(x, z), fromBar);
    }
}

internal readonly record struct SpokesShape(int Count, float From, float To, float Width) : IGroundShape
{
    public (Vector2 Low, Vector2 High) Bounds => (new(-To), new(To));

    public float DistanceTo(float x, float z)
    {
        var radius = MathF.Sqrt(x * x + z * z);
        var along = MathF.Max(radius - To, From - radius);
        if (along > Width) return along;
        var turn = MathF.Atan2(x, z) / MathF.Tau * Count;
        // Arc length to the nearest spoke: with 8 spokes, 50° is turn 1.11, so 5° off, or 0.52 m
        // at radius 6.
        var aside = MathF.Abs(turn - MathF.Round(turn)) * MathF.Tau / Count * radius;
        return MathF.Max(aside - Width / 2, along);
    }
}

internal readonly record struct LineShape(Vector2 From, Vector2 To, float Width) : IGroundShape
{
    public (Vector2 Low, Vector2 High) Bounds =>
        (Vector2.Min(From, To) - new Vector2(Width / 2), Vector2.Max(From, To) + new Vector2(Width / 2));

    public float DistanceTo(float x, float z)
    {
        var way = To - From;
        var point = new Vector2(x, z) - From;
        // Clamping to the segment rounds the ends. From and To must differ, since their squared
        // distance divides.
        var share = Math.Clamp(Vector2.Dot(point, way) / way.LengthSquared(), 0, 1);
        return (point - way * share).Length() - Width / 2;
    }
}
