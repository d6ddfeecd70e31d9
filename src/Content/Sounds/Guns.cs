namespace Arena.Content.Sounds;

/// <summary>Firearms, drawn rather than recorded: short, round and with the street answering.</summary>
public static class Guns
{
    /// <summary>A crack with no measurable rise, a burst that closes within 40 ms, a push of air, echoes.</summary>
    public static Wave Shot(SeededRandom dice)
    {
        var crack = new Wave(.004);
        for (var i = 0; i < crack.Data.Length; i++)
            crack.Data[i] = 1 - 2f * i / crack.Data.Length;

        return new Wave(.35)
            .Add(crack, .8)
            .Add(Noise.White(dice, .3).Low(Glide.Fall(dice.Near(12000), 700, .07)).Decay(.2, .0002).Full(), 1)
            .Add(Noise.White(dice, .1).Band(dice.Near(1300), .6).Decay(.14, .0003).Full(), .9)
            .Add(HitSounds.Weight(dice.Near(220), 70, .05, .17), .6)
            .Drive(2.6)
            .Street(.2, dice.Near(.08));
    }

    /// <summary>Something heavy knocks on the floor and rattles in the hand.</summary>
    public static Wave Take(SeededRandom dice) => new Wave(.3)
        .Add(Struck.Body(dice, Struck.Plate, dice.Near(640, .06), .2, .5).Full(), .8)
        .Add(HitSounds.Weight(dice.Near(210), 110, .02, .07), .5)
        .Add(Noise.White(dice, .03).Band(dice.Near(1700), .8).Decay(.025).Full(), .45)
        .Add(Click(dice, 2700, .04), .16, dice.Between(.03, .05))
        .Add(Click(dice, 2900, .03), .09, dice.Between(.065, .09))
        .Drive(1.1);

    /// <summary>Magazine out, magazine in, slide back, slide home.</summary>
    public static Wave Reload(SeededRandom dice) => new Wave(.8)
        .Add(Click(dice, 1500, .035), .5)
        .Add(Slide(dice, .09, 1700, 900), .2, .02)
        .Add(Click(dice, 820, .06), .9, dice.Near(.27, .04))
        .Add(HitSounds.Weight(240, 120, .02, .05), .4, .27)
        .Add(Slide(dice, .07, 1300, 2600), .32, dice.Near(.46, .03))
        .Add(Click(dice, 1250, .05), .65, .535)
        .Add(Slide(dice, .04, 2600, 1500), .25, .6)
        .Add(Click(dice, 980, .07), 1, .635)
        .Drive(1.2)
        .Room(.1, .2, .3);

    /// <summary>The gun comes up and is cocked.</summary>
    public static Wave Aim(SeededRandom dice) => new Wave(.3)
        .Add(Slide(dice, .08, 900, 2100), .3)
        .Add(Click(dice, 1350, .04), .7, dice.Near(.1, .05))
        .Add(Click(dice, 1050, .05), 1, dice.Near(.17, .04))
        .Drive(1.2)
        .Room(.08, .2, .3);

    /// <summary>Two bits of steel meet: a dull knock and a thin ring.</summary>
    public static Wave Click(SeededRandom dice, double hertz, double ring) => new Wave(.08)
        .Add(Struck.Body(dice, Struck.Plate, dice.Near(hertz, .05), ring, .3).Full(), .8)
        .Add(Noise.White(dice, .015).Band(dice.Near(3200), .7).Decay(.012, .0003).Full(), .6);

    private static Wave Slide(SeededRandom dice, double seconds, double from, double to)
    {
        var rasp = Noise.White(dice, seconds).Times(Noise.Dust(dice, seconds, 2600).Low(2000).Full().Add(Oscillator.Sine(seconds, 1), .3));
        return rasp.Band(Glide.Sweep((0, from), (seconds, to)), 1.1)
            .Shape(Glide.Through((0, 0), (seconds * .3, 1), (seconds, .2))).Full();
    }

    /// <summary>Far too much powder in a wide barrel.</summary>
    public static Wave Boom(SeededRandom dice) => new Wave(.9)
        .Add(Noise.White(dice, .03).Decay(.03, .0002).Full(), .8)
        .Add(Noise.White(dice, .7).Low(Glide.Fall(dice.Near(5200), 320, .18)).Decay(.7, .0006).Full().Drive(3), .9)
        .Add(HitSounds.Weight(dice.Near(170), 52, .1, .45).Drive(2), .7)
        .Drive(1.6)
        .Street(.14);
}
