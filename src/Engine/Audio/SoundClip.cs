using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio;

/// <summary>A short sound in memory: one channel, 16 bit.</summary>
public sealed class SoundClip(string name, Func<short[]> recipe, bool isLoop = false) : AudioClip(name)
{
    /// <summary>Samples that are unpacked at a time.</summary>
    private const int Piece = 2 * Samples.Block;

    private static readonly PackedSamples Nothing = new([]);

    private volatile PackedSamples _samples = Nothing;

    public override bool IsReady => _samples != Nothing;
    public override bool IsLoop => isLoop;

    /// <summary>
    /// Plays the second half on the right while the first is on the left, and the other way round:
    /// the rustle of a whole place lies around the listener at the price of one channel.
    /// </summary>
    public bool IsWide { get; init; }

    /// <summary>By how many decibels parts of the sound may be off: no two plays are alike.</summary>
    public float Variation { get; init; }

    /// <summary>In samples; 0 until the clip is ready.</summary>
    public int Length => _samples.Length;

    public double Seconds => (double)Length / Samples.Rate;

    /// <summary>The memory that it takes.</summary>
    public int Bytes => _samples.Bytes;

    /// <summary>All samples, unpacked anew each time. Empty until the clip is ready.</summary>
    public ReadOnlySpan<short> Data => _samples.ToArray();

    internal override double FadeSeconds => isLoop ? .2 : .015;

    public override void Make()
    {
        if (!IsReady) _samples = new(recipe());
    }

    /// <summary>Reads from any place at any speed; past the end there is silence, or the loop's beginning.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Read(double position, double speed, Span<float> to)
    {
        const float one = 1 / 32768f;
        const long whole = 1L << 32;
        Span<short> piece = stackalloc short[Piece];

        // Counted in fractions of a sample: to round a number down each time would take longer than all the rest.
        var step = (long)(speed * whole);
        while (!to.IsEmpty)
        {
            var first = (int)position;
            var place = (long)((position - first) * whole);
            var count = Math.Clamp((int)((Piece - 2) / speed), 1, to.Length);
            Unpack(first, piece[..((int)((place + (count - 1) * step) / whole) + 2)]);
            for (var i = 0; i < count; i++)
            {
                var index = (int)(place / whole);
                float now = piece[index];
                to[i] = (now + (piece[index + 1] - now) * ((uint)place * (1f / whole))) * one;
                place += step;
            }

            to = to[count..];
            position += count * speed;
        }
    }

    private void Unpack(int first, Span<short> to)
    {
        var samples = _samples;
        while (!to.IsEmpty)
        {
            if (isLoop) first %= samples.Length;
            var count = Math.Clamp(samples.Length - first, 0, to.Length);
            if (count == 0)
            {
                to.Clear();
                return;
            }

            samples.Read(first, to[..count]);
            to = to[count..];
            first += count;
        }
    }
}
