/*
 * Drops rings one at a time, the least missed first, until the next loss would reach the tolerance
 * or only the fewest are left. Heights are measured once on the full tube and removed in step with
 * their rings, which is what keeps the texture in place.
 */
using static System.MathF;

namespace Arena.Engine.Figures;

/// <summary>
/// Leaves out rings that hardly change a tube's outline. The rest keep their place in the texture, so that all levels of
/// detail share one.
/// </summary>
internal static class RingThinning
{
    /// <summary>
    /// The two end rings are never candidates, so at least one ring between them stays.
    /// </summary>
    private const int Fewest = 3;

    public static (CrossSection[] Rings, float[] Heights) Thin(CrossSection[] rings, float tolerance)
    {
        var kept = rings.ToList();
        var heights = HeightsOf(rings).ToList();
        while (kept.Count > Fewest)
        {
            var (least, loss) = LeastMissed(kept, heights);
            // Each loss is above zero, so a tolerance of 0 keeps all rings.
            if (loss >= tolerance) break;
            kept.RemoveAt(least);
            heights.RemoveAt(least);
        }

        return ([.. kept], [.. heights]);
    }

    private static float[] HeightsOf(CrossSection[] rings)
    {
        var heights = new float[rings.Length];
        for (var i = 1; i < rings.Length; i++)
        {
            var (ring, before) = (rings[i], rings[i - 1]);
            // The small addition keeps heights rising even where two rings coincide, so no gap is
            // zero when divided by. Rings 0.1 apart whose widths differ by 0.04 add 0.1201.
            heights[i] = heights[i - 1] + Vector3.Distance(ring.Centre, before.Centre) + Abs(ring.Width - before.Width) * 0.5f + 1e-4f;
        }

        var whole = heights[^1];
        for (var i = 0; i < heights.Length; i++) heights[i] /= whole;
        return heights;
    }

    private static (int Index, float Loss) LeastMissed(List<CrossSection> rings, List<float> heights)
    {
        var least = (Index: 1, Loss: float.MaxValue);
        for (var i = 1; i + 1 < rings.Count; i++)
        {
            var gap = heights[i + 1] - heights[i - 1];
            // Heights 0.2, 0.3 and 0.6 compare the ring with a blend a quarter of the way along.
            // The gap of 0.4 adds 0.0016, so on a straight tube the remaining rings stay spread
            // out.
            var loss = Loss(rings[i - 1], rings[i], rings[i + 1], (heights[i] - heights[i - 1]) / gap) + gap * 0.004f;
            if (loss < least.Loss) least = (i, loss);
        }

        return least;
    }

    /// <summary>How far the outline moves, in metres, when the ring between two others goes.</summary>
    private static float Loss(in CrossSection before, in CrossSection ring, in CrossSection after, float share) =>
        Vector3.Distance(ring.Centre, Vector3.Lerp(before.Centre, after.Centre, share))
        + Abs(ring.Width - float.Lerp(before.Width, after.Width, share))
        + Abs(ring.Front - float.Lerp(before.Front, after.Front, share)) * 0.5f
        + Abs(ring.Back - float.Lerp(before.Back, after.Back, share)) * 0.5f;
}
