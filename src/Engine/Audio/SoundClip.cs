using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio;

/// <summary>A short sound in memory: one channel, 16 bit.</summary>
public sealed class SoundClip(string name, Func<short[]> recipe, bool isLoop = false) : AudioClip(name)
{
    private volatile short[]? _data;

    public override bool IsReady => _data is not null;
    public override bool IsLoop => isLoop;

    /// <summary>
    /// Plays the second half on the right while the first is on the left, and the other way round:
    /// the rustle of a whole place lies around the listener at the price of one channel.
    /// </summary>
    public bool IsWide { get; init; }

    /// <summary>By how many decibels parts of the sound may be off: no two plays are alike.</summary>
    public float Variation { get; init; }

    /// <summary>Empty until the clip is ready.</summary>
    public ReadOnlySpan<short> Data => _data;

    public double Seconds => (double)Data.Length / Samples.Rate;

    internal override double FadeSeconds => isLoop ? .2 : .015;

    public override void Make() => _data ??= recipe();

    /// <summary>Reads from any place at any speed; past the end there is silence, or the loop's beginning.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    internal void Read(double position, double speed, Span<float> to)
    {
        const float one = 1 / 32768f;
        var data = Data;
        for (var i = 0; i < to.Length; i++)
        {
            if (isLoop && position >= data.Length) position %= data.Length;
            var index = (int)position;
            float now = index < data.Length ? data[index] : 0;
            float next = index + 1 < data.Length ? data[index + 1] : isLoop ? data[0] : 0;
            to[i] = (now + (next - now) * (float)(position - index)) * one;
            position += speed;
        }
    }
}
