namespace Arena.Content.Sounds;

/// <summary>Things that cut the air. Pitch and loudness rise and fall together; the slower the limb, the lower the arc.</summary>
public static class Air
{
    public static Wave Fist(SeededRandom dice) =>
        Swish(dice, dice.Near(.19, .15), dice.Near(620, .2), dice.Near(2300, .25), dice.Between(.4, .6), 1.5);

    public static Wave Leg(SeededRandom dice) =>
        Swish(dice, dice.Near(.3, .15), dice.Near(330, .2), dice.Near(1350, .25), dice.Between(.42, .6), 1.3);

    /// <summary>A bat or a baton: a narrower, darker whistle than a limb, and it arrives later.</summary>
    public static Wave Weapon(SeededRandom dice) =>
        Swish(dice, dice.Near(.34, .1), dice.Near(240, .15), dice.Near(1050, .2), dice.Between(.5, .65), 2.4);

    /// <summary>The whole hero: two layers of wind and clothes that flap.</summary>
    public static Wave Dash(SeededRandom dice)
    {
        var flap = Noise.Pink(dice, .5).Band(700, .7).Shape(Glide.Of(t => .5 + .5 * Math.Sin(2 * Math.PI * 31 * t * (1 - .3 * t))));
        return Swish(dice, .5, dice.Near(260), dice.Near(1500), .3, 1)
            .Add(Swish(dice, .42, dice.Near(900), dice.Near(4200), .25, 1.2), .3)
            .Add(flap.Shape(Glide.Through((0, 0), (.12, 1), (.5, 0))).Full(), .3)
            .Add(Noise.White(dice, .1).Low(400).Decay(.09, .004).Full(), .35);
    }

    public static Wave Jump(SeededRandom dice) => new Wave(.3)
        .Add(HitSounds.Weight(dice.Near(150), 80, .03, .07), .5)
        .Add(Noise.White(dice, .07).Band(dice.Near(2100), .8).Decay(.06, .004).Full(), .4)
        .Add(Swish(dice, .26, dice.Near(380), dice.Near(1900), .62, 1.2), .7, .015);

    public static Wave Landing(SeededRandom dice)
    {
        var landing = new Wave(.3);
        var second = dice.Between(.014, .026);
        foreach (var (at, force) in ((double, double)[])[(0, 1), (second, .7)])
        {
            landing.Add(HitSounds.Weight(dice.Near(145), 62, .04, .14), .6 * force, at);
            landing.Add(Noise.White(dice, .12).Band(dice.Near(420), .6).Decay(.1).Full(), .8 * force, at);
            landing.Add(Noise.White(dice, .04).Band(dice.Near(1900), .8).Decay(.035).Full(), .4 * force, at);
        }

        return landing.Add(Noise.Dust(dice, .25, Glide.Fall(1500, 100, .18)).Band(3300, .8).Decay(.3).Full(), .13, .012).Drive(1.4);
    }

    /// <summary>Noise through a narrow gap that opens and closes; peak tells when, as a part of the length.</summary>
    private static Wave Swish(SeededRandom dice, double seconds, double low, double high, double peak, double sharp)
    {
        var top = seconds * peak;
        var arc = Glide.Sweep((0, low), (top, high), (seconds, low * .75));
        var wind = Noise.White(dice, seconds).Band(arc, sharp).Band(arc, sharp * .7);
        return wind.Shape(Glide.Through((0, 0), (top * .5, .28), (top, 1), (top + (seconds - top) * .45, .3), (seconds, 0))).Full();
    }
}
