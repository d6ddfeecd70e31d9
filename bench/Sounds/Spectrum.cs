using Arena.Engine.Audio;

namespace Arena.Bench.Sounds;

/// <summary>How loud a sound is in each third of an octave, in decibels.</summary>
internal sealed class Spectrum
{
    private const double Lowest = 100, Highest = 8000, HalfABand = 1 / 6.0;
    private const int ShortestTransform = 16384;

    /// <summary>What lies so far below the loudest third is covered by it.</summary>
    private const double Floor = 40;

    private readonly double[] _levels;

    public Spectrum(float[] sound)
    {
        var powers = PowersOf(sound);
        var perHertz = 2.0 * powers.Length / Samples.Rate;
        var levels = new List<double>();
        for (var middle = Lowest; middle <= Highest * 1.01; middle *= Math.Pow(2, 2 * HalfABand))
        {
            var (from, to) = (middle * Math.Pow(2, -HalfABand) * perHertz, middle * Math.Pow(2, HalfABand) * perHertz);
            levels.Add(10 * Math.Log10(powers[(int)from..(int)to].Sum() + 1e-12));
        }

        var floor = levels.Max() - Floor;
        _levels = [.. levels.Select(level => Math.Max(floor, level))];
    }

    /// <summary>Root of the mean square over all thirds.</summary>
    public double DistanceTo(Spectrum other) =>
        Math.Sqrt(_levels.Zip(other._levels, static (one, two) => (one - two) * (one - two)).Average());

    private static double[] PowersOf(float[] sound)
    {
        var values = new Complex[BitOperations.RoundUpToPowerOf2((uint)Math.Max(ShortestTransform, sound.Length))];
        for (var i = 0; i < sound.Length; i++) values[i] = sound[i];
        var result = Transform(values);
        return [.. result.Take(values.Length / 2).Select(static value => value.Real * value.Real + value.Imaginary * value.Imaginary)];
    }

    /// <summary>Fourier's, for lengths that are a power of two.</summary>
    private static Complex[] Transform(Complex[] values)
    {
        if (values.Length == 1) return values;
        var half = values.Length / 2;
        var even = Transform([.. Enumerable.Range(0, half).Select(i => values[2 * i])]);
        var odd = Transform([.. Enumerable.Range(0, half).Select(i => values[2 * i + 1])]);
        var result = new Complex[values.Length];
        for (var i = 0; i < half; i++)
        {
            var turned = Complex.FromPolarCoordinates(1, -Math.PI * i / half) * odd[i];
            (result[i], result[i + half]) = (even[i] + turned, even[i] - turned);
        }

        return result;
    }
}
