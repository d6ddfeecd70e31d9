/*
 * Turns a Sky into one mesh with two groups: group 0 holds the colour rings, stars, corona and sun
 * or moon, and CloudGroup holds clouds and streaks. Build runs the steps one after another on a
 * shared mesh builder, and every corner goes through Add. Places are given as a bearing and a
 * height, both angles in radians, which Direction turns into a unit vector. Stars, clouds and
 * streaks draw from the same random source in that order, so another number of stars also changes
 * the clouds.
 */
namespace Arena.Engine.Scenery;

/// <summary>
/// The sky as a small dome around the eye: flat colours in its corners, and the size of the printed dots in their alpha.
/// Most of the change lies just above the horizon, because play sees no higher.
/// </summary>
public static class SkyDome
{
    /// <summary>Clouds are a group of their own, so that they can drift.</summary>
    public const int CloudGroup = 1;

    private const int Segments = 24;
    private const float Radius = 10;
    private const float InnerRadius = 9;

    internal static SceneryMesh Build(Sky sky, RandomSource random)
    {
        var mesh = new SceneryMeshBuilder();
        AddColors(mesh, sky);
        for (var i = 0; i < sky.Stars; i++)
        {
            var star = Direction(random.Value * MathF.Tau, 0.12f + random.Value * 0.9f);
            AddDisc(mesh, 0, star, new(0.0022f + random.Value * 0.0025f, 0.004f), 0xFFF3D0, 4);
        }

        // Corona and disc share direction and distance and so lie in one plane; only the order of
        // adding puts the disc after its glow.
        if (sky.Corona is { } corona) AddDisc(mesh, 0, sky.Disc, new(sky.DiscSize * 1.5f), corona, 48);
        if (sky.Disc != Vector3.Zero) AddDisc(mesh, 0, sky.Disc, new(sky.DiscSize), sky.DiscPaint, 48);
        // Each cloud keeps to its own share of the circle: with 4 clouds and random values from 0
        // to 1, the second lies between 90 and 144 degrees.
        for (var i = 0; i < sky.Clouds; i++) AddCloud(mesh, sky, random, (i + random.Value * 0.6f) / sky.Clouds * MathF.Tau);
        for (var i = 0; i < sky.Streaks; i++) AddStreak(mesh, sky, random, (i + random.Value * 0.7f) / sky.Streaks * MathF.Tau);
        return mesh.Build();
    }

    private static void AddColors(SceneryMeshBuilder mesh, Sky sky)
    {
        var (low, middle, high) = (sky.Low.Value, sky.Middle.Value, sky.High.Value);
        ReadOnlySpan<(float Height, Vector3 Color, float DotSize)> rings =
        [
            (-1.5f, low, 0),
            (-0.02f, low, 0.10f),
            (0.05f, Vector3.Lerp(low, middle, 0.6f), 0.13f),
            (0.11f, middle, 0.20f),
            (0.23f, Vector3.Lerp(middle, high, 0.72f), 0.40f),
            (0.42f, high, 0.52f),
            (1.57f, high * 0.9f, 0.52f),
        ];
        var before = 0;
        for (var ring = 0; ring < rings.Length; ring++)
        {
            var (height, color, dotSize) = rings[ring];
            var first = 0;
            // Makes 25 corners for 24 segments: the last falls on the place of the first, so the
            // ring closes without an index that wraps around.
            for (var i = 0; i <= Segments; i++)
            {
                var corner = Add(mesh, Direction(MathF.Tau * i / Segments, height) * Radius, new(color, dotSize));
                // Relies on Add giving consecutive numbers, so that before + i is the corner below
                // this one. The lowest ring has nothing below it and makes no quads.
                if (i == 0) first = corner;
                else if (ring > 0) mesh.Quad(0, before + i - 1, before + i, corner, corner - 1);
            }

            before = first;
        }
    }

    /// <summary>A flat comic cloud: a shaded belly, then white heaps.</summary>
    private static void AddCloud(SceneryMeshBuilder mesh, Sky sky, RandomSource random, float bearing)
    {
        const int count = 5;
        var height = 0.10f + random.Value * 0.34f;
        var size = 0.035f + random.Value * 0.04f;
        Span<Vector3> heaps = stackalloc Vector3[count];
        for (var i = 0; i < count; i++)
        {
            var fromMiddle = i - count / 2;
            // Without the random part the middle heap is 1.25 times the size and the outermost
            // 0.59 times.
            heaps[i] = new(
                fromMiddle * size * 1.25f,
                random.Value * size * 0.25f,
                size * (1.25f - MathF.Abs(fromMiddle) * 0.33f + random.Value * 0.25f));
        }

        // All bellies come before the first white heap, so none is added over a neighbour's white.
        // A belly reaches 0.28 + 0.72 = 1.0 of its heap's size down, the white only 0.66, and the
        // rest shows as shade.
        var belly = sky.CloudPaint.Mix(sky.Middle, 0.45f);
        foreach (var heap in heaps)
            AddDisc(mesh, CloudGroup, Direction(bearing + heap.X, height + heap.Y - heap.Z * 0.28f),
                new(heap.Z * 1.18f, heap.Z * 0.72f), belly, 18);
        foreach (var heap in heaps)
            AddDisc(mesh, CloudGroup, Direction(bearing + heap.X, height + heap.Y),
                new(heap.Z * 1.12f, heap.Z * 0.66f), sky.CloudPaint, 18);
    }

    /// <summary>Two or three lines that overlap.</summary>
    private static void AddStreak(SceneryMeshBuilder mesh, Sky sky, RandomSource random, float bearing)
    {
        var height = 0.07f + random.Value * 0.2f;
        for (var i = random.Range(2, 4); i > 0; i--)
        {
            var length = 0.08f + random.Value * 0.12f;
            // Lines lie 0.011 apart and are at least 0.0064 high to either side of their middle,
            // so neighbours overlap in height.
            var direction = Direction(bearing + (random.Value - 0.5f) * 0.2f, height + i * 0.011f);
            AddDisc(mesh, CloudGroup, direction, new(length, 0.004f + length * 0.03f), sky.CloudPaint, 20);
        }
    }

    /// <summary>
    /// The radius counts at distance 1 from the eye: 0.1 reaches about 5.7 degrees to each side.
    /// The direction may have any length, but must be neither zero nor upright, or there is no
    /// right to normalize.
    /// </summary>
    private static void AddDisc(SceneryMeshBuilder mesh, int group, Vector3 direction, Vector2 radius, Paint paint, int corners)
    {
        var forward = Vector3.Normalize(direction);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, forward));
        var up = Vector3.Cross(forward, right);
        var color = new Vector4(paint.Value, 0);
        var first = 0;
        for (var i = 0; i < corners; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / corners);
            var corner = Add(mesh, (forward + right * (cos * radius.X) + up * (sin * radius.Y)) * InnerRadius, color);
            if (i == 0) first = corner;
            // A fan around the first corner: the 4 corners of a star give 2 triangles, a diamond.
            if (i > 1) mesh.Triangle(group, first, corner - 1, corner);
        }
    }

    private static int Add(SceneryMeshBuilder mesh, Vector3 position, Vector4 color) =>
        mesh.Add(position, Vector3.Zero, color, Vector2.Zero);

    private static Vector3 Direction(float bearing, float height)
    {
        var (sin, cos) = MathF.SinCos(bearing);
        var flat = MathF.Cos(height);
        return new(sin * flat, MathF.Sin(height), cos * flat);
    }
}
