/*
 * Builds both arms of a figure, each as a skin of rings from shoulder to fist with a separate
 * thumb. Add turns the rows into rings through RingOf, and hands over Weigh for the bones and
 * Muscles for the relief. Both sides are laid out on the right arm's axes and bones, and IsLeft
 * marks the left one. Thumb and fist both take their reach from FistOf, so they grow together.
 */
using Arena.Engine.Animation;
using static Arena.Engine.Maths.Ease;

namespace Arena.Engine.Figures;

internal static class BodyArms
{
    private const float Wrist = Skeleton.Arm;
    /// <summary>
    /// RingOf compares rows with these two exactly to flare the glove, so the rows must use the
    /// same constants.
    /// </summary>
    private const float GloveFrom = 0.41f;
    private const float GloveTo = 0.445f;

    private readonly record struct Row(float Along, float Width, float Depth);

    /// <summary>
    /// Ordered from the shoulder to the end of the fist; the last row is almost a point and closes
    /// the skin.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(-0.085f, 0.030f, 0.030f),
        new(-0.050f, 0.064f, 0.060f),
        new(-0.005f, 0.078f, 0.072f),
        new(0.045f, 0.079f, 0.073f),
        new(0.095f, 0.066f, 0.063f),
        new(0.150f, 0.060f, 0.061f),
        new(0.200f, 0.054f, 0.056f),
        new(0.250f, 0.045f, 0.046f),
        new(0.285f, 0.043f, 0.045f),
        new(0.325f, 0.049f, 0.048f),
        new(0.370f, 0.052f, 0.050f),
        new(0.405f, 0.049f, 0.047f),
        new(GloveFrom, 0.049f, 0.047f),
        new(GloveTo, 0.046f, 0.044f),
        new(0.500f, 0.039f, 0.037f),
        new(0.540f, 0.034f, 0.032f),
        new(0.562f, 0.041f, 0.034f), // fist
        new(0.590f, 0.051f, 0.042f),
        new(0.630f, 0.054f, 0.046f),
        new(0.665f, 0.050f, 0.045f),
        new(0.688f, 0.036f, 0.034f),
        new(0.694f, 0.0004f, 0.0004f),
    ];

    public static void Add(FigureBuilder figure)
    {
        foreach (var isLeft in new[] { false, true })
        {
            var rings = Array.ConvertAll(Rows, row => RingOf(row, figure, isLeft));
            figure.Add(new(rings, figure.Segments(11), Weigh) { Part = BodyPart.Arm, IsLeft = isLeft, Relief = Muscles(figure) });
            figure.Add(Thumb(figure, isLeft));
        }
    }

    /// <summary>How far a fist reaches beyond the wrist, against the average one.</summary>
    public static float FistOf(FigureSpec spec, bool isLeft) => HandOf(spec, isLeft) * (0.8f + 0.2f * spec.Proportions.Bulk);

    private static CrossSection RingOf(Row row, FigureBuilder figure, bool isLeft)
    {
        var shape = figure.Spec.Shape;
        // Rows from 0.562 on are the hand: they stretch away from the wrist and ignore the arm's
        // thickness. Bulk 1.5 makes the reach 1.1 times as long but the width 1.125 times.
        var isHand = row.Along > 0.55f;
        var along = isHand ? Wrist + (row.Along - Wrist) * FistOf(figure.Spec, isLeft) : row.Along;
        var size = isHand ? HandOf(figure.Spec, isLeft) * (0.75f + 0.25f * figure.Spec.Proportions.Bulk) : figure.ArmThickness;
        if (!isHand)
        {
            var forearm = shape.Forearm * (isLeft ? 1 : shape.RightForearm);
            // The forearm's factor fades in: a Forearm of 1.4 changes nothing up to 0.20 and
            // counts in full from 0.36 on.
            size *= (row.Along < 0.12f ? 1.05f : 1) * (1 + (forearm - 1) * Smooth(0.20f, 0.36f, row.Along));
            if (row.Along is GloveFrom or GloveTo) size *= shape.GloveFlare;
        }

        // Mark keeps the row's own place, so a larger fist doesn't shift it. The first hand row
        // still has the arm's Squareness, which changes only past 0.58.
        return new(figure.OnArm(along), row.Width * size, row.Depth * size, row.Depth * size)
        {
            Side = -Limbs.ThumbSide,
            Squareness = row.Along > 0.58f ? 3.2f : 2.1f,
            Mark = row.Along,
        };
    }

    /// <summary>
    /// The right hand follows RightForearm by four fifths: 1.5 there makes the hand 1.4 times as
    /// large.
    /// </summary>
    private static float HandOf(FigureSpec spec, bool isLeft) =>
        spec.Proportions.Hand * (isLeft ? 1 : 1 + (spec.Shape.RightForearm - 1) * 0.8f);

    private static BoneWeights Weigh(Vector3 point, float along)
    {
        // The collar gets at most 0.65, and its share has run out by 0.07, so the cut there leaves
        // no step.
        var collar = along < 0.07f ? (1 - Smooth(-0.07f, 0.07f, along)) * 0.65f : 0;
        return BoneWeights.All(Bone.RightUpperArm)
            .Give(Bone.RightCollar, collar)
            .Give(Bone.RightForearm, Smooth(Skeleton.UpperArm - 0.05f, Skeleton.UpperArm + 0.05f, along))
            .Give(Bone.RightHand, Smooth(Wrist - 0.025f, Wrist + 0.02f, along));
    }

    private static Func<Vector3, float> Muscles(FigureBuilder figure)
    {
        var strength = BodyTorso.Strength(figure.Spec.Proportions.Bulk);
        return point =>
        {
            var from = point - figure.Shoulder;
            var along = Vector3.Dot(from, Skeleton.RightArmDirection);
            // Biceps rise on the positive Z side and triceps on the negative; the bump at 0.35 has
            // no side and swells the forearm all round.
            var biceps = 0.011f * Peak(along, 0.15f, 0.05f) * Smooth(0, 0.05f, from.Z);
            var triceps = 0.010f * Peak(along, 0.13f, 0.055f) * Smooth(0, 0.05f, -from.Z);
            return (biceps + triceps + 0.008f * Peak(along, 0.35f, 0.04f)) * strength;
        };
    }

    /// <summary>
    /// 1 at the middle, about 0.37 one width away and 0.02 two widths away.
    /// </summary>
    private static float Peak(float x, float at, float width) => MathF.Exp(-MathF.Pow((x - at) / width, 2));

    /// <summary>Lies across the fist.</summary>
    private static Tube Thumb(FigureBuilder figure, bool isLeft)
    {
        var fist = FistOf(figure.Spec, isLeft);
        // Scales the distance from the wrist by the fist's reach, so the thumb stays on a fist of
        // another size.
        Vector3 At(float along, float thumb, float front) => figure.OnArm(Wrist + along * fist, thumb * fist, front * fist);
        var tip = At(0.085f, -0.004f, 0.055f);
        return TubeShapes.Hose(
            [At(0.02f, 0.030f, 0.022f), At(0.060f, 0.030f, 0.050f), tip, tip - Limbs.ThumbSide * 0.012f],
            [0.014f * fist, 0.019f * fist, 0.016f * fist, 0.002f],
            -Limbs.ThumbSide, figure.Spec.Shape.Thumb, Limbs.On(Bone.RightHand), segments: 6) with
        { IsLeft = isLeft };
    }
}
