namespace Arena.Content.Music;

/// <summary>Keyboards and mallets.</summary>
public static class Keyboards
{
    /// <summary>Tine and tone bar: warm when touched, barking when hit.</summary>
    public static Wave Electric(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .18;
        double bite = .3 + 2.2 * force * force * Math.Min(1, 500 / hertz);
        return Oscillator.Fm(length, hertz, 1, Glide.Fall(bite, .22, .55))
            .Add(Oscillator.Fm(length, hertz * 1.0015, 1, .15), .4)
            .Add(Struck.Tones((hertz * 7.1, 1, .2)), .2 * force)
            .Hold(.0025, seconds, .14, .35, 1.2).Gain(.4 + .6 * force);
    }

    /// <summary>Drawbar organ with a click, slowly turning.</summary>
    public static Wave Organ(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .05;
        var organ = new Wave(length);
        foreach (var (bar, gain) in ((double, double)[])[(.5, .4), (1, .8), (1.5, .35), (2, .5), (3, .3), (4, .22), (6, .1)])
            organ.Add(Oscillator.Sine(length, ((Glide)(hertz * bar)).Waver(6.3, .0022)), gain);

        return organ.Add(Noise.White(dice, .01).Band(2500, 1).Decay(.008), .5).Drive(1.3 * .6)
            .Hold(.003, seconds, .03).Gain(.5 + .5 * force);
    }

    public static Wave Vibes(SeededRandom dice, double hertz, double seconds, double force)
    {
        var ring = Math.Clamp(900 / hertz, .7, 2.2);
        return Struck.Tones((hertz, 1, ring), (hertz * 3.98, .22 * force, ring * .35), (hertz * 9.8, .1 * force, .06))
            .Shape(Glide.Of(t => 1 + .16 * Math.Sin(2 * Math.PI * 5.2 * t))).Gain(.4 + .6 * force);
    }

    /// <summary>Bowed strings from a machine: four saws apart, dark, slow to start.</summary>
    public static Wave Strings(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .35;
        var strings = new Wave(length);
        foreach (var off in (double[])[.9965, .9988, 1.0012, 1.0035])
            strings.Add(Oscillator.Saw(length, ((Glide)(hertz * off)).Waver(dice.Near(5.1, .1), .002)), .25);

        return strings.Low(900 + 2600 * force).High(180).Hold(Math.Min(.12, seconds * .3), seconds, .3).Gain(.4 + .6 * force);
    }
}
