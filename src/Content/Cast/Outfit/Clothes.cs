/*
 * Builds garments as tubes on a FigureBuilder, with heights in model units and the back at
 * negative Z. The Gear factories capture swatches and sizes and do their work when the returned
 * delegate receives a figure, while the ruff and the collar run directly. A garment stacks
 * cross-sections or runs a hose through points, then hands the tube to the figure with a weighting
 * that decides which bones move it. The skirt and coat tails first measure the torso at the waist,
 * so they follow the build of the figure. Ring order and the height limits in the weightings must
 * be changed together with the shapes.
 */
using static Arena.Engine.Maths.Ease;

namespace Arena.Content.Cast.Outfit;

public static class Clothes
{
    /// <summary>
    /// Nothing is built until the returned delegate is given a figure. The default upper edge,
    /// 1.050, meets the skirt's second ring, so the belt covers the cloth just below the skirt's
    /// top.
    /// </summary>
    public static Gear Belt(Swatch swatch, float from = 1.005f, float to = 1.050f, float growth = 1.05f) =>
        figure => figure.Band(swatch, from, to, growth);

    /// <summary>A knotted scarf with two tails that follow the tail bones.</summary>
    public static Gear Scarf(Swatch swatch, Swatch second) => figure =>
    {
        // Ahead tilts the ring downwards at the front, so the scarf sits lower on the chest than
        // at the nape.
        CrossSection At(float height, float width, float front, float back) => new(new(0, height + 0.006f, -0.016f), width, front, back)
        {
            Ahead = Vector3.Normalize(new(0, -0.18f, 1)),
            Squareness = 2.2f,
        };
        // Rings run from bottom to top. The narrow first and last ones draw the cloth in towards
        // the neck, which gives the wrap a rounded edge.
        CrossSection[] rings =
        [
            At(1.465f, 0.088f, 0.070f, 0.098f),
            At(1.478f, 0.118f, 0.096f, 0.120f),
            At(1.505f, 0.126f, 0.108f, 0.124f),
            At(1.535f, 0.114f, 0.104f, 0.112f),
            At(1.562f, 0.092f, 0.088f, 0.092f),
            At(1.568f, 0.060f, 0.055f, 0.060f),
        ];
        figure.Add(new(rings, figure.Segments(14), Limbs.Between(Bone.UpperChest, Bone.Neck, 0.4f)) { Swatch = swatch });
        figure.Add(ScarfTail(swatch, across: -0.045f, length: 1, back: 0));
        // The second tail hangs on the other side, is shorter and lies 0.012 further back, so the
        // two do not share a surface. It ends at 1.52 - 0.74 * 0.82 = 0.913, against 0.78 for the
        // first.
        figure.Add(ScarfTail(second, across: 0.045f, length: 0.82f, back: 0.012f));
    };

    /// <summary>A pleated collar that stands out like a plate.</summary>
    public static void Ruff(FigureBuilder figure)
    {
        // Only the two wide rings get pleats. The inner ones stay smooth, so the folds die out
        // towards the neck.
        CrossSection At(float height, float radius, float pleats) => new(new(0, height, -0.014f), radius, radius * 0.92f, radius * 0.95f)
        {
            Ahead = Vector3.Normalize(new(0, -0.12f, 1)),
            Pleats = pleats,
        };
        figure.Add(new(
            [At(1.478f, 0.06f, 0), At(1.480f, 0.190f, 0.20f), At(1.494f, 0.196f, 0.20f), At(1.535f, 0.085f, 0), At(1.537f, 0.05f, 0)],
            figure.Detail < 0.35f ? 12 : 18, Limbs.Between(Bone.UpperChest, Bone.Neck, 0.3f))
        {
            Swatch = Swatch.Cream,
        });
    }

    /// <summary>A collar turned up round the neck.</summary>
    public static void Collar(FigureBuilder figure)
    {
        CrossSection At(float height, float size) => new(new(0, height, -0.03f), 0.118f * size, 0.082f * size, 0.112f * size)
        {
            Ahead = Vector3.Normalize(new(0, 0.30f, 1)),
            Squareness = 2.4f,
        };
        // The rings climb the outside to 1.60, step in at 1.602 and go back down to 1.53 inside.
        // That fold gives the collar a thickness and an inner face.
        figure.Add(new(
            [At(1.47f, 0.8f), At(1.475f, 1), At(1.60f, 1.14f), At(1.602f, 1.02f), At(1.53f, 0.82f)],
            figure.Segments(12), Limbs.Between(Bone.UpperChest, Bone.Neck, 0.15f))
        {
            Swatch = Swatch.Suit,
        });
    }

