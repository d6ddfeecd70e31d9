/*
 * Builds the head as a tube of rings from below the chin up to the crown, with a face raised on it
 * by a relief. Add scales the rows by the size of the head and hands over two functions with them.
 * Weigh shares the base with the neck, and the function from Features sums the bumps of the face
 * at a point.
 */
using Arena.Engine.Animation;
using static System.MathF;
using static Arena.Engine.Maths.Ease;

namespace Arena.Engine.Figures;

/// <summary>All lengths are in sizes of the head, heights from its joint.</summary>
internal static class BodyHead
{
    private readonly record struct Row(float Height, float Width, float Front, float Back, float Centre);

    private static readonly Row[] Rows =
    [
        new(-0.040f, 0.010f, 0.012f, 0.012f, 0.035f),
        new(-0.036f, 0.034f, 0.040f, 0.035f, 0.035f),
        new(-0.018f, 0.053f, 0.068f, 0.052f, 0.022f), // chin
        new(0.008f, 0.066f, 0.086f, 0.066f, 0.012f),
        new(0.035f, 0.074f, 0.092f, 0.080f, 0.008f),
        new(0.062f, 0.079f, 0.094f, 0.092f, 0.004f),
        new(0.090f, 0.083f, 0.094f, 0.101f, 0.001f),
        new(0.115f, 0.086f, 0.093f, 0.107f, 0), // eyes
        new(0.140f, 0.088f, 0.096f, 0.110f, -0.001f),
        new(0.170f, 0.087f, 0.094f, 0.108f, -0.002f),
        new(0.200f, 0.078f, 0.082f, 0.096f, -0.004f),
        new(0.224f, 0.060f, 0.060f, 0.072f, -0.008f),
        new(0.238f, 0.034f, 0.034f, 0.042f, -0.010f),
        new(0.243f, 0.004f, 0.004f, 0.004f, -0.011f),
    ];

    public static void Add(FigureBuilder figure)
    {
        var jaw = figure.Spec.Shape.Jaw;
        var size = figure.HeadSize;
        // The jaw widens only the five lowest rows, up to 0.035, and leaves their depth alone.
        var rings = Array.ConvertAll(Rows, row => new CrossSection(
            figure.OnHead(0, row.Height, row.Centre),
            row.Width * size * (row.Height < 0.05f ? jaw : 1),
            row.Front * size,
            row.Back * size)
        {
            Squareness = 2.25f,
            Mark = row.Height,
        });
        figure.Add(new(rings, figure.Segments(22), Weigh) { Part = BodyPart.Head, Relief = Features(figure) });
    }

    /// <summary>
    /// The neck takes 0.3 at the lowest ring and nothing from the joint upwards, which softens the
    /// bend between them.
    /// </summary>
    private static BoneWeights Weigh(Vector3 point, float height) =>
        BoneWeights.All(Bone.Head).Give(Bone.Neck, (1 - Smooth(-0.04f, 0, height)) * 0.3f);

    private static Func<Vector3, float> Features(FigureBuilder figure)
    {
        var joint = figure.Skeleton.Model(Bone.Head);
        var size = figure.HeadSize;
        return point =>
        {
            // The face is laid out in head sizes from the joint, so the point is divided here and
            // the relief multiplied back. Points less than 0.03 ahead of the joint get none.
            var at = (point - joint) / size;
            return at.Z < 0.03f ? 0 : size * Features(Abs(at.X), at.Y);
        };
    }

    /// <summary>
    /// Since x comes without its sign, one brow and one eye socket serve both sides. The negative
    /// term sinks the surface.
    /// </summary>
    private static float Features(float x, float y)
    {
        var noseTip = 0.030f * Peak(x, 0, 0.013f) * Peak(y, 0.070f, 0.020f);
        var noseBridge = 0.014f * Peak(x, 0, 0.014f) * Peak(y, 0.092f, 0.020f);
        var brow = 0.009f * Peak(x, 0.030f, 0.030f) * Peak(y, 0.137f, 0.012f);
        var eyeSocket = -0.010f * Peak(x, 0.036f, 0.018f) * Peak(y, 0.112f, 0.014f);
        var chin = 0.010f * Peak(x, 0, 0.022f) * Peak(y, -0.012f, 0.016f);
        var lips = 0.005f * Peak(x, 0, 0.022f) * Peak(y, 0.03f, 0.010f);
        return noseTip + noseBridge + brow + eyeSocket + chin + lips;
    }

    /// <summary>
    /// A bell curve: 1 at its centre, about 0.37 one width away and 0.02 at two.
    /// </summary>
    private static float Peak(float x, float at, float width) => Exp(-(x - at) * (x - at) / (width * width));
}
