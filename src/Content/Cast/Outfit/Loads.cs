/*
 * Places packs, a crate, a boiler and an antenna behind the torso. The loads first ask BehindTorso
 * for the depth of the back at about chest height, then subtract an offset, so they move out with
 * a broader figure. Blocks, pipes and bottles all use the OnBack weighting, which keeps a load and
 * its fittings moving together.
 */
namespace Arena.Content.Cast.Outfit;

/// <summary>Things carried on the back.</summary>
public static class Loads
{
    private static readonly Weighting OnBack = Limbs.Between(Bone.UpperChest, Bone.Chest, 0.3f);

    /// <summary>A soldier's pack.</summary>
    public static void Pack(FigureBuilder figure)
    {
        // The offset is slightly less than the block's half depth of 0.088, so the pack sinks
        // 0.003 into the back and leaves no gap.
        var back = BehindTorso(figure, 1.30f) - 0.085f;
        figure.Add(Block(figure, new(0, 1.28f, back), new(0.150f, 0.20f, 0.088f), Swatch.Second));
        // The lid spans 1.468 to 1.536 and the pack ends at 1.48, so they overlap and no seam
        // opens.
        figure.Add(Block(figure, new(0, 1.502f, back), new(0.144f, 0.034f, 0.084f), Swatch.Suit));
    }

    public static void Antenna(FigureBuilder figure)
    {
        // So thin a rod is dropped entirely at low detail.
        if (figure.Detail < 0.35f) return;
        var back = BehindTorso(figure, 1.30f) - 0.10f;
        // The foot at 1.46 lies below the pack's top edge of 1.48, so the rod appears to grow out
        // of a pack worn with it.
        figure.Add(TubeShapes.Hose(
            [new(0.11f, 1.46f, back), new(0.13f, 1.74f, back), new(0.16f, 2.02f, back - 0.04f)], [0.014f, 0.010f, 0.006f],
            Vector3.UnitX, Swatch.Black, OnBack, segments: 4));
    }

    /// <summary>A crate with three bottles.</summary>
    public static void BottleCrate(FigureBuilder figure)
    {
        var back = BehindTorso(figure, 1.28f) - 0.115f;
        figure.Add(Block(figure, new(0, 1.27f, back), new(0.185f, 0.150f, 0.105f), Swatch.Wood));
        // The feet differ in height and depth, so the bottles do not stand in a straight row.
        AddBottle(figure, new(-0.115f, 1.39f, back + 0.02f));
        AddBottle(figure, new(0, 1.43f, back - 0.03f));
        AddBottle(figure, new(0.115f, 1.37f, back + 0.02f));
    }

    /// <summary>A boiler with two chimneys.</summary>
    public static void Boiler(FigureBuilder figure)
    {
        var back = BehindTorso(figure, 1.30f) - 0.10f;
        // Taking Y as the side stands the rings upright. Strung along X, they form a drum lying
        // across the back, whose tiny end rings close it.
        CrossSection Across(float side, float size) =>
            new(new(side, 1.40f, back), 0.175f * size, 0.165f * size, 0.165f * size) { Side = Vector3.UnitY };
        figure.Add(new(
            [Across(-0.27f, 0.03f), Across(-0.27f, 0.80f), Across(-0.235f, 1), Across(0.235f, 1),
                Across(0.27f, 0.80f), Across(0.27f, 0.03f)],
            figure.Segments(14), OnBack)
        {
            Swatch = Swatch.Suit,
        });
        AddChimney(figure, height: 1.98f, back - 0.02f, isLeft: false);
        AddChimney(figure, height: 2.12f, back - 0.02f, isLeft: true);
    }

    private static void AddChimney(FigureBuilder figure, float height, float back, bool isLeft)
    {
        // The pipe leans outwards by a tenth of its height above 1.5: at 1.98 its centre is at
        // 0.165 + 0.048 = 0.213. It starts at 1.48, inside the drum, which reaches up to 1.575.
        CrossSection At(float y, float radius) => new(new(0.165f + (y - 1.5f) * 0.10f, y, back), radius);
        // The pipe widens near the top, and its last ring drops inside the rim to form the mouth.
        CrossSection[] pipe =
        [
            At(1.48f, 0.060f), At(height - 0.13f, 0.056f), At(height - 0.12f, 0.076f), At(height - 0.02f, 0.080f), At(height, 0.066f),
            At(height - 0.01f, 0.02f),
        ];
        // The embers start inside the pipe and close 0.008 above its rim, so the glow shows from
        // the side as well.
        CrossSection[] embers = [At(height - 0.03f, 0.058f), At(height + 0.006f, 0.054f), At(height + 0.008f, 0.01f)];
        figure.Add(new(pipe, figure.Segments(10), OnBack) { Swatch = Swatch.GunSteel, IsLeft = isLeft });
        figure.Add(new(embers, 7, OnBack) { Swatch = Swatch.Glow, IsLeft = isLeft });
    }

    private static void AddBottle(FigureBuilder figure, Vector3 foot)
    {
        // A bottle consists of several tubes, and passing OnBack makes them move with the crate.
        foreach (var tube in Weapons.BottleAt(foot, Vector3.UnitY, Vector3.UnitX, 1.05f, OnBack, figure.Detail)) figure.Add(tube);
    }

    private static Tube Block(FigureBuilder figure, Vector3 centre, Vector3 half, Swatch swatch) =>
        TubeShapes.Block(centre, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ, half, swatch, OnBack, figure.Detail < 0.7f);

    /// <summary>
    /// Turns the torso's backward reach into a negative Z. Callers subtract from it to move away
    /// from the body.
    /// </summary>
    private static float BehindTorso(FigureBuilder figure, float height) => -figure.TorsoAt(height).Back;
}