    /// <summary>Skirt of a tunic or a coat. It has no lining: the ink's hull darkens the inside.</summary>
    /// <param name="low">Height of its lower edge.</param>
    /// <param name="jags">How far the points of the edge hang down.</param>
    public static Gear Skirt(Swatch swatch, float low, float flare, float jags = 0, int segments = 14) => figure =>
    {
        const float Waist = 1.04f;
        const float Room = 0.012f;
        var waist = figure.TorsoAt(Waist);
        // Copying the waist keeps its other properties. Room holds the cloth off the body, and the
        // back gains up to 0.050 more by height 0.93 to clear the seat. Mark repeats the ring's
        // half width because WeighSkirt divides by it, so the two expressions must stay equal.
        CrossSection At(float height, float size, float zigzag) => waist with
        {
            Centre = new(0, height, waist.Centre.Z),
            Width = waist.Width * size + Room,
            Front = waist.Front * size + Room,
            Back = waist.Back * size + 0.016f + 0.050f * Smooth(1.05f, 0.93f, height),
            Squareness = 2.3f,
            Zigzag = zigzag,
            Mark = waist.Width * size + Room,
        };
        // The third ring lies halfway down and 0.04 wider than a straight line would give, which
        // makes the skirt bulge. With low 0.60 and flare 1.5 it is at 0.82 with size 1.29. The
        // last ring turns the hem inwards and carries the same jags as the one before, so both
        // edges keep the same points.
        CrossSection[] rings =
        [
            At(1.055f, 0.90f, 0),
            At(1.05f, 1.03f, 0),
            At((Waist + low) / 2, (1 + flare) / 2 + 0.04f, 0),
            At(low, flare, jags),
            At(low + 0.004f, flare * 0.93f, jags),
        ];
        figure.Add(new(rings, segments, WeighSkirt) { Swatch = swatch });
    };

    /// <summary>The two tails of a dress coat.</summary>
    public static Gear CoatTails(Swatch swatch, float low) => figure =>
    {
        const float Waist = 1.06f;
        var behind = figure.TorsoAt(Waist);
        var points = new Vector3[6];
        var radii = new float[6];
        for (var i = 0; i < points.Length; i++)
        {
            var down = i / (points.Length - 1f);
            var height = float.Lerp(Waist, low, down);
            // The tail moves quickly away from the body over its first 30 percent, then drifts
            // back evenly.
            var back = -behind.Back - 0.020f - 0.065f * Smooth(0, 0.3f, down) - 0.08f * down;
            points[i] = new(behind.Width * (0.52f + 0.34f * down), height, back);
            // At the top the centre is at 0.52 and the radius 0.54 of the torso's width, so the
            // mirrored tails overlap slightly at the middle. At 0.8 of the way down they are 0.792
            // and 0.348, which leaves a gap between them.
            radii[i] = behind.Width * float.Lerp(0.54f, 0.30f, down);
        }

        // Overwrites the last interpolated radius so that the tail ends in a point.
        radii[^1] = 0.012f;
        figure.AddBoth(TubeShapes.Hose(points, radii, Vector3.UnitX, swatch, WeighTail, segments: 6, flatness: 0.10f));

        // Built for the right side only, hence the right thigh. The share stays below half, so the
        // tail swings less than the leg.
        BoneWeights WeighTail(Vector3 point, float mark) =>
            BoneWeights.All(Bone.Hips).Give(Bone.RightThigh, Smooth(1.03f, 0.70f, point.Y) * 0.45f);
    };

    private static Tube ScarfTail(Swatch swatch, float across, float length, float back)
    {
        const int Points = 8;
        var points = new Vector3[Points];
        var radii = new float[Points];
        for (var i = 0; i < Points; i++)
        {
            var down = i / (Points - 1f);
            points[i] = new(across * (1 + down * 0.9f), 1.52f - down * 0.74f * length, -0.115f - 0.05f * down - back);
            radii[i] = i == Points - 1 ? 0.032f : 0.036f + 0.030f * down;
        }

        return TubeShapes.Hose(points, radii, Vector3.UnitX, swatch, WeighScarf, segments: 6, flatness: 0.16f);
    }

    /// <summary>
    /// The height limits match the points of ScarfTail: above 1.52 the cloth stays with the chest,
    /// and further down it passes from the first tail bone to the third. Both tails reach below
    /// 0.96, so both use the whole chain.
    /// </summary>
    private static BoneWeights WeighScarf(Vector3 point, float mark) => BoneWeights.All(Bone.Tail1)
        .Give(Bone.Tail2, Smooth(1.32f, 1.20f, point.Y))
        .Give(Bone.Tail3, Smooth(1.08f, 0.96f, point.Y))
        .Give(Bone.UpperChest, Smooth(1.46f, 1.52f, point.Y));

    /// <summary>Cloth follows the thighs by its angle about the hips, so that neighbours move alike whatever the width.</summary>
    private static BoneWeights WeighSkirt(Vector3 point, float width)
    {
        var legs = Smooth(1.03f, 0.80f, point.Y) * 0.80f;
        var right = Smooth(-0.55f, 0.55f, point.X / width);
        // Expresses the left share as a fraction of what the right share leaves over. With legs
        // 0.8 and right 0.5 this is 0.4 / 0.6 = 0.667. The floor keeps the divisor away from zero.
        var left = legs * (1 - right) / MathF.Max(0.01f, 1 - legs * right);
        return BoneWeights.All(Bone.Hips).Give(Bone.RightThigh, legs * right).Give(Bone.LeftThigh, left);
    }
}
