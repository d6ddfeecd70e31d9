using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>From a recipe's result to the finished clip: no offset, no dead time, right loudness, no clipping, 16 bit.</summary>
public static class Mastering
{
    /// <summary>1 dB below full scale.</summary>
    public const float Ceiling = .891f;

    private const float Knee = .62f;

    /// <summary>A clip that is heard as loud as asked for, in LUFS.</summary>
    public static short[] Clip(Wave wave, double loudness, bool isLoop = false)
    {
        wave = isLoop ? Settle(wave) : Trim(Lens(wave));

        // Bending the highest peaks costs a little loudness; the second and third pass give it back.
        for (var pass = 0; pass < 3; pass++)
        {
            wave.Gain(Math.Pow(10, (loudness - Loudness.Loudest(wave.Data)) / 20));
            if (Samples.Peak(wave.Data) <= Ceiling) break;

            Bend(wave.Data);
        }

        return Samples.Narrow(wave.Data);
    }

    /// <summary>Leaves everything below the knee untouched and bends the rest so that it never passes the ceiling.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Bend(Span<float> data)
    {
        foreach (ref float sample in data)
        {
            float over = (Math.Abs(sample) - Knee) / (Ceiling - Knee);
            if (over > 0)
                sample = MathF.CopySign(Knee + (Ceiling - Knee) * Wave.Bend(over), sample);
        }
    }

    /// <summary>The same for all: no rumble, no offset, and a little less treble, round and printed rather than glassy.</summary>
    private static Wave Lens(Wave wave) => wave.High(22).Treble(7500, -4);

    /// <summary>A loop goes through the filters twice, so that its end fits its beginning.</summary>
    private static Wave Settle(Wave wave)
    {
        double length = wave.Seconds;
        return Lens(wave.Add(wave.Copy(), 1, length)).From(length);
    }

    /// <summary>Cuts silence: the start may be 40 dB under the peak, the end 60 dB; then fades the last 10 ms.</summary>
    private static Wave Trim(Wave wave)
    {
        const int before = 8;
        const int after = 220;
        const int fade = 441;
        var data = wave.Data;
        var peak = Samples.Peak(data);
        var first = Array.FindIndex(data, sample => Math.Abs(sample) > peak * .01f);
        var last = Array.FindLastIndex(data, sample => Math.Abs(sample) > peak * .001f);
        if (first < 0) return wave;

        var cut = data[Math.Max(0, first - before)..Math.Min(data.Length, last + after)];
        for (var i = 0; i < Math.Min(cut.Length, before); i++)
            cut[i] *= (float)i / before;

        for (var i = 0; i < Math.Min(cut.Length, fade); i++)
            cut[^(i + 1)] *= (float)i / fade;

        return new Wave(cut);
    }
}
