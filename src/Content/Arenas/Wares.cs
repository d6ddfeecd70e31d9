/*
 * Supplies the breakable props, each as a name, a size and two drawing functions, one for the
 * whole thing and one for what is left of it. The broken look starts with Planks, to which barrels
 * add a fallen hoop and fruit boxes scattered fruit. Crate is one shared Prop, while Barrel and
 * FruitBox build a new one for the colours they are given.
 */
namespace Arena.Content.Arenas;

/// <summary>The things that break. Each arena has them in its own colours.</summary>
public static class Wares
{
    private static readonly Paint BoxWood = 0xD9A25E;

    public static Prop Crate { get; } = new(
        "crate", new(0.9f, 0.88f, 0.9f),
        static spot => spot.Crate(0.85f),
        static spot => Planks(spot, 3, SceneryColors.Wood));

    public static Prop Barrel(Paint paint, Paint hoop) => new(
        "barrel", new(0.68f, 0.9f, 0.68f),
        spot => WholeBarrel(spot, paint, hoop),
        spot =>
        {
            Planks(spot, 4, paint);
            spot.Drum(0.1f, 0.02f, 0, 0.36f, 0.05f, hoop);
        });

    public static Prop FruitBox(Paint fruit, Paint other) => new(
        "fruit", new(0.88f, 0.5f, 0.64f),
        spot => WholeFruitBox(spot, fruit, other),
        spot =>
        {
            Planks(spot, 5, BoxWood);
            for (var i = 0; i < 7; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 0.95f + 0.3f);
                // The remainder of i * 3 by 7 takes each value from 0 to 6 once, in the order 0,
                // 3, 6, 2, 5, 1, 4. Neighbours therefore lie at uneven distances, from 0.42 to
                // 0.78, instead of on a ring or a spiral.
                var distance = 0.42f + i * 3 % 7 * 0.06f;
                Fruit(spot, sin * distance, 0.11f, cos * distance, i % 3 == 0 ? other : fruit);
            }
        });

    private static void WholeBarrel(Spot spot, Paint paint, Paint hoop)
    {
        // The three drums meet without a step: 0.3 * 1.13 is about the middle radius of 0.34, and
        // 0.34 * 0.88 leads back to 0.3. The hoops, slightly wider at 0.352, cover both joints.
        spot.Drum(0, 0, 0, 0.3f, 0.3f, paint, top: 1.13f);
        spot.Drum(0, 0.3f, 0, 0.34f, 0.3f, paint);
        spot.Drum(0, 0.6f, 0, 0.34f, 0.3f, paint, top: 0.88f);
        spot.Drum(0, 0.26f, 0, 0.352f, 0.08f, hoop, ink: false);
        spot.Drum(0, 0.58f, 0, 0.352f, 0.08f, hoop, ink: false);
    }

    private static void WholeFruitBox(Spot spot, Paint fruit, Paint other)
    {
        spot.Box(0, 0, 0, 0.86f, 0.34f, 0.62f, BoxWood);
        spot.Box(0, 0.12f, 0, 0.88f, 0.05f, 0.64f, BoxWood.Darker(0.35f), ink: false);
        // Two rows of four, with i / 4 as the row. The test comes to i % 4 < 2, so each row has
        // two of either colour.
        for (var i = 0; i < 8; i++)
            Fruit(spot, (i % 4 - 1.5f) * 0.2f, 0.38f + i % 3 * 0.02f, (i / 4 - 0.5f) * 0.27f, (i * 5 & 3) < 2 ? fruit : other);
    }

    private static void Fruit(Spot spot, float x, float y, float z, Paint paint) =>
        spot.Ball(x, y, z, 0.125f, 0.25f, paint, paint.Mix(0x401030, 0.35f), glow: false, sides: 6);

    /// <summary>A heap of boards, flat on the ground.</summary>
    private static void Planks(Spot spot, int seed, Paint paint)
    {
        // A fixed seed gives the same heap each time. Every board takes five numbers in turn, so
        // one more or one fewer changes all boards after it.
        var random = new Random(seed);
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.9f + random.NextSingle() * 0.5f);
            var distance = 0.16f + random.NextSingle() * 0.42f;
            var plank = spot
                .At(sin * distance, 0.03f + i * 0.015f, cos * distance, random.NextSingle() * 360)
                .Tilted(5.7f * (i % 3 - 1), 6.9f * (i % 2));
            plank.Box(
                0, 0, 0, 0.12f + random.NextSingle() * 0.08f, 0.045f, 0.44f + random.NextSingle() * 0.34f,
                i % 2 == 0 ? paint : paint.Mix(SceneryColors.OldWood, 0.35f));
        }
    }
}
