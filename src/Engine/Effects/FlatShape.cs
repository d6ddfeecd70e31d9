namespace Arena.Engine.Effects;

/// <summary>
/// An outline around its own centre, one unit large. Every ray from the centre meets it once, so it can be filled as a fan
/// and opened from the inside as a ring.
/// </summary>
public sealed class FlatShape
{
    /// <summary>Ink at a sharp corner reaches at most so many widths outwards.</summary>
    private const float LongestCorner = 2.4f;

    private readonly Vector2[] _points;
    private readonly Vector2[] _outwards;

    public FlatShape(params Vector2[] points)
    {
        _points = points;
        _outwards = new Vector2[points.Length];
        for (var i = 0; i < points.Length; i++)
            _outwards[i] = Outwards(points[(i + points.Length - 1) % points.Length], points[i], points[(i + 1) % points.Length]);
    }

    public ReadOnlySpan<Vector2> Points => _points;

    /// <summary>Where each corner moves when a line of width 1 is laid around the shape.</summary>
    public ReadOnlySpan<Vector2> Corners => _outwards;

    /// <summary>From pairs of x and y, counterclockwise.</summary>
    public static FlatShape Polygon(params float[] coordinates)
    {
        var points = new Vector2[coordinates.Length / 2];
        for (var i = 0; i < points.Length; i++) points[i] = new(coordinates[i * 2], coordinates[i * 2 + 1]);
        return new(points);
    }

    /// <param name="valleys">How far from the centre the valleys lie.</param>
    /// <param name="wildness">0 is even; 1 gives spikes of very different length.</param>
    public static FlatShape Star(int spikes, float valleys, float wildness, int seed)
    {
        var random = new Random(seed);
        var points = new Vector2[spikes * 2];
        for (var i = 0; i < spikes; i++)
        {
            var length = i % 2 == 0 ? 1 : 1 - wildness;
            var spike = (i + (random.NextSingle() - 0.5f) * wildness * 0.7f) / spikes;
            points[i * 2] = At(spike, length * (1 - random.NextSingle() * wildness * 0.4f));
            var valley = (i + 0.5f + (random.NextSingle() - 0.5f) * wildness * 0.3f) / spikes;
            points[i * 2 + 1] = At(valley, valleys * (1 - random.NextSingle() * wildness * 0.3f));
        }

        return new(points);
    }

    /// <summary>Round with soft lobes: puffs, puddles. A depth of 0 gives a circle.</summary>
    public static FlatShape Blob(int corners, int lobes, float depth, int seed)
    {
        var random = new Random(seed);
        var points = new Vector2[corners];
        float large = random.NextSingle() * 6, small = random.NextSingle() * 6;
        for (var i = 0; i < corners; i++)
        {
            var angle = i * MathF.Tau / corners;
            var dent = 0.5f + 0.35f * MathF.Cos(lobes * angle + large) + 0.15f * MathF.Cos((lobes + 2) * angle + small);
            points[i] = At(i / (float)corners, 1 - depth * dent);
        }

        return new(points);
    }

    /// <summary>Arms of uneven length, each through the same corners: splashes, cracks.</summary>
    /// <param name="arm">Corners of the arm with this number: place along the circle in arms, distance from the centre.</param>
    public static FlatShape Arms(int count, Func<int, IEnumerable<(float Place, float Distance)>> arm)
    {
        var points = new List<Vector2>();
        for (var i = 0; i < count; i++)
            foreach (var (place, distance) in arm(i))
                points.Add(At((i + place) / count, distance));
        return new([.. points]);
    }

    private static Vector2 At(float turn, float distance)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        return new Vector2(cos, sin) * distance;
    }

    private static Vector2 Outwards(Vector2 before, Vector2 corner, Vector2 after)
    {
        var (first, second) = (Vector2.Normalize(corner - before), Vector2.Normalize(after - corner));
        var (right, next) = (new Vector2(first.Y, -first.X), new Vector2(second.Y, -second.X));
        var way = (right + next) / MathF.Max(0.12f, 1 + Vector2.Dot(right, next));
        var length = way.Length();
        return length > LongestCorner ? way * (LongestCorner / length) : way;
    }
}
