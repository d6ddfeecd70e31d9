namespace Arena.Content.Sounds;

/// <summary>
/// Fists and feet that land. Each blow is weight (a falling tone), flesh (dull noise) and skin (a bright slap);
/// the harder the blow, the lower and longer the weight, and the more everything is overdriven.
/// </summary>
public static class HitSounds
{
    public static Wave Light(SeededRandom dice) => new Wave(.2)
        .Add(Weight(dice.Near(245), 96, .045, .15), dice.Mix(.6))
        .Add(Noise.White(dice, .1).Band(dice.Near(480, .14), .7).Decay(.095).Full(), dice.Mix(.65))
        .Add(Noise.White(dice, .09).Band(dice.Near(1650, .14), .8).Decay(.085).Full(), dice.Mix(.95), dice.Between(0, .01))
        .Add(Noise.White(dice, .03).High(4200).Decay(.02).Full(), dice.Mix(.3))
        .Drive(1.4);

    public static Wave Heavy(SeededRandom dice) => new Wave(.4)
        .Add(Weight(dice.Near(190), 60, .08, .28).Drive(2), dice.Mix(.45))
        .Add(Noise.White(dice, .2).Band(dice.Near(390, .14), .6).Decay(.17).Full(), dice.Mix(.85))
        .Add(Noise.White(dice, .15).Band(dice.Near(1100, .14), .7).Decay(.14).Full(), dice.Mix(.95))
        .Add(Noise.White(dice, .08).Band(dice.Near(2500, .14), .9).Decay(.07).Full(), dice.Mix(.6), dice.Between(.002, .012))
        .Add(Noise.White(dice, .03).High(3800).Decay(.022).Full(), dice.Mix(.35))
        .Drive(1.8)
        .Street(.06);

    /// <summary>The heavy blow plus a deep boom, a torn burst and a bar struck on E, the key of all music here.</summary>
    public static Wave Critical(SeededRandom dice) => new Wave(.8)
        .Add(Weight(dice.Near(160, .04), 46, .14, .55).Drive(2), .42)
        .Add(Heavy(dice).Full(), 1)
        .Add(Noise.White(dice, .4).Low(Glide.Fall(9500, 700, .2)).High(250).Decay(.36).Drive(3).Full(), .75)
        .Add(Struck.Body(dice, Struck.Bar, 659.3, .5, .6).Full(), .2)
        .Add(Noise.White(dice, .06).Band(1900, .7).Decay(.05).Full(), .6, .021)
        .Drive(1.7)
        .Street(.14);

    /// <summary>A shoe instead of a fist: broader and flatter, with the clap of the sole.</summary>
    public static Wave Kick(SeededRandom dice) => new Wave(.32)
        .Add(Weight(dice.Near(170), 66, .065, .23).Drive(1.6), dice.Mix(.5))
        .Add(Noise.White(dice, .15).Band(dice.Near(330, .14), .6).Decay(.14).Full(), dice.Mix(.85))
        .Add(Noise.White(dice, .1).Band(dice.Near(820, .14), .8).Decay(.1).Full(), dice.Mix(.95))
        .Add(Struck.Body(dice, Struck.Skin, dice.Near(300), .09).Full(), dice.Mix(.3))
        .Add(Noise.White(dice, .05).Band(dice.Near(2900, .14), .9).Decay(.04).Full(), dice.Mix(.6), dice.Between(0, .01))
        .Drive(1.6)
        .Street(.04);

    /// <summary>A wooden bat: the knock of the wood, then the body under it.</summary>
    public static Wave Bat(SeededRandom dice) => new Wave(.35)
        .Add(Struck.Body(dice, Struck.Wood, dice.Near(310, .05), .12, .4).Full(), .8)
        .Add(Weight(dice.Near(180), 62, .07, .25).Drive(1.8), .45, .004)
        .Add(Noise.White(dice, .14).Band(dice.Near(420), .6).Decay(.13).Full(), .8, .003)
        .Add(Noise.White(dice, .06).Band(dice.Near(2100), .8).Decay(.05).Full(), .6)
        .Drive(1.6)
        .Street(.05);

