using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>
/// Loudness as heard: K-weighting after ITU-R BS.1770, in LUFS.
/// A one-channel sound counts as coming from both loudspeakers, so effects and music compare.
/// </summary>
public static class Loudness
{
    private const int Cell = Samples.Rate / 100;
    private const int Window = 40;

    /// <summary>The loudest stretch of 0.4 s.</summary>
    public static double Loudest(ReadOnlySpan<float> mono)
    {
        var powers = Powers(mono);
        double sum = 0;
        double most = 0;
        for (var i = 0; i < powers.Length; i++)
        {
            sum += powers[i] - (i >= Window ? powers[i - Window] : 0);
            most = Math.Max(most, sum);
        }

        return FromPower(most / Window * 2);
    }

    /// <summary>Mean over a long stereo piece, leaving out what is silent or far below the rest.</summary>
    public static double Mean(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        double[] powers = [.. Powers(left).Zip(Powers(right), (a, b) => a + b)];
        List<double> stretches = [];
        for (var i = 0; i + Window <= powers.Length; i += Window / 4)
            stretches.Add(powers[i..(i + Window)].Average());

        double gate = Average(stretches, above: ToPower(-70)) / 10;
        return FromPower(Average(stretches, gate));
    }

    private static double Average(List<double> powers, double above) =>
        powers.Where(power => power > above).DefaultIfEmpty(1e-12).Average();

    private static double FromPower(double power) => -.691 + 10 * Math.Log10(Math.Max(1e-12, power));

    private static double ToPower(double loudness) => Math.Pow(10, (loudness + .691) / 10);

    /// <summary>Mean square of the weighted signal in cells of 10 ms.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static double[] Powers(ReadOnlySpan<float> samples)
    {
        (double b0, double b1, double b2, double a1, double a2) = Head();
        (double c1, double c2) = Rumble();
        var powers = new double[samples.Length / Cell + 1];
        double s1 = 0, s2 = 0, r1 = 0, r2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            double x = samples[i];
            double y = b0 * x + s1 + 1e-18;
            s1 = b1 * x - a1 * y + s2;
            s2 = b2 * x - a2 * y;
            double z = y + r1;
            r1 = -2 * y - c1 * z + r2;
            r2 = y - c2 * z;
            powers[i / Cell] += z * z / Cell;
        }

        return powers;
    }

    /// <summary>The head in front of the ears lifts treble by 4 dB.</summary>
    private static (double B0, double B1, double B2, double A1, double A2) Head()
    {
        const double q = .7071752369554196;
        var k = Math.Tan(Math.PI * 1681.974450955533 / Samples.Rate);
        var high = Math.Pow(10, 3.999843853973347 / 20);
        var band = Math.Pow(high, .4996667741545416);
        double a0 = 1 + k / q + k * k;
        return (
            (high + band * k / q + k * k) / a0,
            2 * (k * k - high) / a0,
            (high - band * k / q + k * k) / a0,
            2 * (k * k - 1) / a0,
            (1 - k / q + k * k) / a0);
    }

    /// <summary>The ear hardly counts what lies below 40 Hz.</summary>
    private static (double A1, double A2) Rumble()
    {
        const double q = .5003270373238773;
        var k = Math.Tan(Math.PI * 38.13547087602444 / Samples.Rate);
        double a0 = 1 + k / q + k * k;
        return (2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0);
    }
}
