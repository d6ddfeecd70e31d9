/*
 * Builds both feet as a tube of cross sections laid from the heel to the tip of the toes. Add
 * turns each row into a ring of the right foot, scaled to the figure, and AddBoth serves the two
 * sides. Weigh then ties each point to the foot or the toes.
 */
using Arena.Engine.Animation;
using static Arena.Engine.Maths.Ease;

namespace Arena.Engine.Figures;

internal static class BodyFeet
{
    private readonly record struct Row(float Ahead, float Width, float Height);

    private static readonly Row[] Rows =
    [
        new(-0.100f, 0.0005f, 0.001f),
        new(-0.092f, 0.030f, 0.085f),
        new(-0.060f, 0.044f, 0.118f),
        new(-0.010f, 0.047f, 0.125f),
        new(0.040f, 0.050f, 0.100f),
        new(0.090f, 0.056f, 0.078f),
        new(0.135f, 0.057f, 0.066f),
        new(0.175f, 0.048f, 0.056f),
        new(0.200f, 0.030f, 0.044f),
        new(0.208f, 0.0005f, 0.001f),
    ];

    public static void Add(FigureBuilder figure)
    {
        var rings = Array.ConvertAll(Rows, row => RingOf(row, figure));
        figure.AddBoth(new(rings, figure.Segments(10), Weigh) { Part = BodyPart.Foot });
    }

    private static CrossSection RingOf(Row row, FigureBuilder figure)
    {
        var (build, curl) = (figure.Spec.Proportions, figure.Spec.Shape.ToeCurl);
        var size = build.Foot * (0.8f + 0.2f * build.Bulk);
        // The centre lies half the height above the floor, so the sole rests at 0 and rises only
        // by lift where the toes curl.
        var half = row.Height * (0.6f + 0.4f * size) / 2;
        var lift = curl * Smooth(0.10f, 0.206f, row.Ahead);
        var ahead = row.Ahead * size * (1 + curl * 2 * Smooth(0.05f, 0.2f, row.Ahead));
        var ankle = figure.Skeleton.Model(Bone.RightFoot).X;
        return new(new(ankle + row.Ahead * 0.06f, half + lift, ahead), row.Width * size, half, half)
        {
            Ahead = Vector3.UnitY,
            Squareness = 2.9f,
            Mark = row.Ahead,
        };
    }

    /// <summary>
    /// Goes by the mark, the unscaled Ahead of a row, so the toes bend at the same rows whatever
    /// the size of the foot.
    /// </summary>
    private static BoneWeights Weigh(Vector3 point, float ahead) =>
        BoneWeights.All(Bone.RightFoot).Give(Bone.RightToe, Smooth(0.085f, 0.15f, ahead));
}
