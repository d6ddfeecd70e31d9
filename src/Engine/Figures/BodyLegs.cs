/*
 * Builds both legs as a tube of rings from the hip down to the ankle. Add makes the rings for the
 * right leg and AddBoth serves the two sides. RingOf changes only the girth with the figure, while
 * heights stay as in the table, so the fixed heights in Weigh keep matching the joints.
 */
using Arena.Engine.Animation;
using static Arena.Engine.Maths.Ease;

namespace Arena.Engine.Figures;

internal static class BodyLegs
{
    private readonly record struct Row(float Height, float Width, float Front, float Back, float Out, float Centre)
    {
        /// <summary>Part of the boot above the ankle.</summary>
        public bool IsBoot { get; init; }
    }

    /// <summary>
    /// The rows at 0.345 and 0.340 lie almost together, so that a flared boot starts with a step
    /// instead of a slope.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(1.000f, 0.050f, 0.060f, 0.070f, 0, 0),
        new(0.955f, 0.078f, 0.082f, 0.098f, 0.004f, -0.004f),
        new(0.900f, 0.090f, 0.090f, 0.104f, 0.004f, -0.002f),
        new(0.840f, 0.090f, 0.093f, 0.098f, 0.002f, 0.002f),
        new(0.760f, 0.083f, 0.089f, 0.086f, 0, 0.004f),
        new(0.680f, 0.073f, 0.078f, 0.074f, 0.002f, 0.004f),
        new(0.600f, 0.060f, 0.062f, 0.060f, 0.004f, 0.006f),
        new(0.550f, 0.055f, 0.060f, 0.053f, 0.006f, 0.008f),
        new(0.510f, 0.054f, 0.062f, 0.050f, 0.007f, 0.010f),
        new(0.460f, 0.054f, 0.052f, 0.058f, 0.008f, 0.004f),
        new(0.400f, 0.058f, 0.050f, 0.070f, 0.009f, -0.004f), // calf
        new(0.345f, 0.056f, 0.046f, 0.068f, 0.010f, -0.008f),
        new(0.340f, 0.056f, 0.047f, 0.066f, 0.010f, -0.008f) { IsBoot = true },
        new(0.290f, 0.050f, 0.043f, 0.058f, 0.011f, -0.010f) { IsBoot = true },
        new(0.200f, 0.0464f, 0.0432f, 0.0497f, 0.012f, -0.014f),
        new(0.120f, 0.0440f, 0.0440f, 0.0484f, 0.013f, -0.018f),
        new(0.070f, 0.040f, 0.045f, 0.045f, 0.013f, -0.018f),
    ];

    public static void Add(FigureBuilder figure)
    {
        var rings = Array.ConvertAll(Rows, row => RingOf(row, figure));
        figure.AddBoth(new(rings, figure.Segments(13), Weigh) { Part = BodyPart.Leg });
    }

    private static CrossSection RingOf(Row row, FigureBuilder figure)
    {
        var shape = figure.Spec.Shape;
        // Bulk counts for a little over half: a bulk of 1.2 gives 0.45 + 0.66 = 1.11, times Thigh,
        // which scales the whole leg.
        var size = (0.45f + 0.55f * figure.Spec.Proportions.Bulk) * shape.Thigh;
        // Covers the rows from 0.900 down to 0.400, so no ring gets both Trousers and BootFlare.
        if (row.Height is > 0.36f and < 0.93f) size *= shape.Trousers;
        if (row.IsBoot) size *= shape.BootFlare;
        var hip = figure.Skeleton.Model(Bone.RightThigh).X;
        return new(new(hip + row.Out, row.Height, row.Centre), row.Width * size, row.Front * size, row.Back * size)
        {
            Squareness = 2.1f,
            Mark = row.Height,
        };
    }

    /// <summary>
    /// The order counts, since each Give takes its share from all bones before it. At the lowest
    /// ring the foot takes everything, shin included, so the end of the leg moves with the foot.
    /// </summary>
    private static BoneWeights Weigh(Vector3 point, float mark) => BoneWeights.All(Bone.RightThigh)
        .Give(Bone.Hips, Smooth(0.86f, 1.02f, point.Y) * 0.7f)
        .Give(Bone.RightShin, 1 - Smooth(0.455f, 0.585f, point.Y))
        .Give(Bone.RightFoot, 1 - Smooth(0.07f, 0.14f, point.Y));
}
