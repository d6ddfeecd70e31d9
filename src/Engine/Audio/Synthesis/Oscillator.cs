using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>
/// Oscillators. Pitches are in hertz and may change while they sound.
/// One turn of the wave is the whole range of an unsigned integer, so it wraps by itself.
/// </summary>
public static class Oscillator
{
    private const double Turn = 4294967296.0;
    private const uint Half = 0x80000000;

    private static readonly float[] Circle =
        [.. Enumerable.Range(0, 2049).Select(i => (float)Math.Sin(Math.PI * 2 * i / 2048))];

    private delegate uint Painter(Span<float> to, uint phase, uint step, float[] circle);

    public static Wave Sine(double seconds, Glide hertz) => Run(new Wave(seconds), hertz, Sines);

    /// <summary>Bright and full: brass, strings, bass.</summary>
    public static Wave Saw(double seconds, Glide hertz) => Run(new Wave(seconds), hertz, Saws);

    /// <summary>Hollow: reeds, organs, cheerful little signals.</summary>
    public static Wave Square(double seconds, Glide hertz) => Run(new Wave(seconds), hertz, Squares);

    /// <summary>Two sines, one bending the other: bells and electric pianos. Depth is the bending in radians.</summary>
    public static Wave Fm(double seconds, Glide hertz, double ratio, Glide depth)
    {
        var bending = hertz.IsFixed ? hertz.At(0) * ratio : Glide.Of(t => hertz.At(t) * ratio);
        return Run(Sine(seconds, bending).Shape(depth), hertz, Bends);
    }

    private static Wave Run(Wave wave, Glide hertz, Painter paint)
    {
        uint phase = 0;
        int stride = hertz.IsFixed ? wave.Data.Length : Glide.Step;
        for (var start = 0; start < wave.Data.Length; start += stride)
        {
            uint step = (uint)(hertz.At((start + stride * .5) / Wave.Rate) / Wave.Rate * Turn);
            var part = wave.Data.AsSpan(start, Math.Min(stride, wave.Data.Length - start));
            phase = paint(part, phase, step, Circle);
        }

        return wave;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static uint Sines(Span<float> to, uint phase, uint step, float[] circle)
    {
        for (var i = 0; i < to.Length; i++, phase += step)
            to[i] = Look(circle, phase);

        return phase;
    }

    /// <summary>What lies in the span already, in radians, shifts the phase.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static uint Bends(Span<float> to, uint phase, uint step, float[] circle)
    {
        for (var i = 0; i < to.Length; i++, phase += step)
            to[i] = Look(circle, phase + (uint)(long)(to[i] * (float)(Turn / (2 * Math.PI))));

        return phase;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static uint Saws(Span<float> to, uint phase, uint step, float[] circle)
    {
        float width = 1f / step;
        for (var i = 0; i < to.Length; i++, phase += step)
            to[i] = 1 - phase * (float)(2 / Turn) + Round(phase, step, width);

        return phase;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static uint Squares(Span<float> to, uint phase, uint step, float[] circle)
    {
        float width = 1f / step;
        for (var i = 0; i < to.Length; i++, phase += step)
        {
            float side = phase < Half ? 1 : -1;
            to[i] = side + Round(phase, step, width) - Round(phase + Half, step, width);
        }

        return phase;
    }

    /// <summary>Rounds the jump from low to high at phase 0, which would otherwise ring false.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Round(uint phase, uint step, float width)
    {
        if (phase < step)
        {
            float x = 1 - phase * width;
            return -x * x;
        }

        if (phase > 0 - step)
        {
            float x = 1 - (0 - phase) * width;
            return x * x;
        }

        return 0;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Look(float[] circle, uint phase)
    {
        uint index = phase >> 21;
        float low = circle[index];
        return low + (circle[index + 1] - low) * ((phase & 0x1FFFFF) * (1f / 0x200000));
    }
}
