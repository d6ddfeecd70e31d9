/*
 * Builds armour as tubes, each a row of cross-sections with a swatch and bone weights, and adds
 * them to a FigureBuilder. Arm pieces are modelled on the right arm and its bones: AddBoth serves
 * both sides, Add alone the right, and IsLeft puts a piece on the left. Some methods take the
 * builder directly, while Pads and Gauntlets first take their measures and return a Gear that does
 * the work later. Sizes follow the figure's shoulder, arm or fist, so most pieces fit thin and
 * heavy figures alike.
 */
namespace Arena.Content.Cast.Outfit;

public static class Armour
{
    /// <summary>
    /// Shared by the shoulder pieces, which have to follow both the arm and the collar when the arm
    /// is raised.
    /// </summary>
    private static readonly Weighting OnShoulder = Limbs.Between(Bone.RightUpperArm, Bone.RightCollar, 0.38f);

    /// <summary>Line throwers on both wrists.</summary>
    public static void Launchers(FigureBuilder figure) => figure.AddBoth(TubeShapes.Hose(
        [figure.OnArm(0.405, front: 0.058), figure.OnArm(0.505, front: 0.054)], [0.026f, 0.020f],
        Limbs.ThumbSide, Swatch.Accent, Limbs.On(Bone.RightForearm), segments: 5, flatness: 0.75f));

    /// <summary>A dome on each shoulder.</summary>
    public static Gear Pads(Swatch swatch, float size, float lift = 0.022f) => figure =>
    {
        var dome = new CrossSection(figure.Shoulder + new Vector3(0.012f, lift, 0), 0.118f * size,
            0.112f * size, 0.112f * size)
        { Squareness = 2.1f };
        figure.AddBoth(TubeShapes.Egg(dome, Vector3.UnitY, 0.108f * size, swatch, OnShoulder, figure.Segments(10), rings: 6));
    };

    /// <summary>A flat cap with a fringe on each shoulder.</summary>
    public static void Epaulettes(FigureBuilder figure)
    {
        var size = figure.ArmThickness;
        // The lower the section, the further out it sits: 0.004 inwards at a lift of 0.098, 0.040
        // outwards at 0.010. This slopes the cap with the shoulder.
        CrossSection At(float lift, float radius, float fringe = 0) =>
            new(figure.Shoulder + new Vector3(0.020f + (0.05f - lift) * 0.5f, lift, 0), radius * 1.12f * size, radius * size, radius * size)
            {
                Squareness = 2.4f, Zigzag = fringe,
            };
        // Runs from a radius of almost nothing, which closes the top, out to the fringe and back
        // beneath it. The number of segments is rounded down to an even one, 13 to 12 for example,
        // so that the zigzag of the fringe meets itself.
        figure.AddBoth(new(
            [
                At(0.098f, 0.004f), At(0.096f, 0.080f), At(0.072f, 0.116f), At(0.050f, 0.122f),
                At(0.010f, 0.132f, 0.016f), At(0.014f, 0.09f, 0.016f),
            ],
            figure.Segments(14) / 2 * 2, OnShoulder)
        {
            Swatch = Swatch.Accent,
        });
    }

    public static void SpikedPads(FigureBuilder figure)
    {
        var size = figure.ArmThickness;
        var centre = figure.Shoulder + new Vector3(0.012f, 0.022f, 0);
        var pad = new CrossSection(centre, 0.118f * size, 0.108f * size, 0.108f * size) { Squareness = 2.3f };
        figure.AddBoth(TubeShapes.Egg(pad, Vector3.UnitY, 0.088f * size, Swatch.Boot, OnShoulder, figure.Segments(11), rings: 6));
        for (var i = -1; i <= 1; i++)
        {
            var outward = Vector3.Normalize(new(0.55f, 0.8f, i * 0.75f));
            // The root lies at 0.085, less than the pad's smallest radius of 0.088, so no gap
            // shows beneath the spike.
            var root = centre + outward * (0.085f * size);
            figure.AddBoth(TubeShapes.Hose(
                [root, root + outward * 0.095f], [0.027f, 0.001f], new(0.1f, 1, 0), Swatch.Metal, OnShoulder, segments: 5));
        }
    }

    /// <summary>An iron ring that swallows the neck.</summary>
    public static void Yoke(FigureBuilder figure)
    {
        var shoulder = figure.Spec.Proportions.Shoulder;
        // All three radii grow with the shoulders, and Ahead dips by 0.16 so that the ring leans
        // forwards.
        CrossSection At(float height, float size) => new(
            new(0, height, -0.03f), 0.125f * shoulder * size, 0.112f * shoulder * size, 0.125f * shoulder * size)
        {
            Ahead = Vector3.Normalize(new(0, -0.16f, 1)),
            Squareness = 2.4f,
        };
        // The outline goes out, up and in again, then down from 1.58 to 1.53, which gives the ring
        // an inner lip round the neck.
        figure.Add(new(
            [At(1.43f, 0.6f), At(1.435f, 1.12f), At(1.50f, 1.08f), At(1.575f, 0.92f), At(1.58f, 0.78f), At(1.53f, 0.6f)],
            figure.Segments(14), Limbs.On(Bone.UpperChest))
        {
            Swatch = Swatch.Metal,
        });
    }

