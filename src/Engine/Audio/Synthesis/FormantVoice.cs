namespace Arena.Engine.Audio.Synthesis;

/// <summary>A stylised voice without words: pulses of the vocal cords through the resonances of a mouth.</summary>
public static class FormantVoice
{
    // The three lowest resonances of a grown man's mouth, in hertz.
    public static readonly double[] Ah = [730, 1090, 2440];
    public static readonly double[] Uh = [600, 1170, 2390];
    public static readonly double[] Eh = [530, 1700, 2480];
    public static readonly double[] Oh = [480, 840, 2410];

    private static readonly double[] Gains = [1, 1.2, 1.3];

    /// <summary>
    /// A cry that glides from one mouth shape to another. Size above 1 is a bigger body,
    /// breath 0 to 1 adds air, growl 0 to 1 makes every second pulse weaker.
    /// </summary>
    public static Wave Cry(
        SeededRandom dice, double seconds, Glide pitch, double[] from, double[] to, double size, double breath, double growl)
    {
        var cords = Cords(dice, seconds, pitch, growl);
        var air = Noise.White(dice, seconds).High(900).Low(5000).Times(cords); // it comes in puffs, when the cords open
        cords.Add(air, breath * .8);
        var voice = new Wave(seconds);
        for (var i = 0; i < Gains.Length; i++)
        {
            var place = Glide.Sweep((.03, from[i] / size), (seconds * .7, to[i] / size));
            voice.Add(cords.Copy().Band(place, 5 + i * 2), Gains[i]);
        }

        return voice.Add(cords.Band(3500 / size, 4), .9);
    }

    private static Wave Cords(SeededRandom dice, double seconds, Glide pitch, double growl)
    {
        var wave = new Wave(seconds);
        double start = 0;
        bool isWeak = false;
        while (start < wave.Data.Length)
        {
            double length = Wave.Rate / pitch.At(start / Wave.Rate) * dice.Between(.985, 1.015);
            var force = dice.Between(.9, 1) * (isWeak ? 1 - growl * .7 : 1);
            Pulse(wave.Data, start, length * .62, force);
            start += length;
            isWeak = !isWeak;
        }

        return wave;
    }

    /// <summary>Air flow swells slowly and is cut off at once; what radiates is its slope. The cut gives the bite.</summary>
    private static void Pulse(float[] to, double start, double length, double force)
    {
        const double swell = .65;
        var last = Math.Min(to.Length, (int)(start + length));
        for (var i = (int)Math.Ceiling(start); i < last; i++)
        {
            double x = (i - start) / length;
            double slope = x < swell ? Math.Sin(Math.PI * x / swell) * .4 : -Math.Pow((x - swell) / (1 - swell), 1.5);
            to[i] = (float)(force * slope);
        }
    }
}
