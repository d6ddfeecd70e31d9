using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

public static class Plucked
{
    /// <summary>
    /// A string: a burst of noise running round in a loop that dulls it a little each time.
    /// An all-pass filter adds the part of a sample that the loop's whole length can't give, or it would be out of tune.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static Wave String(SeededRandom dice, double hertz, double seconds, double ring, double bright = .5)
    {
        double period = Wave.Rate / hertz - .5;
        var length = (int)(period - .2);
        var part = (float)(period - length);
        float allpass = (1 - part) / (1 + part);
        var keep = (float)Math.Exp(-6.908 / (ring * hertz));
        var loop = Noise.White(dice, (length + 1.5) / Wave.Rate).Low(600 + bright * 9000).Data;

        var wave = new Wave(seconds);
        var data = wave.Data;
        float last = 0;
        float lastIn = 0;
        float lastOut = 0;
        int at = 0;
        for (var i = 0; i < data.Length; i++)
        {
            float now = loop[at];
            data[i] = now;
            float soft = (now + last) * .5f * keep;
            lastOut = allpass * (soft - lastOut) + lastIn;
            lastIn = soft;
            last = now;
            loop[at] = lastOut;
            at = at + 1 == length ? 0 : at + 1;
        }

        return wave.High(hertz * .5);
    }
}
