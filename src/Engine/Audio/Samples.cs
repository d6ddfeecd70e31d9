using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Arena.Engine.Audio;

/// <summary>Arithmetic over stretches of samples, several at a time.</summary>
public static class Samples
{
    /// <summary>Samples a second, of everything that sounds.</summary>
    public const int Rate = 44100;

    /// <summary>Samples that are mixed at a time. Volume and pitch follow their wishes once a block, 3 ms.</summary>
    public const int Block = 128;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Add(ReadOnlySpan<float> from, Span<float> to, float gain)
    {
        var wideFrom = MemoryMarshal.Cast<float, Vector<float>>(from);
        var wideTo = MemoryMarshal.Cast<float, Vector<float>>(to);
        for (var i = 0; i < wideFrom.Length; i++)
            wideTo[i] += wideFrom[i] * gain;

        for (var i = wideFrom.Length * Vector<float>.Count; i < from.Length; i++)
            to[i] += from[i] * gain;
    }

    /// <summary>Adds a whole block whose gain moves evenly, so that no change of volume is heard as a click.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void AddBlock(ReadOnlySpan<float> from, Span<float> to, float before, float after)
    {
        float slope = (after - before) / Block;
        var gain = new Vector<float>(before) + Vector<float>.Indices * slope;
        Vector<float> step = new(slope * Vector<float>.Count);
        var wideFrom = MemoryMarshal.Cast<float, Vector<float>>(from[..Block]);
        var wideTo = MemoryMarshal.Cast<float, Vector<float>>(to[..Block]);
        for (var i = 0; i < wideFrom.Length; i++)
        {
            wideTo[i] += wideFrom[i] * gain;
            gain += step;
        }
    }

    /// <summary>From the stored form, 16 bit, to numbers between -1 and 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Widen(ReadOnlySpan<short> from, Span<float> to)
    {
        const float one = 1 / 32768f;
        int count = Vector<short>.Count;
        int i = 0;
        for (; i + count <= from.Length; i += count)
        {
            Vector.Widen(new Vector<short>(from.Slice(i, count)), out Vector<int> low, out Vector<int> high);
            (Vector.ConvertToSingle(low) * one).CopyTo(to[i..]);
            (Vector.ConvertToSingle(high) * one).CopyTo(to[(i + count / 2)..]);
        }

        for (; i < from.Length; i++)
            to[i] = from[i] * one;
    }

    public static short[] Narrow(ReadOnlySpan<float> from)
    {
        var to = new short[from.Length];
        for (var i = 0; i < to.Length; i++)
            to[i] = (short)MathF.Round(Math.Clamp(from[i], -1f, 1f) * 32767);

        return to;
    }

    public static float Peak(ReadOnlySpan<float> samples)
    {
        float peak = 0;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));

        return peak;
    }
}
