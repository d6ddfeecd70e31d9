namespace Arena.Engine.Effects;

/// <summary>
/// Flat triangles as one eye sees them. Draw ink first and colour after: later triangles lie on top of earlier ones,
/// and the depth of the scene hides both.
/// </summary>
/// <param name="capacity">The most corners of triangles.</param>
public sealed class EffectCanvas(int capacity = 24_000)
{
    /// <summary>A smaller hole would be nothing but a blot.</summary>
    private const float SmallestHole = 0.16f;

    private float _pixel;

    public TriangleBuffer Triangles { get; } = new(capacity);

    /// <summary>What is written in place of a word.</summary>
    public IReadOnlyDictionary<string, string>? Wording { get; set; }

    public Vector3 Eye { get; private set; }
    public Vector3 Right { get; private set; } = Vector3.UnitX;
    public Vector3 Up { get; private set; } = Vector3.UnitY;
    public Vector3 Forward { get; private set; } = Vector3.UnitZ;

    /// <summary>Direction to the light on solid pieces.</summary>
    public Vector3 Light { get; private set; } = Vector3.UnitY;

    public void Begin(Vector3 eye, Quaternion turn, float fieldOfView, float pictureHeight, Vector3 light)
    {
        Triangles.Clear();
        Eye = eye;
        (Right, Up, Forward) = (turn.Right(), turn.Up(), turn.Forward());
        _pixel = 2 * MathF.Tan(fieldOfView * Angles.ToRadians / 2) / pictureHeight;
        Light = light;
    }

    /// <summary>Width of the fighters' own ink at this distance.</summary>
    public float InkAt(Vector3 point) => 0.0125f * (0.35f + 0.65f * MathF.Min(Vector3.Distance(point, Eye) / 7, 4));

    /// <summary>Thin things keep at least this many pixels.</summary>
    public float AtLeast(Vector3 point, float width, float pixels) => MathF.Max(width, Vector3.Distance(point, Eye) * _pixel * pixels);

    /// <summary>
    /// Moves a thing nearer to the eye, or farther away, without changing its size in the picture:
    /// so it does not sink into the body that it belongs to.
    /// </summary>
    public (Vector3 Point, float Size) Pull(Vector3 point, float metres)
    {
        var way = Eye - point;
        var distance = way.Length();
        if (metres == 0 || distance < 1e-3f) return (point, 1);
        metres = MathF.Min(metres, distance * 0.6f);
        return (point + way * (metres / distance), (distance - metres) / distance);
    }

    /// <summary>A shape that looks into the eye.</summary>
    public FlatPlace Facing(Vector3 centre, float size, float angle = 0, float stretch = 1)
    {
        var (sin, cos) = MathF.SinCos(angle);
        return new(centre, Right * cos + Up * sin, Up * cos - Right * sin, size, size * stretch);
    }

    /// <summary>A shape that points along a direction of the world and turns its broad side to the eye.</summary>
    public FlatPlace Along(Vector3 centre, Vector3 direction, float length, float width) =>
        new(centre, direction, SideOf(direction, centre), length, width);

    /// <summary>Across a direction and across the view. A direction into the eye has no side of its own.</summary>
    public Vector3 SideOf(Vector3 direction, Vector3 point)
    {
        var side = Vector3.Cross(direction, Eye - point);
        var length = side.Length();
        return length > 1e-6f ? side / length : Up;
    }

    /// <summary>Fills the part of a shape between two shares of its size.</summary>
    /// <param name="grown">Metres by which both edges grow, for the ink around it.</param>
    public void Fill(FlatShape shape, in FlatPlace place, EffectColor tone, float outer = 1, float hole = 0, float grown = 0)
    {
        if (hole > SmallestHole) FillRing(shape, place, tone, outer, hole, grown);
        else FillFan(shape, place, tone, outer, grown);
    }

    public void Triangle(Vector3 a, Vector3 b, Vector3 c, EffectColor tone)
    {
        var first = Triangles.Begin(3, 1, tone);
        if (first < 0) return;
        Triangles.Corner(a, tone);
        Triangles.Corner(b, tone);
        Triangles.Corner(c, tone);
        Triangles.Triangle(first, first + 1, first + 2);
    }

    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, EffectColor tone)
    {
        var first = Triangles.Begin(4, 2, tone);
        if (first < 0) return;
        Triangles.Corner(a, tone);
        Triangles.Corner(b, tone);
        Triangles.Corner(c, tone);
        Triangles.Corner(d, tone);
        Triangles.Triangle(first, first + 1, first + 2);
        Triangles.Triangle(first, first + 2, first + 3);
    }

    private void FillFan(FlatShape shape, in FlatPlace place, EffectColor tone, float outer, float grown)
    {
        var count = shape.Points.Length;
        var middle = Triangles.Begin(count + 1, count, tone);
        if (middle < 0) return;
        Triangles.Corner(place.Centre, tone);
        for (var i = 0; i < count; i++) Triangles.Corner(Edge(shape, place, i, outer, grown), tone);
        for (var i = 1; i <= count; i++) Triangles.Triangle(middle, middle + i, middle + (i == count ? 1 : i + 1));
    }

    private void FillRing(FlatShape shape, in FlatPlace place, EffectColor tone, float outer, float hole, float grown)
    {
        var count = shape.Points.Length;
        var first = Triangles.Begin(count * 2, count * 2, tone);
        if (first < 0) return;

        // Ink grows into the hole only as far as there is room for it.
        var inwards = -grown * Math.Clamp((hole - 0.2f) * 3, 0, 1);
        for (var i = 0; i < count; i++)
        {
            Triangles.Corner(Edge(shape, place, i, outer, grown), tone);
            Triangles.Corner(Edge(shape, place, i, hole, inwards), tone);
        }

        for (var i = 0; i < count; i++)
        {
            int at = first + i * 2, next = first + (i + 1 == count ? 0 : i + 1) * 2;
            Triangles.Triangle(at, next, at + 1);
            Triangles.Triangle(next, next + 1, at + 1);
        }
    }

    private static Vector3 Edge(FlatShape shape, in FlatPlace place, int index, float share, float grown)
    {
        var point = shape.Points[index];
        var ink = shape.Corners[index] * grown;
        return place.Centre
            + place.Right * (point.X * place.Width * share + ink.X)
            + place.Up * (point.Y * place.Height * share + ink.Y);
    }
}
