namespace Arena.Content.Sounds;

/// <summary>
/// The interface is printed matter, so it sounds like paper, stamps and small wooden things.
/// Whatever has a pitch takes it from G major's five open notes, which fit both pieces of music at any moment.
/// </summary>
public static class Paper
{
    private static readonly double[] Ladder = [392, 440, 493.9, 587.3, 659.3, 784, 880, 987.8];

    public static Wave Hover(SeededRandom dice) => new Wave(.03)
        .Add(Noise.White(dice, .02).Band(dice.Near(2900), 1.2).Decay(.016, .001).Full(), .6)
        .Add(Oscillator.Sine(.03, 1174.7).Decay(.028, .002), .35);

    /// <summary>A rubber stamp: soft thump, slap of paper.</summary>
    public static Wave Press(SeededRandom dice) => new Wave(.1)
        .Add(HitSounds.Weight(dice.Near(310, .03), 147, .02, .085), .9)
        .Add(Noise.White(dice, .04).Band(dice.Near(1900), .8).Decay(.03).Full(), .5)
        .Add(Struck.Body(dice, Struck.Wood, 587.3, .05).Full(), .25);

    public static Wave Back(SeededRandom dice) => new Wave(.15)
        .Add(Knock(dice, 587.3), .8)
        .Add(Knock(dice, 440), .7, .062);

    /// <summary>A sheet flies up, then the panel pops into place, in time with its 0.3 s motion.</summary>
    public static Wave Open(SeededRandom dice) => new Wave(.3)
        .Add(Sheet(dice, .2, 850, 3300), .6)
        .Add(Oscillator.Sine(.08, Glide.Sweep((0, 294), (.05, 587))).Decay(.09, .003), .6, .1)
        .Add(Noise.White(dice, .03).Band(2300, .8).Decay(.025).Full(), .3, .1);

    public static Wave Close(SeededRandom dice) => new Wave(.22)
        .Add(Sheet(dice, .15, 2700, 700), .6)
        .Add(Oscillator.Sine(.08, Glide.Sweep((0, 440), (.05, 220))).Decay(.08, .003), .6, .055);

    /// <summary>Twice the same dull reed: says no without scolding.</summary>
    public static Wave Error(SeededRandom dice)
    {
        var reed = Oscillator.Square(.13, 164.8).Add(Oscillator.Square(.13, 174.6), .7).Low(900).Decay(.13, .003).Full();
        return new Wave(.3).Add(reed, .8).Add(reed, .75, .115).Add(Knock(dice, 220), .4).Add(Knock(dice, 220), .4, .115);
    }

    /// <summary>The drawer of a till, its bell, and change.</summary>
    public static Wave Purchase(SeededRandom dice)
    {
        var till = new Wave(.9)
            .Add(Guns.Click(dice, 620, .06), .6)
            .Add(HitSounds.Weight(190, 90, .03, .09), .5)
            .Add(Struck.Tones((1568, 1, .8), (2349.3, .6, .6), (3136, .35, .4), (4730, .2, .2)).Full(), .65, .07);
        for (var i = 0; i < 5; i++)
            till.Add(Powers.Clink(dice, dice.Between(2900, 4300)), dice.Between(.12, .24), .16 + i * dice.Between(.04, .055));

        return till.Room(.12, .4, .4);
    }

    /// <summary>One step of a counter that climbs; play steps 0 to 7 while the number runs.</summary>
    public static Func<SeededRandom, Wave> Reward(int step) => dice => new Wave(.2)
        .Add(Struck.Tones((Ladder[step] * 2, 1, .2), (Ladder[step] * 7.9, .25, .05)).Full(), .8)
        .Add(Noise.White(dice, .012).Band(3500, .8).Decay(.01).Full(), .22);

    /// <summary>A leather tongue over the pegs of a wheel.</summary>
    public static Wave WheelTick(SeededRandom dice) => new Wave(.06)
        .Add(Struck.Body(dice, Struck.Wood, dice.Near(1050, .05), .035, .5).Full(), .8)
        .Add(HitSounds.Weight(dice.Near(360), 210, .01, .03), .5)
        .Add(Noise.White(dice, .01).High(2500).Decay(.008, .0003).Full(), .3);

    public static Wave WheelStop(SeededRandom dice) => new Wave(.9)
        .Add(WheelTick(dice), .9)
        .Add(HitSounds.Weight(230, 98, .03, .12), .8, .004)
        .Add(Struck.Tones((784, .8, .9), (1174.7, .8, .8), (1975.5, .4, .5), (3136, .25, .3)).Full(), .6, .05)
        .Room(.14, .5, .5);

    private static Wave Knock(SeededRandom dice, double hertz) => new Wave(.08)
        .Add(Struck.Body(dice, Struck.Wood, hertz, .07, .8).Full(), .8)
        .Add(Noise.White(dice, .02).Band(1500, .8).Decay(.016).Full(), .3);

    private static Wave Sheet(SeededRandom dice, double seconds, double from, double to)
    {
        return Noise.White(dice, seconds).Band(Glide.Sweep((0, from), (seconds, to)), .9)
            .Shape(Glide.Through((0, .1), (seconds * .45, 1), (seconds, 0))).Full();
    }
}
