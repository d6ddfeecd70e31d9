/*
 * Darkens and lightens the ground colours already in a row so that they look like plates with
 * joints between them. Paint finds the rank of plates from the row's z once, then walks along x,
 * takes a shade per plate from Chance and blends in the joint by the distance to the nearest plate
 * edge.
 */
using System.Runtime.CompilerServices;

namespace Arena.Engine.Scenery;

internal sealed class SlabLayer(float width, float depth, float joint, float unevenness, bool isShifted, float jointShade) : GroundLayer
{
    /// <summary>Plates are counted from far outside, so that no number is negative.</summary>
    private const float Origin = 60;

    private const float JointStrength = 0.9f;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override void Paint(in GroundRow row)
    {
        var colors = row.Colors;
        var across = (row.Z + Origin) / depth;
        var rank = (int)across;
        // Back in units of the ground: with a depth of 2, a row at across 30.25 is 0.5 from its
        // joint.
        var toRankJoint = MathF.Min(across - rank, 1 - across + rank) * depth;
        var shift = isShifted && (rank & 1) == 1 ? 0.5f : 0;
        var number = -1;
        var shade = 1f;
        for (var i = 0; i < colors.Length; i++)
        {
            var along = (row.XOf(i) + Origin) / width + shift;
            if ((int)along != number)
            {
                number = (int)along;
                shade = 1 - unevenness + 2 * unevenness * Chance(number, rank);
            }

            var toJoint = MathF.Min(MathF.Min(along - number, 1 - along + number) * width, toRankJoint);
            var cover = row.Cover(toJoint - joint / 2) * JointStrength;
            // Within a joint the factor is 0.55 for a jointShade of 0.5, because JointStrength
            // lets a tenth of the plate through.
            colors[i] *= shade * (1 - cover * (1 - jointShade));
        }
    }

    /// <summary>From 0 to 1, always the same for the same plate.</summary>
    private static float Chance(int column, int rank)
    {
        var hash = (uint)(column * 73856093 ^ rank * 19349663);
        hash ^= hash >> 13;
        hash *= 0x5bd1e995;
        hash ^= hash >> 15;
        return hash % 1000 / 1000f;
    }
}
