/*
 * Defines the flat outlines that effect parts use as their Shape, each built once when the class
 * is first needed. Simple ones come from figures given to FlatShape, others from corners written
 * by hand, and Splat and Cracks from arms bent by a seeded Random. The seeds are fixed, so a shape
 * looks the same in every run.
 */
namespace Arena.Content.Effects;

/// <summary>The game's own shapes. The last figure of a star or a blob is its seed: another one, another face.</summary>
internal static class EffectShapes
{
    public static readonly FlatShape SmallStar = FlatShape.Star(7, 0.44f, 0.30f, 3);
    public static readonly FlatShape Star = FlatShape.Star(9, 0.46f, 0.38f, 8);
    public static readonly FlatShape LargeStar = FlatShape.Star(12, 0.50f, 0.42f, 5);
    public static readonly FlatShape HugeStar = FlatShape.Star(16, 0.60f, 0.42f, 11);
    public static readonly FlatShape Spark = FlatShape.Star(4, 0.20f, 0.45f, 2);
    public static readonly FlatShape Glint = FlatShape.Star(4, 0.16f, 0, 1);
    public static readonly FlatShape FivePoints = FlatShape.Star(5, 0.45f, 0, 1);

    public static readonly FlatShape Puff = FlatShape.Blob(20, 4, 0.09f, 4);
    public static readonly FlatShape Puddle = FlatShape.Blob(48, 4, 0.26f, 3);
    public static readonly FlatShape JaggedRing = FlatShape.Star(28, 0.88f, 0.14f, 6);

    /// <summary>
    /// Corners are pairs of x and y. The tip is at (1, 0) and the rest mirrors across the x axis,
    /// so move a corner together with its twin.
    /// </summary>
    public static readonly FlatShape Flare = FlatShape.Polygon(
        1, 0, 0.30f, 0.20f, 0.42f, 0.52f, 0.02f, 0.30f, -0.22f, 0.34f,
        -0.16f, 0, -0.22f, -0.34f, 0.02f, -0.30f, 0.42f, -0.52f, 0.30f, -0.20f);

    /// <summary>
    /// Twelve corners, with 0.34 as half the width of both bars.
    /// </summary>
    public static readonly FlatShape Plus = FlatShape.Polygon(
        1, -0.34f, 1, 0.34f, 0.34f, 0.34f, 0.34f, 1, -0.34f, 1, -0.34f, 0.34f,
        -1, 0.34f, -1, -0.34f, -0.34f, -0.34f, -0.34f, -1, 0.34f, -1, 0.34f, -0.34f);

    public static readonly FlatShape Bolt = FlatShape.Polygon(
        0.30f, 1, -0.55f, -0.10f, -0.06f, -0.10f, -0.30f, -1, 0.55f, 0.16f, 0.08f, 0.16f);

    public static readonly FlatShape Splat = MakeSplat();
    public static readonly FlatShape Cracks = MakeCracks();

    /// <summary>Fingers with round ends: something wet that hit.</summary>
    private static FlatShape MakeSplat()
    {
        // One generator serves all the arms, two draws each, shift before length. Another draw or
        // another order changes the whole outline.
        var random = new Random(21);
        return FlatShape.Arms(9, _ =>
        {
            // Between -0.15 and 0.15.
            var shift = (random.NextSingle() - 0.5f) * 0.3f;
            // Between 0.68 and 1. The corner at 0.42 is not scaled, so short and long fingers
            // start from the same depth.
            var length = 0.68f + 0.32f * random.NextSingle();
            (float Place, float Distance)[] finger =
            [
                (-0.5f, 0.42f), (-0.21f, 0.58f * length), (-0.18f, 0.88f * length), (-0.08f, 0.99f * length),
                (0.08f, 0.99f * length), (0.18f, 0.88f * length), (0.21f, 0.58f * length),
            ];
            return finger.Select(corner => (corner.Place + shift, corner.Distance));
        });
    }

    /// <summary>Thin bent arms: a floor that broke.</summary>
    private static FlatShape MakeCracks()
    {
        var random = new Random(5);
        return FlatShape.Arms(9, arm =>
        {
            var length = arm % 2 == 0 ? 1 : 0.6f;
            // The middle corners lie at bend plus and minus 0.07, so 0.11 puts them at 0.04 and
            // 0.18, both to one side of the tip at 0. That makes the kink.
            var bend = random.NextSingle() < 0.5f ? -0.11f : 0.11f;
            return [(-0.5f, 0.10f), (bend - 0.07f, 0.46f * length), (0, length), (bend + 0.07f, 0.46f * length)];
        });
    }
}
