namespace Arena.Bench.Sounds;

/// <summary>The height of the curve that a loudspeaker draws through the samples: it may swing over the highest of them.</summary>
internal static class TruePeak
{
    private const int Between = 4, Reach = 12;

    /// <summary>Softer samples have no neighbour that matters.</summary>
    private const float Loud = 0.7f;

    private static readonly double[][] Kernels = [.. Enumerable.Range(1, Between - 1).Select(part => Kernel(part / (double)Between))];

    /// <summary>In decibels over full scale.</summary>
    public static double Of(IReadOnlyList<float> samples)
    {
        double peak = 0;
        for (var i = Reach; i < samples.Count - Reach; i++)
        {
            if (Math.Abs(samples[i]) < Loud) continue;
            peak = Math.Max(peak, Math.Abs(samples[i]));
            foreach (var kernel in Kernels)
                peak = Math.Max(peak, Math.Max(Math.Abs(At(samples, i, kernel)), Math.Abs(At(samples, i - 1, kernel))));
        }

        return 20 * Math.Log10(peak);
    }

    private static double At(IReadOnlyList<float> samples, int index, double[] kernel)
    {
        double sum = 0;
        for (var i = 0; i < kernel.Length; i++) sum += kernel[i] * samples[index + i - Reach + 1];
        return sum;
    }

    /// <summary>A windowed sinc, for the moment so far after the sample in its middle.</summary>
    private static double[] Kernel(double after) => [.. Enumerable.Range(-Reach + 1, 2 * Reach).Select(i =>
    {
        var x = Math.PI * (i - after);
        return Math.Sin(x) / x * (0.5 + 0.5 * Math.Cos(x / (Reach + 1)));
    })];
}
