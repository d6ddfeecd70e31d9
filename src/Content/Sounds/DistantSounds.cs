namespace Arena.Content.Sounds;

/// <summary>What is heard now and then from far beyond the arena: all treble has stayed on the way, echoes have joined.</summary>
public static class DistantSounds
{
    public static Wave Horn(SeededRandom dice)
    {
        var length = dice.Between(.25, .7);
        var pitch = dice.Near(370, .1);
        var horn = Oscillator.Saw(length, pitch).Add(Oscillator.Saw(length, pitch * 1.26), .9).Hold(.02, length - .06, .05);
        return Far(horn, 1300);
    }

    public static Wave Siren(SeededRandom dice)
    {
        var high = dice.Near(880, .05);
        var siren = Oscillator.Square(4.5, Glide.Of(t => high * (.82 + .18 * Math.Sin(2 * Math.PI * .45 * t)) * (1 - .012 * t)));
        return Far(siren.Shape(Glide.Through((0, 0), (1.6, 1), (4.5, 0))), 1100);
    }

    /// <summary>A ship's horn: two low pipes that take their time.</summary>
    public static Wave Ship(SeededRandom dice)
    {
        var pitch = Glide.Fall(dice.Near(79, .04), 82.4, .3);
        var ship = Oscillator.Saw(2.6, pitch).Add(Oscillator.Saw(2.6, Glide.Of(t => pitch.At(t) * 1.498)), .7).Low(600).Hold(.18, 2.1, .5);
        return Far(ship, 700);
    }

    /// <summary>Three or four cries, each breaking upwards and falling.</summary>
    public static Wave Gull(SeededRandom dice)
    {
        Wave gull = new(.1);
        var high = dice.Near(1250);
        for (var i = 0; i < 3 + dice.Variant % 2; i++)
        {
            var cry = Oscillator.Saw(.34, Glide.Sweep((0, high * .75), (.07, high * 1.2), (.34, high * .8))).Band(2300, 1.5);
            gull.Add(cry.Shape(Glide.Through((0, 0), (.05, 1), (.2, .6), (.34, 0))).Full(), 1 - .15 * i, i * dice.Near(.42));
        }

        return Far(gull, 3500);
    }

    /// <summary>A train in the next tunnel: wheels over the joints of the rails, two by two.</summary>
    public static Wave Train(SeededRandom dice)
    {
        var train = Noise.Pink(dice, 5).Low(420).Full();
        for (var at = .3; at < 4.6; at += .62)
        {
            train.Add(HitSounds.Weight(dice.Near(130), 70, .03, .12), .5, at);
            train.Add(HitSounds.Weight(dice.Near(130), 70, .03, .12), .4, at + .13);
        }

        return Far(train.Shape(Glide.Through((0, 0), (2.2, 1), (5, 0))), 900);
    }

    /// <summary>Somebody drives a pile or a nail: four strokes.</summary>
    public static Wave Hammer(SeededRandom dice)
    {
        Wave hammer = new(.1);
        for (var i = 0; i < 4; i++)
            hammer.Add(Struck.Body(dice, Struck.Bar, 520, .25, .5).Full(), dice.Between(.7, 1), i * dice.Near(.48, .03));

        return Far(hammer, 2200);
    }

    private static Wave Far(Wave near, double below) => near.Full()
        .Low(below).Low(below * 1.3).High(70)
        .Street(.35, .17)
        .Room(.4, 1.6, 1, .6);
}
