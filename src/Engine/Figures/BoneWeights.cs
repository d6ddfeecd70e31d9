/*
 * Holds one weight for each bone and squeezes them into two numbers for a vertex. A chain starts
 * with All, where the weights sum to 1, and each Give keeps that sum for shares up to 1. Pack
 * comes last and drops all but the strongest four.
 */
using System.Runtime.CompilerServices;
using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>How much each bone carries a point. Every method returns changed weights.</summary>
public struct BoneWeights
{
    private const int Kept = 4;

    private Values _values;

    public static BoneWeights All(Bone bone)
    {
        var weights = new BoneWeights();
        weights._values[(int)bone] = 1;
        return weights;
    }

    /// <summary>A share goes to this bone; the others keep the rest.</summary>
    public readonly BoneWeights Give(Bone bone, float share)
    {
        if (share <= 0) return this;
        var changed = this;
        // Everything shrinks before the share is added, so a later Give weakens the earlier ones:
        // All(Hips), then 0.25 to Spine, leaves 0.75 and 0.25.
        for (var i = 0; i < Skeleton.BoneCount; i++) changed._values[i] *= 1 - share;
        changed._values[(int)bone] += share;
        return changed;
    }

    /// <summary>The four strongest bones and their weights, a byte each; the weights sum up to 255.</summary>
    internal readonly (uint Bones, uint Weights) Pack(bool mirrored)
    {
        var rest = this;
        Span<int> strongest = stackalloc int[Kept];
        Span<float> weights = stackalloc float[Kept];
        var sum = 0f;
        for (var i = 0; i < Kept; i++)
        {
            strongest[i] = rest.Strongest();
            weights[i] = rest._values[strongest[i]];
            sum += weights[i];
            // Below any real weight, so the next search finds another bone.
            rest._values[strongest[i]] = -1;
        }

        uint bones = 0, packed = 0;
        var left = 255;
        // Runs from the weakest to the strongest, which takes what is left, so rounding cannot
        // spoil the sum. Weights of 0.5, 0.25, 0.25 and 0 become 127, 64, 64 and 0. The strongest
        // lands in the lowest byte, where BuriedFaces looks for it.
        for (var i = Kept - 1; i >= 0; i--)
        {
            var weight = i == 0 ? left : (int)MathF.Round(weights[i] / sum * 255);
            left -= weight;
            bones |= (uint)(mirrored ? Mirrored(strongest[i]) : strongest[i]) << (8 * i);
            packed |= (uint)weight << (8 * i);
        }

        return (bones, packed);
    }

    private readonly int Strongest()
    {
        var best = 0;
        for (var i = 1; i < Skeleton.BoneCount; i++)
            if (_values[i] > _values[best]) best = i;
        return best;
    }

    /// <summary>
    /// Maps right limbs to left ones by a fixed distance, so both sides must list their bones in
    /// the same order.
    /// </summary>
    private static int Mirrored(int bone) => (Bone)bone switch
    {
        >= Bone.RightCollar and <= Bone.RightHand => bone - (Bone.RightCollar - Bone.LeftCollar),
        >= Bone.RightThigh and <= Bone.RightToe => bone - (Bone.RightThigh - Bone.LeftThigh),
        _ => bone,
    };

    [InlineArray(Skeleton.BoneCount)]
    private struct Values
    {
        private float _first;
    }
}
