/*
 * Shapes hats from shells of stacked rings, with eggs and hoses for brims, bells and horns. A
 * shell row gives a height on the head, then the width, front and back reach, and the depth of the
 * ring's centre. Separate layers such as a band and a crown overlap in height, and the one with
 * the larger reach is the one seen. Changing a row can therefore open a gap or bury a neighbouring
 * layer.
 */
namespace Arena.Content.Cast.Outfit;

/// <summary>Head-wear decides a figure's outline more than anything else.</summary>
public static class Hats
{
    /// <summary>A fool's cap with two drooping horns and bells.</summary>
    public static void Motley(FigureBuilder figure)
    {
        // The front reach starts at 0.020 and grows to 0.112 by height 0.172, so the lower part
        // leaves the face open while the back is covered.
        figure.Shell(Swatch.Second, 14,
        [
            new(0.085, 0.086, 0.020, 0.106, -0.014),
            new(0.090, 0.100, 0.040, 0.122, -0.014),
            new(0.145, 0.104, 0.090, 0.126, -0.014),
            new(0.172, 0.104, 0.112, 0.124, -0.014),
            new(0.205, 0.092, 0.102, 0.108, -0.012),
            new(0.240, 0.062, 0.070, 0.074, -0.012),
            new(0.252, 0.006, 0.006, 0.006, -0.012),
        ]);
        // A band 0.010 wider than the cap beneath it. Its first and last rows step in to close its
        // edges against the cap.
        figure.Shell(Swatch.Accent, 14,
        [
            new(0.150, 0.104, 0.108, 0.124, -0.014),
            new(0.152, 0.114, 0.120, 0.134, -0.014),
            new(0.178, 0.114, 0.120, 0.134, -0.014),
            new(0.180, 0.102, 0.106, 0.120, -0.014),
        ]);
        figure.Add(Horn(figure, Swatch.Suit));
        // Horn builds on the right, and the flag puts this one on the left. The swatches differ,
        // so a single mirrored pair would not do.
        figure.Add(Horn(figure, Swatch.Extra) with { IsLeft = true });

        // Centred just below the horn's last point at height 0.150, so the bell's radius of 0.030
        // covers the open end. Passing its width as the height as well keeps it round.
        var bell = new CrossSection(figure.OnHead(0.292, 0.128, -0.003), 0.030f * figure.HeadSize);
        figure.AddBoth(TubeShapes.Egg(
            bell, Vector3.UnitY, bell.Width, Swatch.Accent, Limbs.On(Bone.Head), figure.Segments(7), rings: 5));
    }

    public static void FlatCap(FigureBuilder figure)
    {
        figure.Shell(Swatch.Suit, 14,
        [
            new(0.138, 0.086, 0.090, 0.100, -0.010),
            new(0.142, 0.102, 0.108, 0.116, -0.010),
            new(0.180, 0.122, 0.122, 0.128, -0.008),
            new(0.212, 0.114, 0.122, 0.118, -0.008),
            new(0.238, 0.072, 0.086, 0.074, -0.004),
            new(0.242, 0.006, 0.006, 0.006, -0.004),
        ]);
        var size = figure.HeadSize;
        // The peak reaches 0.110 + 0.072 = 0.182 ahead, while the crown's front stops near 0.114,
        // so about 0.07 sticks out. The rest is hidden inside the cap.
        var brim = new CrossSection(figure.OnHead(0, 0.150, 0.110), 0.082f * size, 0.072f * size, 0.05f * size) { Squareness = 2.6f };
        figure.Add(TubeShapes.Egg(brim, Vector3.UnitY, 0.013f * size, Swatch.DarkSuit, Limbs.On(Bone.Head), figure.Segments(9), rings: 5));
    }

