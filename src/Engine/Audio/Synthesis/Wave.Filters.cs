using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>Filters: one state-variable core, six ways to listen to it.</summary>
public sealed partial class Wave
{
    public Wave Low(Glide cutoff, double q = .707) => Filter(cutoff, new Response(1 / q, 1, Dry: 0, Band: 0, Low: 1));

    public Wave High(Glide cutoff, double q = .707) => Filter(cutoff, new Response(1 / q, 1, Dry: 1, Band: -1 / q, Low: -1));

    /// <summary>Keeps what lies around the centre; the peak stays as loud as it was.</summary>
    public Wave Band(Glide centre, double q = 1) => Filter(centre, new Response(1 / q, 1, Dry: 0, Band: 1 / q, Low: 0));

    /// <summary>Lifts or lowers the surroundings of a frequency by some decibels.</summary>
    public Wave Bell(double centre, double decibels, double q = 1)
    {
        var a = Math.Pow(10, decibels / 40);
        return Filter(centre, new Response(1 / (q * a), 1, Dry: 1, Band: (a * a - 1) / (q * a), Low: 0));
    }

    /// <summary>Lifts or lowers everything above a frequency.</summary>
    public Wave Treble(double from, double decibels)
    {
        var a = Math.Pow(10, decibels / 40);
        return Filter(from, new Response(1.414, Math.Sqrt(a), Dry: a * a, Band: 1.414 * (1 - a) * a, Low: 1 - a * a));
    }

    private Wave Filter(Glide cutoff, Response response)
    {
        int stride = cutoff.IsFixed ? Data.Length : Glide.Step;
        float s1 = 0;
        float s2 = 0;
        for (var start = 0; start < Data.Length; start += stride)
        {
            var hertz = Math.Clamp(cutoff.At((double)start / Rate), 10, Rate * .45);
            var g = Math.Tan(Math.PI * hertz / Rate) * response.Tuning;
            double a1 = 1 / (1 + g * (g + response.Damping));
            var part = Data.AsSpan(start, Math.Min(stride, Data.Length - start));
            Run(part, (float)a1, (float)(g * a1), (float)(g * g * a1), response, ref s1, ref s2);
        }

        return this;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Run(Span<float> data, float a1, float a2, float a3, Response response, ref float s1, ref float s2)
    {
        const float tiny = 1e-18f; // numbers that die out to nothing would slow the processor down
        var dry = (float)response.Dry;
        var band = (float)response.Band;
        var low = (float)response.Low;
        float x1 = s1;
        float x2 = s2;
        for (var i = 0; i < data.Length; i++)
        {
            float input = data[i];
            float v3 = input - x2;
            float v1 = a1 * x1 + a2 * v3;
            float v2 = x2 + a2 * x1 + a3 * v3;
            x1 = 2 * v1 - x1 + tiny;
            x2 = 2 * v2 - x2;
            data[i] = dry * input + band * v1 + low * v2;
        }

        s1 = x1;
        s2 = x2;
    }

    /// <summary>How the core is tuned, and how much of its input and of its two outputs is heard.</summary>
    private readonly record struct Response(double Damping, double Tuning, double Dry, double Band, double Low);
}
