using Arena.Content.Music;

namespace Arena.Content.Sounds;

/// <summary>Things the hero gains. All pitches belong to E minor and G major, as the music does.</summary>
public static class Powers
{
    /// <summary>Two small discs touch; a soft G and D underneath make it friendly.</summary>
    public static Wave Coin(SeededRandom dice) => new Wave(.4)
        .Add(Clink(dice, dice.Near(3300, .04)), .9)
        .Add(Clink(dice, dice.Near(4100, .04)), .7, dice.Between(.038, .052))
        .Add(Struck.Tones((1568, .6, .35), (2349.3, .5, .28), (3136, .2, .2)).Full(), .36, .004);

    public static Wave Clink(SeededRandom dice, double hertz) => Struck.Body(dice, Struck.Plate, hertz, .14, .5).Full();

    /// <summary>Four warm bells climb, a breath of air lifts them.</summary>
    public static Wave Healing(SeededRandom dice)
    {
        var healing = Noise.White(dice, .7).Band(Glide.Sweep((0, 900), (.6, 4800)), 1.5)
            .Shape(Glide.Through((0, 0), (.3, 1), (.7, 0))).Full().Gain(.16);
        int[][] chords = [[67, 71, 74, 79], [64, 71, 74, 79], [67, 74, 76, 83]];
        int[] keys = chords[dice.Variant % 3];
        for (var i = 0; i < keys.Length; i++)
            healing.Add(Keyboards.Vibes(dice, Pitch.Hertz(keys[i]), .6, .6), .4 + .08 * i, i * .075);

        return healing.Add(Keyboards.Strings(dice, Pitch.Hertz(keys[0] - 12), .55, .3), .35).Room(.3, .8, .8);
    }

    /// <summary>The bar is full: a quick slide up to an open fifth that glitters.</summary>
    public static Wave Full(SeededRandom dice)
    {
        var slide = Oscillator.Saw(.2, Glide.Sweep((0, 164.8), (.17, 329.6))).Low(Glide.Sweep((0, 500), (.19, 4200)), 2)
            .Shape(Glide.Through((0, 0), (.15, 1), (.2, 0))).Full();
        var full = slide.Gain(.5).Add(HitSounds.Weight(180, 82.4, .05, .25), .6, .15);
        foreach (var (key, gain) in ((int, double)[])[(64, 1), (71, .8), (76, .7), (78, .35)])
            full.Add(Leads.Brass(dice, Pitch.Hertz(key), .38, .85), gain * .3, .15);

        for (var i = 0; i < 6; i++)
            full.Add(Struck.Tones((Pitch.Hertz(88 + (int)(dice.Roll() % 3) * 7), 1, .25)), .12, .2 + i * .05);

        return full.Room(.2, .6, .7);
    }

    /// <summary>Breath in for a quarter of a second, then the blow that announces the ultimate.</summary>
    public static Wave Ultimate(SeededRandom dice)
    {
        var breath = Noise.White(dice, .26).Band(Glide.Sweep((0, 350), (.25, 5200)), 1.2)
            .Add(Oscillator.Saw(.26, Glide.Sweep((0, 82.4), (.25, 247))).Low(1800).Full(), .35)
            .Shape(Glide.Through((0, .12), (.24, 1), (.26, 0))).Full();
        var blow = new Wave(1.2)
            .Add(HitSounds.Weight(150, 41.2, .16, .9).Drive(2), .5)
            .Add(Noise.White(dice, .7).Low(Glide.Fall(11000, 500, .35)).High(200).Decay(.7, .0005).Full(), .6);
        foreach (var key in (int[])[40, 52, 55])
            blow.Add(Guitars.Power(dice, Pitch.Hertz(key), 1.2, 1).Decay(1.5), .3);

        foreach (var key in (int[])[64, 67, 71, 78])
            blow.Add(Leads.Brass(dice, Pitch.Hertz(key), 1.1, 1).Decay(1.8, .003), .16, .004);

        return breath.Gain(.5).Add(blow.Drive(1.6), 1, .25).Street(.12).Room(.14, .9, .9);
    }
}
