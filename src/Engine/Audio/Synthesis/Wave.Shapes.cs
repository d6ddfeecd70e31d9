using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>Loudness over time, and distortion.</summary>
public sealed partial class Wave
{
    /// <summary>Struck and left to ring: quick start, then down by 60 dB within the given time.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Wave Decay(double ring, double attack = .0006)
    {
        var rise = Math.Min(Data.Length, Math.Max(1, (int)(attack * Rate)));
        var end = Math.Min(Data.Length, rise + (int)(ring * 1.6 * Rate));
        for (var i = 0; i < rise; i++)
            Data[i] *= (i + 1f) / rise;

        var factor = (float)Math.Exp(-6.908 / (ring * Rate));
        float level = 1;
        for (var i = rise; i < end; i++)
        {
            level *= factor;
            Data[i] *= level;
        }

        Array.Clear(Data, end, Data.Length - end);
        return this;
    }

    /// <summary>Held, then let go: for notes. The sound must be longer than the note by its release.</summary>
    public Wave Hold(double attack, double until, double release, double sustain = 1, double settle = .1)
    {
        return Shape(Glide.Of(t =>
        {
            var rise = Math.Min(1, t / attack);
            double body = sustain + (1 - sustain) * Math.Exp(-3 * Math.Max(0, t - attack) / settle);
            double fall = t < until ? 1 : Math.Exp(-5 * (t - until) / release);
            return rise * body * fall;
        }));
    }

    /// <summary>Any loudness curve.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Wave Shape(Glide loudness)
    {
        double level = loudness.At(0);
        for (var start = 0; start < Data.Length; start += Glide.Step)
        {
            var end = Math.Min(Data.Length, start + Glide.Step);
            double next = loudness.At((double)(start + Glide.Step) / Rate);
            var value = (float)level;
            var step = (float)((next - level) / Glide.Step);
            for (var i = start; i < end; i++)
            {
                Data[i] *= value;
                value += step;
            }

            level = next;
        }

        return this;
    }

    /// <summary>Soft distortion: fattens, and keeps peaks below 1. From 1 (a touch) to 10 (torn).</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Wave Drive(double amount)
    {
        var gain = (float)amount;
        for (var i = 0; i < Data.Length; i++)
            Data[i] = Bend(Data[i] * gain);

        return this;
    }

    /// <summary>Close to tanh, at a fraction of its price.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Bend(float x)
    {
        x = Math.Clamp(x, -3f, 3f);
        return x * (27 + x * x) / (27 + 9 * x * x);
    }
}
