namespace Arena.Content.Music;

/// <summary>The drummer's corner. Pitch and length of a note do not matter here, force does.</summary>
public static class Drums
{
    /// <summary>Short and dry, for funk.</summary>
    public static Wave Kick(SeededRandom dice, double hertz, double seconds, double force) => new Wave(.3)
        .Add(Oscillator.Sine(.3, Glide.Fall(165, 50, .05)).Decay(.3, .001))
        .Add(Noise.White(dice, .012).Band(2600, .8).Decay(.01).Full(), .22 * force)
        .Drive(1.7).Gain(force);

    /// <summary>With a hard beater, for the fight.</summary>
    public static Wave BigKick(SeededRandom dice, double hertz, double seconds, double force) => new Wave(.36)
        .Add(Oscillator.Sine(.36, Glide.Fall(230, 48, .055)).Decay(.36, .0008), 1.1)
        .Add(Noise.White(dice, .02).Band(3400, .8).Decay(.016).Full(), .4 * force)
        .Drive(2.4).Gain(force);

    /// <summary>Soft strokes are ghost notes: more wire than skin, and short.</summary>
    public static Wave Snare(SeededRandom dice, double hertz, double seconds, double force) => new Wave(.25)
        .Add(Struck.Body(dice, Struck.Skin, dice.Near(192, .015), .08 + .08 * force, .8).Full(), .7 * force)
        .Add(Noise.White(dice, .25).High(1300 + 900 * force).Band(3600, .35).Low(12000).Decay(.07 + .15 * force).Full(), .75)
        .Drive(1 + force).Gain(force * force);

    public static Wave BigSnare(SeededRandom dice, double hertz, double seconds, double force) => new Wave(.35)
        .Add(Struck.Body(dice, Struck.Skin, dice.Near(178, .015), .2, .8).Full(), .9)
        .Add(Noise.White(dice, .35).High(1100).Low(9500).Decay(.1 + .22 * force).Full(), .75)
        .Add(Noise.White(dice, .03).Band(1800, .8).Decay(.02).Full(), .5)
        .Drive(2.2).Gain(force * force);

    public static Wave Hat(SeededRandom dice, double hertz, double seconds, double force) =>
        Cymbal(dice, .035 + .04 * force, 7600).Gain(force);

    public static Wave OpenHat(SeededRandom dice, double hertz, double seconds, double force) => Cymbal(dice, .38, 6900).Gain(force);

    public static Wave Ride(SeededRandom dice, double hertz, double seconds, double force) => Cymbal(dice, .6, 5200).Gain(.6)
        .Add(Struck.Tones((2960, .3, .4), (4410, .3, .35), (6230, .25, .3)), .5 * force).Gain(force);

    public static Wave Crash(SeededRandom dice, double hertz, double seconds, double force) => Cymbal(dice, 1.9, 3600)
        .Add(Noise.White(dice, .3).High(2500).Decay(.3).Full(), .35).Gain(force);

    /// <summary>Several hands, not quite together.</summary>
    public static Wave Clap(SeededRandom dice, double hertz, double seconds, double force)
    {
        var clap = new Wave(.25);
        foreach (var at in (double[])[0, .011, .021])
            clap.Add(Noise.White(dice, .03).Decay(.02), .8, at);

        return clap.Add(Noise.White(dice, .2).Decay(.2), .6, .03).Band(dice.Near(1350), 1.1).Full().Gain(force);
    }

    public static Wave Rim(SeededRandom dice, double hertz, double seconds, double force) => new Wave(.06)
        .Add(Struck.Body(dice, Struck.Wood, dice.Near(1720, .02), .045, .4).Full())
        .Add(Struck.Body(dice, Struck.Skin, 430, .04).Full(), .4).Gain(force);

    public static Wave Shaker(SeededRandom dice, double hertz, double seconds, double force) => Noise.White(dice, .09).Band(6400, .9)
        .Shape(Glide.Through((0, 0), (.022, 1), (.09, 0))).Full().Gain(force);

    public static Wave Tambourine(SeededRandom dice, double hertz, double seconds, double force) =>
        Noise.Dust(dice, .18, Glide.Fall(6000, 900, .1))
        .Band(8200, 2).Add(Noise.Dust(dice, .18, 2500).Band(10800, 3)).Decay(.16, .002).Full().Gain(force);

    public static Wave Tom(SeededRandom dice, double hertz, double seconds, double force) => new Wave(.45)
        .Add(Oscillator.Sine(.45, Glide.Fall(hertz * 1.7, hertz, .07)).Decay(.42, .001))
        .Add(Noise.White(dice, .05).Band(1500, .7).Decay(.04).Full(), .35 * force)
        .Drive(1.8).Gain(force);

    /// <summary>Six unrelated squares and noise, only the top of it.</summary>
    private static Wave Cymbal(SeededRandom dice, double ring, double above)
    {
        var metal = Noise.White(dice, ring).Gain(.9);
        foreach (var part in (double[])[317, 465, 571, 808, 839, 1253])
            metal.Add(Oscillator.Square(ring, dice.Near(part, .01)), .3);

        return metal.High(above).High(above * .8).Low(13500).Decay(ring, .0008).Full();
    }
}
