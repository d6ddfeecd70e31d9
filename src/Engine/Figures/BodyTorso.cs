/*
 * Builds the trunk from the crotch to the top of the neck as one tube across both sides. RingOf
 * shapes each row by the proportions and the belly, and Muscles adds a relief on top, which the
 * rings returned by Add do not contain. Weigh first spreads a point along the spine by its height,
 * then gives shares to the thighs, the collars and the bones next to them.
 */
using Arena.Engine.Animation;
using static Arena.Engine.Maths.Ease;

namespace Arena.Engine.Figures;

internal static class BodyTorso
{
    private readonly record struct Row(float Height, float Width, float Front, float Back, float Centre);

    private static readonly Row[] Rows =
    [
        new(0.835f, 0.030f, 0.030f, 0.030f, 0),
        new(0.850f, 0.085f, 0.065f, 0.075f, 0),
        new(0.885f, 0.140f, 0.092f, 0.112f, 0),
        new(0.935f, 0.166f, 0.104f, 0.124f, 0),
        new(0.985f, 0.163f, 0.104f, 0.112f, 0),
        new(1.030f, 0.148f, 0.101f, 0.098f, 0),
        new(1.085f, 0.132f, 0.096f, 0.088f, 0),
        new(1.140f, 0.130f, 0.098f, 0.088f, 0),
        new(1.200f, 0.145f, 0.106f, 0.098f, -0.005f),
        new(1.265f, 0.168f, 0.116f, 0.112f, -0.008f),
        new(1.325f, 0.188f, 0.126f, 0.122f, -0.010f),
        new(1.385f, 0.200f, 0.124f, 0.126f, -0.012f),
        new(1.435f, 0.196f, 0.108f, 0.122f, -0.015f),
        new(1.475f, 0.165f, 0.086f, 0.108f, -0.018f),
        new(1.510f, 0.112f, 0.070f, 0.090f, -0.020f),
        new(1.550f, 0.073f, 0.062f, 0.070f, -0.018f),
        new(1.600f, 0.062f, 0.058f, 0.064f, -0.008f),
        new(1.660f, 0.058f, 0.050f, 0.060f, 0),
    ];

    /// <summary>
    /// Each bone holds a point alone at its height and blends with its neighbour in between.
    /// AlongSpine takes the first entry above a point, so the heights must rise.
    /// </summary>
    private static readonly (float Height, Bone Bone)[] Spine =
    [
        (1.00f, Bone.Hips), (1.10f, Bone.Spine), (1.23f, Bone.Chest), (1.38f, Bone.UpperChest), (1.56f, Bone.Neck), (1.66f, Bone.Head),
    ];

    public static CrossSection[] Add(FigureBuilder figure)
    {
        var rings = Array.ConvertAll(Rows, row => RingOf(row, figure.Spec));
        figure.Add(new(rings, figure.Segments(22), Weigh) { Part = BodyPart.Torso, Relief = Muscles(figure.Spec) });
        return rings;
    }

    public static BoneWeights Weigh(Vector3 point, float mark)
    {
        var weights = AlongSpine(point.Y);
        // Blends from left to right across the middle, so the skin between the legs does not tear
        // at X = 0.
        var right = Smooth(-0.06f, 0.06f, point.X);
        var thigh = (1 - Smooth(0.85f, 0.985f, point.Y)) * 0.55f;
        weights = weights.Give(Bone.RightThigh, thigh * right).Give(Bone.LeftThigh, thigh * (1 - right));

        // Fades in below the shoulders and out again at the neck, which must not follow the arms.
        var height = Smooth(1.28f, 1.40f, point.Y) * (1 - Smooth(1.53f, 1.58f, point.Y));
        var shoulder = Smooth(0.10f, 0.22f, MathF.Abs(point.X)) * height;
        var collar = point.X > 0 ? Bone.RightCollar : Bone.LeftCollar;
        // The bone after a collar is found by adding 1, so this relies on the order of Bone. Where
        // shoulder is 1, the second Give leaves the collar 0.6 * 0.65 = 0.39, the next bone has
        // 0.35 and the rest keep 0.26.
        return weights.Give(collar, shoulder * 0.6f).Give(collar + 1, shoulder * 0.35f);
    }

    private static BoneWeights AlongSpine(float height)
    {
        // Below the first height the hips hold everything, and from the last one on the head does.
        // At 1.165, halfway from 1.10 to 1.23, Spine and Chest get half each.
        if (height <= Spine[0].Height) return BoneWeights.All(Spine[0].Bone);
        for (var i = 1; i < Spine.Length; i++)
            if (height < Spine[i].Height)
                return BoneWeights.All(Spine[i - 1].Bone).Give(Spine[i].Bone, Smooth(Spine[i - 1].Height, Spine[i].Height, height));
        return BoneWeights.All(Spine[^1].Bone);
    }

    private static CrossSection RingOf(Row row, FigureSpec spec)
    {
        var (build, y) = (spec.Proportions, row.Height);
        var upper = Smooth(1.08f, 1.38f, y);
        var lower = 1 - Smooth(0.98f, 1.08f, y);
        var neck = Smooth(1.50f, 1.56f, y);
        // Each proportion rules its own band: Hip up to 0.98, Waist alone at 1.08, where upper and
        // lower are both 0, and Shoulder from 1.38 until the neck begins.
        var width = 1 + (build.Shoulder - 1) * upper * (1 - neck) + (build.Hip - 1) * lower + (build.Waist - 1) * (1 - upper) * (1 - lower);
        var depth = 1 + (build.Bulk - 1) * (0.45f + 0.35f * upper);
        // The three highest rows drop the bands and go by bulk alone, so broad shoulders do not
        // thicken the neck.
        if (neck > 0.5f) width = depth = 1 + (build.Bulk - 1) * 0.7f;

        // Strongest at 1.09 and down to 37% at 0.10 above or below. It goes fully to the front,
        // partly to the width and not to the back.
        var belly = spec.Shape.Belly * MathF.Exp(-MathF.Pow((y - 1.09f) / 0.10f, 2));
        return new(new(0, y, row.Centre), row.Width * width + belly * 0.4f, row.Front * depth + belly, row.Back * depth)
        {
            Squareness = 2.35f,
            Mark = y,
        };
    }

    private static Func<Vector3, float> Muscles(FigureSpec spec)
    {
        var (shoulder, bulk) = (spec.Proportions.Shoulder, spec.Proportions.Bulk);
        var strength = Strength(bulk);
        // Bump drops the sign of X, so an entry beside the middle appears on both sides. Negative
        // heights are grooves.
        return Bump.Sum(
            new(0.080 * shoulder, 1.325, 0.12, 0.058, spec.Shape.Bust),
            new(0.082 * shoulder, 1.365, 0.11 * bulk, 0.062, 0.026 * strength), // chest
            new(0.075, 0.925, -0.12, 0.07, 0.018),
            new(0.12 * shoulder, 1.28, -0.10, 0.07, 0.012 * strength), // shoulder blades
            new(0, 1.30, -0.13, 0.03, -0.010),
            new(0, 1.37, 0.13, 0.022, -0.010),
            new(0.035, 1.19, 0.11, 0.035, 0.006 * strength),
            new(0.035, 1.12, 0.10, 0.033, 0.006 * strength),
            new(0.09, 1.49, -0.04, 0.05, 0.014 * strength)); // neck to shoulder
    }

    /// <summary>How far muscles stand out on a body of this bulk.</summary>
    public static float Strength(float bulk) => 0.55f + 1.8f * (bulk - 0.8f);
}
