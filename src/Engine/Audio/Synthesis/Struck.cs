using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>Bodies that ring when struck.</summary>
public static class Struck
{
    // Overtones of ideal bodies, as multiples of the lowest one.
    public static readonly double[] Bar = [1, 2.756, 5.404, 8.933];
    public static readonly double[] Plate = [1, 1.52, 2.17, 2.64, 3.36, 4.11, 5.23, 6.67];
    public static readonly double[] Skin = [1, 1.594, 2.136, 2.653, 3.156];
    public static readonly double[] Glass = [1, 2.32, 4.25, 6.63];
    public static readonly double[] Wood = [1, 1.47, 2.09, 2.56, 3.39, 4.08];

    /// <summary>A body whose lowest tone and ringing time are given; higher tones are softer and shorter.</summary>
    public static Wave Body(SeededRandom dice, double[] tones, double hertz, double ring, double dull = 1)
    {
        var wave = new Wave(ring * 1.1);
        foreach (var tone in tones)
        {
            var pitch = hertz * tone * dice.Between(.985, 1.015);
            if (pitch < 18000)
                Ring(wave.Data, pitch, dice.Between(.7, 1) / Math.Pow(tone, dull), ring / Math.Pow(tone, .7));
        }

        return wave;
    }

    /// <summary>Pure tones with their own loudness and ringing time each, in tune.</summary>
    public static Wave Tones(params (double Hertz, double Gain, double Ring)[] tones)
    {
        var wave = new Wave(tones.Max(tone => tone.Ring) * 1.1);
        foreach (var (hertz, gain, ring) in tones)
            Ring(wave.Data, hertz, gain, ring);

        return wave;
    }

    /// <summary>Adds one dying tone, by a recursion of two multiplications a sample.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Ring(float[] to, double hertz, double gain, double ring)
    {
        var shrink = Math.Exp(-6.908 / (ring * Wave.Rate));
        double angle = 2 * Math.PI * hertz / Wave.Rate;
        double turn = 2 * shrink * Math.Cos(angle);
        double square = shrink * shrink;
        double before = 0;
        double now = gain * shrink * Math.Sin(angle);
        var end = Math.Min(to.Length, (int)(ring * 1.3 * Wave.Rate));
        for (var i = 0; i < end; i++)
        {
            to[i] += (float)before;
            (before, now) = (now, turn * now - square * before);
        }
    }
}
