using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio;

/// <summary>
/// Keeps the sum 1 dB below full scale when much happens at once. It holds back one block, so it sees a peak coming
/// and is down before the peak leaves; nothing is cut off or torn.
/// </summary>
internal sealed class Limiter
{
    private const float Ceiling = .86f;
    private const float RecoverySeconds = .15f;
    private const float Recovery = Samples.Block / (RecoverySeconds * Samples.Rate);

    /// <summary>Sound without any such peak is not searched for those between its samples.</summary>
    private const float Loud = .5f;

    /// <summary>So many samples on either side shape the curve between two.</summary>
    private const int Reach = 8;

    /// <summary>How much each of them does, from the nearest: a windowed sinc.</summary>
    private static readonly float[] HalfWay = [.. Enumerable.Range(0, Reach).Select(static far =>
    {
        var x = MathF.PI * (far + .5f);
        return MathF.Sin(x) / x * (.5f + .5f * MathF.Cos(x / (Reach + .5f)));
    })];

    private readonly float[] _left = new float[Samples.Block];
    private readonly float[] _right = new float[Samples.Block];
    private float _allowed = 1;
    private float _gain = 1;

    /// <summary>1 while it holds nothing back.</summary>
    public float Gain => _gain;

    /// <summary>Takes in a block and hands out the one before.</summary>
    public void Pass(Span<float> left, Span<float> right)
    {
        // The gain never exceeds what the held block allows, neither at its start nor at its end.
        var peak = Math.Max(FindPeak(_left, left), FindPeak(_right, right));
        var allowedNext = peak > Ceiling ? Ceiling / peak : 1;
        var recovered = _gain + (1 - _gain) * Recovery;
        var gain = Math.Min(recovered, Math.Min(_allowed, allowedNext));
        Swap(_left, left, _gain, gain);
        Swap(_right, right, _gain, gain);
        _gain = gain;
        _allowed = allowedNext;
    }

    /// <summary>Of the curve that a loudspeaker draws: half-way between two samples it may swing higher than both.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float FindPeak(ReadOnlySpan<float> before, ReadOnlySpan<float> block)
    {
        var peak = Samples.Peak(block);
        if (peak < Loud) return peak;
        Span<float> both = stackalloc float[Samples.Block + Reach * 2];
        before[^(Reach * 2)..].CopyTo(both);
        block.CopyTo(both[(Reach * 2)..]);
        for (var i = Reach; i < both.Length - Reach; i++)
        {
            float sum = 0;
            for (var far = 0; far < Reach; far++) sum += HalfWay[far] * (both[i - 1 - far] + both[i + far]);
            peak = Math.Max(peak, Math.Abs(sum));
        }

        return peak;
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
