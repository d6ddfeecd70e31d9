/*
 * Makes noise as new waves, with chance drawn from the caller's dice, so dice in the same state
 * give the same noise. White is the base that Pink filters in place, while Dust scatters clicks
 * over silence. White and Pink cost one roll at any length; Dust's rolls grow with its clicks and
 * shift what the dice give next.
 */
using System.Runtime.CompilerServices;

namespace Arena.Engine.Audio.Synthesis;

/// <summary>Noise of several kinds: air, cloth, grit.</summary>
public static class Noise
{
    /// <summary>All frequencies alike: skin, sparks, escaping gas.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static Wave White(SeededRandom dice, double seconds)
    {
        var wave = new Wave(seconds);
        uint state = dice.Roll();
        var data = wave.Data;
        for (var i = 0; i < data.Length; i++)
        {
            state = state * 1664525 + 1013904223;
            // Read as signed, the state spans about -1 to 1: 0x40000000 gives .5, 0x80000000 gives
            // -1.
            data[i] = (int)state * (1 / 2147483648f);
        }

        return wave;
    }

    /// <summary>Falls by 3 dB an octave: wind, cloth, rubble.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static Wave Pink(SeededRandom dice, double seconds)
    {
        var wave = White(dice, seconds);
        var data = wave.Data;
        float slow = 0;
        float middle = 0;
        float fast = 0;
        for (var i = 0; i < data.Length; i++)
        {
            float white = data[i];
            // Three low-passes with long, middling and short memory add up to the slope; their
            // states must carry over between samples.
            slow = .99765f * slow + white * .0990460f;
            middle = .96300f * middle + white * .2965164f;
            fast = .57000f * fast + white * 1.0526913f;
            data[i] = (slow + middle + fast + white * .1848f) * .4f;
        }

        return wave;
    }

    /// <summary>Single clicks at random moments, so many a second: grit, sparks, splinters.</summary>
    public static Wave Dust(SeededRandom dice, double seconds, Glide perSecond)
    {
        var wave = new Wave(seconds);
        double due = Wait(dice);
        for (var start = 0; start < wave.Data.Length; start += Glide.Step)
        {
            double expected = perSecond.At((double)start / Wave.Rate) * Glide.Step / Wave.Rate;
            // Due counts expected clicks, not seconds: .5 less .8 leaves -.3, so one click falls,
            // and a wait of 1 carries .7 onwards.
            for (due -= expected; due < 0; due += Wait(dice))
            {
                // The last step may reach past the end, so late clicks land on the final sample.
                var place = Math.Min(wave.Data.Length - 1, start + (int)(dice.Roll() % Glide.Step));
                wave.Data[place] += (float)(dice.Between(.2, 1) * (dice.Roll() % 2 == 0 ? 1 : -1));
            }
        }

        return wave;
    }

    /// <summary>
    /// Exponential, averaging about 1; the .9999 keeps the logarithm finite, so no wait exceeds
    /// about 9.2.
    /// </summary>
    private static double Wait(SeededRandom dice) => -Math.Log(1 - dice.Between(0, .9999));
}
