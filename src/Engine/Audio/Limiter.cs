using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio;

/// <summary>
/// Keeps the sum below full scale when much happens at once. It holds back one block, so it sees a peak coming
/// and is down before the peak leaves; nothing is cut off or torn.
/// </summary>
internal sealed class Limiter
{
    private const float Ceiling = .97f;
    private const float RecoverySeconds = .15f;
    private const float Recovery = Samples.Block / (RecoverySeconds * Samples.Rate);

    private readonly float[] _left = new float[Samples.Block];
    private readonly float[] _right = new float[Samples.Block];
    private float _allowed = 1;
    private float _gain = 1;

    /// <summary>Takes in a block and hands out the one before.</summary>
    public void Pass(Span<float> left, Span<float> right)
    {
        // The gain never exceeds what the held block allows, neither at its start nor at its end.
        var peak = Math.Max(Samples.Peak(left), Samples.Peak(right));
        var allowedNext = peak > Ceiling ? Ceiling / peak : 1;
        var recovered = _gain + (1 - _gain) * Recovery;
        var gain = Math.Min(recovered, Math.Min(_allowed, allowedNext));
        Swap(_left, left, _gain, gain);
        Swap(_right, right, _gain, gain);
        _gain = gain;
        _allowed = allowedNext;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Swap(Span<float> held, Span<float> block, float before, float after)
    {
        var slope = (after - before) / Samples.Block;
        for (var i = 0; i < block.Length; i++)
        {
            var leaving = held[i] * (before + slope * i);
            held[i] = block[i];
            block[i] = leaving;
        }
    }
}
