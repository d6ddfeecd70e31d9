using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Arena.Engine.Audio;

/// <summary>
/// A recording, one channel, in half the memory that 16 bits a sample take. A byte for each sample tells by how many steps it misses what
/// those before it let expect. The steps grow with the sound: what is lost lies some 60 dB below it, and a very soft one loses nothing.
/// </summary>
public sealed class PackedSamples
{
    /// <summary>As many samples share a step, and are unpacked without those before them.</summary>
    private const int Stretch = 64;

    /// <summary>A byte can tell a few more. They make up for what earlier steps were off.</summary>
    private const int MostSteps = 120;

    private readonly Head[] _heads;
    private readonly sbyte[] _misses;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public PackedSamples(ReadOnlySpan<short> samples)
    {
        Length = samples.Length;
        _heads = new Head[(Length + Stretch - 1) / Stretch];
        _misses = new sbyte[_heads.Length * Stretch];
        for (var i = 0; i < _heads.Length; i++)
        {
            var first = i * Stretch;
            _heads[i] = Pack(samples.Slice(first, Math.Min(Stretch, Length - first)), _misses.AsSpan(first));
        }
    }

    private enum Forecast : ushort
    {
        Silence,
        Same,

        /// <summary>On with the line through the last two.</summary>
        Onwards,
    }

    public int Length { get; }
    public int Bytes => _misses.Length + _heads.Length * Unsafe.SizeOf<Head>();

    /// <summary>Unpacks the samples from a place on.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Read(int first, Span<short> to)
    {
        Span<short> stretch = stackalloc short[Stretch];
        while (!to.IsEmpty)
        {
            var (number, skipped) = Math.DivRem(first, Stretch);
            var count = Math.Min(Stretch - skipped, to.Length);
            Unpack(number, stretch);
            stretch.Slice(skipped, count).CopyTo(to);
            to = to[count..];
            first += count;
        }
    }

    public short[] ToArray()
    {
        var samples = new short[Length];
        Read(0, samples);
        return samples;
    }

    private static Head Pack(ReadOnlySpan<short> samples, Span<sbyte> misses)
    {
        var head = Plan(samples);
        int value = head.First, slope = head.Slope, step = head.Step;
        var (share, lowest, highest) = (1f / step, short.MinValue + step, short.MaxValue - step);
        for (var i = 1; i < samples.Length; i++)
        {
            var expected = head.Forecast switch { Forecast.Silence => 0, Forecast.Same => value, _ => value + slope };
            var miss = (sbyte)MathF.Round((Math.Clamp(samples[i], lowest, highest) - expected) * share);
            misses[i] = miss;
            slope = expected + miss * step - value;
            value += slope;
        }

        return head;
    }

    /// <summary>The forecast that comes closest, with the smallest steps that reach all samples from there.</summary>
    private static Head Plan(ReadOnlySpan<short> samples)
    {
        var start = samples.Length > 1 ? samples[1] - samples[0] : 0;
        var (value, slope, bend, before) = (0, 0, 0, start);
        for (var i = 1; i < samples.Length; i++)
        {
            var now = samples[i] - samples[i - 1];
            value = Math.Max(value, Math.Abs((int)samples[i]));
            slope = Math.Max(slope, Math.Abs(now));
            bend = Math.Max(bend, Math.Abs(now - before));
            before = now;
        }

        var least = Math.Min(value, Math.Min(slope, bend));
        var forecast = least == bend ? Forecast.Onwards : least == slope ? Forecast.Same : Forecast.Silence;
        return new(samples[0], (short)start, (ushort)(least / MostSteps + 1), forecast);
    }

    /// <summary>Several samples at a time. Sums may leave the 16 bits on the way, and come back.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Unpack(int number, Span<short> to)
    {
        var head = _heads[number];
        var misses = MemoryMarshal.Cast<sbyte, Vector128<sbyte>>(_misses.AsSpan(number * Stretch, Stretch));
        var wide = MemoryMarshal.Cast<short, Vector128<short>>(to);
        var step = Vector128.Create((short)head.Step);
        var value = Vector128.Create((short)(head.First - (head.Forecast == Forecast.Onwards ? head.Slope : 0)));
        var slope = Vector128.Create(head.Slope);
        for (var i = 0; i < wide.Length; i++)
        {
            var part = (i % 2 == 0 ? Vector128.WidenLower(misses[i / 2]) : Vector128.WidenUpper(misses[i / 2])) * step;
            if (head.Forecast == Forecast.Onwards) part = slope = AddUp(part, slope);
            if (head.Forecast != Forecast.Silence) part = value = AddUp(part, value);
            wide[i] = part;
        }

        to[0] = head.First;
    }

    /// <summary>Each part with all those before it, and with the last of what was added up already.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<short> AddUp(Vector128<short> parts, Vector128<short> before)
    {
        // A place that doesn't exist gives 0.
        parts += Vector128.Shuffle(parts, Vector128.Create(-1, 0, 1, 2, 3, 4, 5, 6));
        parts += Vector128.Shuffle(parts, Vector128.Create(-1, -1, 0, 1, 2, 3, 4, 5));
        parts += Vector128.Shuffle(parts, Vector128.Create(-1, -1, -1, -1, 0, 1, 2, 3));
        return parts + Vector128.Shuffle(before, Vector128.Create((short)7));
    }

    /// <param name="Slope">From the first sample to the second.</param>
    private readonly record struct Head(short First, short Slope, ushort Step, Forecast Forecast);
}