    /// <summary>Iron gauntlets and armour: a heavy blow on a boiler.</summary>
    public static Wave Metal(SeededRandom dice) => new Wave(.6)
        .Add(Struck.Body(dice, Struck.Plate, dice.Near(205, .05), .5, .45).Full(), .6)
        .Add(Struck.Body(dice, Struck.Bar, dice.Near(640, .05), .28, .6).Full(), .35)
        .Add(Weight(dice.Near(170), 58, .08, .28).Drive(2), .5)
        .Add(Noise.White(dice, .08).Band(dice.Near(1500), .7).Decay(.07, .0003).Full(), .8)
        .Drive(1.7)
        .Street(.08);

    /// <summary>Both fists into the ground: a boom that lifts the dust, and stones that come down again.</summary>
    public static Wave Slam(SeededRandom dice)
    {
        var stones = Noise.Dust(dice, .9, Glide.Through((0, 0), (.12, 420), (.4, 150), (.9, 30))).Band(dice.Near(1500), .7).Decay(1.6);
        return new Wave(1)
            .Add(Weight(dice.Near(125), 40, .18, .75).Drive(2.2), .6)
            .Add(Noise.White(dice, .6).Low(Glide.Fall(dice.Near(3800), 240, .25)).Decay(.55, .0006).Full(), .8)
            .Add(Noise.White(dice, .05).Band(dice.Near(1300), .7).Decay(.045, .0003).Full(), .8)
            .Add(stones.Full(), .4, .05)
            .Drive(1.7)
            .Street(.12);
    }

    /// <summary>Forearms take the blow: a hollow, woody knock, hardly any bass, so that it never sounds like a hit.</summary>
    public static Wave Block(SeededRandom dice) => new Wave(.25)
        .Add(Struck.Body(dice, Struck.Wood, dice.Near(370, .05), .13, .6).Full(), .9)
        .Add(Struck.Body(dice, Struck.Bar, dice.Near(1180, .05), .2).Full(), .22)
        .Add(Noise.White(dice, .06).Band(dice.Near(950), 1).Decay(.05).Full(), .45)
        .Add(Noise.White(dice, .02).High(3500).Decay(.012).Full(), .25)
        .Drive(1.4);

    /// <summary>A whole body on the roof: trunk, then hip, then an arm; cloth, and grit that rolls away.</summary>
    public static Wave Fall(SeededRandom dice)
    {
        var fall = new Wave(.6);
        double at = 0;
        foreach (var force in (double[])[1, .62, .34])
        {
            fall.Add(Weight(dice.Near(130), 52, .06, .2).Drive(1.6), .5 * force, at);
            fall.Add(Noise.White(dice, .2).Band(dice.Near(270), .6).Decay(.17).Full(), .95 * force, at);
            fall.Add(Noise.White(dice, .06).Band(dice.Near(1300), .8).Decay(.05).Full(), .3 * force, at);
            at += dice.Between(.07, .1);
        }

        var cloth = Noise.Pink(dice, .4).Band(2400, .6).Shape(Glide.Through((0, .2), (.03, 1), (.12, .35), (.4, 0)));
        var grit = Noise.Dust(dice, .4, Glide.Fall(900, 60, .35)).Band(3600, .9).Decay(.5);
        return fall.Add(cloth.Full(), .16).Add(grit.Full(), .22, .03).Drive(1.5).Street(.04);
    }

    /// <summary>The falling tone under every blow, also borrowed by steps and landings.</summary>
    public static Wave Weight(double from, double to, double fall, double ring)
    {
        return Oscillator.Sine(ring, Glide.Fall(from, to, fall)).Decay(ring, .0012);
    }
}
