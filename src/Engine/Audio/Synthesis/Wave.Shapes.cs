using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>Loudness over time, and distortion.</summary>
public sealed partial class Wave
{
    /// <summary>Struck and left to ring: quick start, then down by 60 dB within the given time.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Wave Decay(double ring, double attack = .0006)
    {
        int rise = Math.Min(Data.Length, Math.Max(1, (int)(attack * Rate)));
        int end = Math.Min(Data.Length, rise + (int)(ring * 1.6 * Rate));
        for (int i = 0; i < rise; i++)
            Data[i] *= (i + 1f) / rise;

        float factor = (float)Math.Exp(-6.908 / (ring * Rate));
        float level = 1;
        for (int i = rise; i < end; i++)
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
        return Shape(Curve.Of(t =>
        {
            double rise = Math.Min(1, t / attack);
            double body = sustain + (1 - sustain) * Math.Exp(-3 * Math.Max(0, t - attack) / settle);
            double fall = t < until ? 1 : Math.Exp(-5 * (t - until) / release);
            return rise * body * fall;
        }));
    }

    /// <summary>Any loudness curve.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Wave Shape(Curve loudness)
    {
        double level = loudness.At(0);
        for (int start = 0; start < Data.Length; start += Curve.Step)
        {
            int end = Math.Min(Data.Length, start + Curve.Step);
            double next = loudness.At((double)(start + Curve.Step) / Rate);
            float value = (float)level;
            float step = (float)((next - level) / Curve.Step);
            for (int i = start; i < end; i++)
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
        float gain = (float)amount;
        for (int i = 0; i < Data.Length; i++)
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
