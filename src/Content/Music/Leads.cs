namespace Arena.Content.Music;

/// <summary>Voices that carry a tune.</summary>
public static class Leads
{
    /// <summary>Somewhere between a flute and a whistle on the way home.</summary>
    public static Wave Whistle(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .1;
        var pitch = Glide.Fall(hertz * .985, hertz, .045).Waver(5.3, .006, .16);
        var breath = Noise.White(dice, length).Band(hertz * 2, 3).Hold(.008, .03, .4);
        return Oscillator.Sine(length, pitch).Add(Oscillator.Fm(length, pitch, 1, .9), .6).Add(breath, .45)
            .Hold(.022, seconds, .07, .82, .15).Gain(.5 + .5 * force);
    }

    /// <summary>Brass: the harder it is blown, the more it opens; it slides into the note from below.</summary>
    public static Wave Brass(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .09;
        var pitch = Glide.Fall(hertz * .972, hertz, .04).Waver(5.6, .005, .25);
        var open = Glide.Sweep((0, 350 + hertz), (.045, hertz + 1500 + 3300 * force), (.25, hertz + 900 + 1700 * force));
        return Oscillator.Saw(length, pitch).Add(Oscillator.Saw(length, Glide.Of(t => pitch.At(t) * 1.0045)), .8)
            .Low(open, 1.1).High(hertz * .6).Bell(1350, 3, 1.2)
            .Hold(.014, seconds, .06, .75, .2).Drive(1).Gain(.45 + .55 * force);
    }

    /// <summary>The fight's main voice: saw and square, singing, a little torn.</summary>
    public static Wave Hero(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .09;
        var pitch = Glide.Fall(hertz * .98, hertz, .03).Waver(5.8, .008, .14);
        return Oscillator.Saw(length, pitch)
            .Add(Oscillator.Square(length, Glide.Of(t => pitch.At(t) * .5)), .45)
            .Add(Oscillator.Saw(length, Glide.Of(t => pitch.At(t) * 1.006)), .6)
            .Low(1800 + 2600 * force, 1).Drive(1.5).High(hertz * .5).Low(5200)
            .Hold(.006, seconds, .07, .85, .2).Gain(.55 + .45 * force);
    }

    /// <summary>A plucked, nervous little voice for running figures.</summary>
    public static Wave Pluck(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .12;
        return Oscillator.Square(length, hertz).Add(Oscillator.Saw(length, hertz * 1.005), .7)
            .Low(Glide.Fall(1500 + 4500 * force, 600, .12), 2).Decay(.34, .002).Gain(.5 + .5 * force);
    }
}
