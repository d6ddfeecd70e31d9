namespace Arena.Content.Sounds;

/// <summary>The circus.</summary>
public static class Party
{
    /// <summary>A cork, a paper horn that rises from E to B, and confetti coming down.</summary>
    public static Wave Pop(SeededRandom dice)
    {
        var horn = Oscillator.Saw(.4, Glide.Sweep((0, 330), (.12, 494), (.4, 490))).Band(dice.Near(1500), 1.4).Hold(.02, .3, .08).Full();
        var paper = Noise.Dust(dice, .9, Glide.Through((0, 900), (.9, 60))).Band(dice.Near(4200), .9).Decay(1.4).Full();
        return new Wave(1.1)
            .Add(Noise.White(dice, .08).Band(dice.Near(1300), .7).Decay(.06, .0003).Full(), .9)
            .Add(HitSounds.Weight(dice.Near(260), 70, .04, .25).Drive(1.8), .8)
            .Add(horn, .3, .06)
            .Add(paper, .3, .1)
            .Drive(1.4)
            .Street(.12);
    }

    /// <summary>A dozen pairs of hands, each with its own pitch and pace.</summary>
    public static Wave Applause(SeededRandom dice)
    {
        const double length = 1.6;
        var crowd = new Wave(length);
        for (var person = 0; person < 12; person++)
        {
            var (pitch, pace) = (dice.Between(900, 2400), dice.Between(.14, .22));
            for (var at = dice.Between(0, .2); at < length - .1; at += dice.Near(pace, .15))
                crowd.Add(Noise.White(dice, .04).Band(dice.Near(pitch), 1.6).Decay(.035).Full(), dice.Between(.4, 1), at);
        }

        return crowd.Shape(Glide.Through((0, .4), (.25, 1), (.9, .7), (length, 0))).Room(.2);
    }
}