    public static void Fedora(FigureBuilder figure)
    {
        figure.Shell(Swatch.Accent, 14,
        [
            new(0.150, 0.090, 0.094, 0.104, -0.010),
            new(0.152, 0.104, 0.112, 0.118, -0.010),
            new(0.182, 0.104, 0.112, 0.118, -0.010),
            new(0.184, 0.098, 0.104, 0.110, -0.010),
        ]);
        // The crown starts at 0.176, below the band's upper edge, so no gap shows. Its last row
        // drops from 0.282 back to 0.272, which dents the top.
        figure.Shell(Swatch.Extra, 12,
        [
            new(0.176, 0.094, 0.100, 0.106, -0.010),
            new(0.180, 0.100, 0.108, 0.112, -0.010),
            new(0.255, 0.088, 0.086, 0.098, -0.012),
            new(0.282, 0.064, 0.060, 0.084, -0.018),
            new(0.272, 0.010, 0.010, 0.030, -0.018),
        ]);
        // The wide rows lie at 0.136 and 0.146, lower than the inner ones at 0.150 and 0.162, so
        // the brim slopes down towards its edge.
        figure.Shell(Swatch.Extra, 14, // brim
        [
            new(0.150, 0.080, 0.085, 0.095, -0.006),
            new(0.136, 0.178, 0.196, 0.180, -0.002),
            new(0.146, 0.184, 0.202, 0.186, -0.002),
            new(0.162, 0.095, 0.100, 0.110, -0.006),
        ]);
    }

    public static void Beanie(FigureBuilder figure)
    {
        // The turned-up cuff reaches 0.190, above the crown's first row at 0.180, and hides where
        // the crown begins.
        figure.Shell(Swatch.Accent, 14,
        [
            new(0.146, 0.090, 0.096, 0.104, -0.012),
            new(0.150, 0.110, 0.118, 0.126, -0.012),
            new(0.184, 0.112, 0.120, 0.128, -0.012),
            new(0.190, 0.100, 0.106, 0.114, -0.012),
        ]);
        // The centres move from -0.012 to -0.100 as the rings shrink, so the loose top slumps
        // backwards.
        figure.Shell(Swatch.Suit, 12,
        [
            new(0.180, 0.100, 0.106, 0.114, -0.012),
            new(0.240, 0.094, 0.096, 0.112, -0.020),
            new(0.290, 0.066, 0.060, 0.090, -0.042),
            new(0.318, 0.036, 0.030, 0.060, -0.070),
            new(0.322, 0.004, 0.004, 0.010, -0.100),
        ]);
    }

    /// <summary>A hood that ends on the shoulders.</summary>
    public static void Hood(FigureBuilder figure) => figure.Shell(Swatch.Suit, 16,
    [
        new(-0.085, 0.095, 0.075, 0.105, -0.020),
        new(-0.050, 0.114, 0.082, 0.120, -0.015),
        new(0, 0.108, 0.060, 0.122, -0.012),
        new(0.060, 0.107, 0.052, 0.128, -0.012),
        new(0.120, 0.109, 0.058, 0.136, -0.012),
        new(0.175, 0.106, 0.088, 0.140, -0.012),
        new(0.215, 0.092, 0.100, 0.138, -0.014),
        new(0.252, 0.060, 0.072, 0.130, -0.024),
        new(0.274, 0.020, 0.026, 0.110, -0.040),
        new(0.278, 0.003, 0.003, 0.020, -0.110),
    ],
    (_, height) => BoneWeights.All(Bone.Head).Give(Bone.UpperChest, (1 - Engine.Maths.Ease.Smooth(-0.08f, 0.05f, height)) * 0.7f));

    /// <summary>
    /// The horn rises to 0.300 and then droops to 0.150 further out. Points and radii pair up by
    /// index, so a new point needs a radius too.
    /// </summary>
    private static Tube Horn(FigureBuilder figure, Swatch swatch)
    {
        var size = figure.HeadSize;
        return TubeShapes.Hose(
            [
                figure.OnHead(0.030, 0.195, -0.010),
                figure.OnHead(0.095, 0.275, -0.015),
                figure.OnHead(0.185, 0.300, -0.020),
                figure.OnHead(0.262, 0.245, -0.015),
                figure.OnHead(0.290, 0.150, -0.005),
            ],
            [0.078f * size, 0.068f * size, 0.052f * size, 0.034f * size, 0.016f * size],
            Vector3.UnitZ, swatch, Limbs.On(Bone.Head), segments: 7, flatness: 0.9f);
    }
}