    /// <summary>Rims of iron sleeves, wider than the arm.</summary>
    public static Gear Gauntlets(Swatch rim, float size, bool rightOnly = false) => figure =>
    {
        CrossSection At(float along, float radius) =>
            new(figure.OnArm(along), radius * size) { Side = -Limbs.ThumbSide, Squareness = 3.2f };
        // The radius jumps from 0.045 to 0.080 within 0.005 of the arm, which makes a hard step
        // instead of a swelling.
        var sleeve = new Tube(
            [At(0.285f, 0.045f), At(0.290f, 0.080f), At(0.335f, 0.082f), At(0.345f, 0.066f)],
            figure.Segments(11), Limbs.On(Bone.RightForearm))
        {
            Swatch = rim,
        };
        if (rightOnly) figure.Add(sleeve);
        else figure.AddBoth(sleeve);
    };

    /// <summary>Spikes on the knuckles of the right fist.</summary>
    public static void Knuckles(FigureBuilder figure)
    {
        var fist = figure.FistSize;
        for (var i = -1; i <= 1; i++)
        {
            // Every offset is multiplied by the size of the fist; otherwise the spikes would sink
            // into a large hand and float before a small one.
            var root = figure.OnArm(Skeleton.Arm + 0.125f * fist, thumb: -i * 0.034f * fist, front: 0.006);
            figure.Add(TubeShapes.Hose(
                [root, root + Skeleton.RightArmDirection * (0.055f * fist)], [0.021f * fist, 0.008f * fist],
                Vector3.UnitZ, Swatch.Accent, Limbs.On(Bone.RightHand), segments: 6));
        }
    }

    /// <summary>A tall shield with eight sides on the left forearm.</summary>
    public static void Shield(FigureBuilder figure)
    {
        var centre = figure.OnArm(0.42, front: -0.085);
        // The right forearm although the shield is worn on the left: each of its parts is made for
        // the right arm and carries IsLeft.
        var onForearm = Limbs.On(Bone.RightForearm);
        // Thickness counts away from the arm, so negative values lie on the side of the forearm
        // and positive ones towards the viewer of the shield.
        CrossSection At(float thickness, float width, float height) => new(
            centre - Vector3.UnitZ * thickness, 0.235f * width, 0.40f * height, 0.40f * height)
        {
            Side = Skeleton.RightArmDirection,
            Ahead = -Limbs.ThumbSide,
            Squareness = 3.6f,
            Taper = 0.20f,
        };
        CrossSection[] rim =
            [At(-0.012f, 0.02f, 0.02f), At(-0.012f, 0.96f, 0.97f), At(0.006f, 1, 1), At(0.022f, 0.98f, 0.99f), At(0.026f, 0.84f, 0.91f)];
        CrossSection[] back = [At(-0.010f, 0.86f, 0.90f), At(-0.022f, 0.80f, 0.86f), At(-0.024f, 0.02f, 0.02f)];
        // Starts at 0.018, behind the front edge of the rim at 0.026, so the two overlap without a
        // gap. From there it bulges to 0.064, where a width of 0.02 all but closes it.
        CrossSection[] face = [At(0.018f, 0.85f, 0.915f), At(0.036f, 0.82f, 0.89f), At(0.060f, 0.42f, 0.45f), At(0.064f, 0.02f, 0.02f)];
        figure.Add(new(rim, 10, onForearm) { Swatch = Swatch.Accent, IsLeft = true });
        if (figure.Detail > 0.35f) figure.Add(new(back, 10, onForearm) { Swatch = Swatch.Glove, IsLeft = true });
        figure.Add(new(face, 10, onForearm) { Swatch = Swatch.Suit, IsLeft = true });
        // Figures with little detail get only the rim and the face.
        if (figure.Detail < 0.35f) return;

        foreach (var place in new[] { -0.06f, 0.09f }) Chevron(figure, centre, place, onForearm);
    }

    private static void Chevron(FigureBuilder figure, Vector3 centre, float place, Weighting weights)
    {
        var up = -Limbs.ThumbSide;
        // Both strokes start at one point, 0.11 above their outer ends, and part to 0.135 on
        // either side. Their depth falls from 0.066 to 0.050 to follow the bulge of the face,
        // whose highest point is at 0.064.
        foreach (var side in new[] { 1, -1 })
        {
            figure.Add(TubeShapes.Hose(
                [
                    centre - Vector3.UnitZ * 0.066f + up * (place + 0.11f),
                    centre - Vector3.UnitZ * 0.050f + up * place + Skeleton.RightArmDirection * (side * 0.135f),
                ],
                [0.028f, 0.028f], up, Swatch.Metal, weights, segments: 4, flatness: 0.55f) with
            { IsLeft = true });
        }
    }
}
