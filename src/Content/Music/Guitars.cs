namespace Arena.Content.Music;

/// <summary>Basses and guitars.</summary>
public static class Guitars
{
    /// <summary>Round finger bass: a filter that snaps shut, a pure tone underneath, the tick of a fingertip.</summary>
    public static Wave Finger(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .06;
        var lid = Glide.Fall(500 + 2600 * force * force, 330, .13);
        return Oscillator.Saw(length, hertz).Low(lid, 1.4).Low(2400)
            .Add(Oscillator.Sine(length, hertz), .75)
            .Add(Noise.White(dice, .008).Band(2300, .8).Decay(.007), .25 * force)
            .Hold(.003, seconds, .05, .55, .35).Drive(1.4).Gain(.5 + .5 * force);
    }

    /// <summary>Bass with a torn edge, for the fight.</summary>
    public static Wave Grind(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .05;
        var edge = Oscillator.Saw(length, hertz * 1.004).Add(Oscillator.Square(length, hertz * .998), .6)
            .Low(Glide.Fall(900 + 3200 * force, 750, .1), 1.2).Drive(3).High(140).Low(3600);
        return edge.Gain(.6).Add(Oscillator.Sine(length, hertz).Drive(1.6), .8)
            .Hold(.002, seconds, .04, .7, .2).Gain(.55 + .45 * force);
    }

    /// <summary>A damped string through a pedal that opens once per stroke.</summary>
    public static Wave Wah(SeededRandom dice, double hertz, double seconds, double force)
    {
        var length = seconds + .05;
        var pedal = Glide.Sweep((0, 620), (.05 + .03 * force, 1150 + 1100 * force), (.2, 800));
        return Plucked.String(dice, hertz, length, 1.3, .8).Full().Drive(2).Band(pedal, 2.4)
            .Hold(.001, seconds, .03, .8, .1).Full().Gain(force);
    }

    /// <summary>Root, fifth and octave on torn strings, through a loudspeaker in a box.</summary>
    public static Wave Power(SeededRandom dice, double hertz, double seconds, double force)
    {
        bool isMuted = force < .7;
        var length = seconds + .06;
        double ring = isMuted ? .35 : 5;
        var strings = Plucked.String(dice, hertz, length, ring, .6).Full()
            .Add(Plucked.String(dice, hertz * 1.4983, length, ring, .6).Full(), .8)
            .Add(Plucked.String(dice, hertz * 2, length, ring, .6).Full(), .6);
        return strings.High(120).Drive(isMuted ? 5 : 9).High(95).Low(isMuted ? 2300 : 4300, 1).Low(5200).Bell(2300, 4).Bell(420, -4)
            .Hold(.002, seconds, .04).Full().Gain(isMuted ? .8 : 1);
    }
}
