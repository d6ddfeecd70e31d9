namespace Arena.Content.Sounds;

/// <summary>Efforts and pain of the enemies: no words, no person, one throat in three sizes.</summary>
public static class Cries
{
    private static readonly double[][] Mouths = [FormantVoice.Uh, FormantVoice.Ah, FormantVoice.Eh, FormantVoice.Oh];

    public static Wave Effort(SeededRandom dice) => Shout(dice, dice.Near(.2, .15), dice.Near(150, .1), 1, .35, .1);

    /// <summary>The heavy ones: a third lower, a larger mouth, a rattle in the throat.</summary>
    public static Wave Brute(SeededRandom dice) => Shout(dice, dice.Near(.32, .12), dice.Near(88, .08), 1.22, .3, .75).Drive(1.6);

    /// <summary>The boss: a throat like a furnace door, and the steam behind it.</summary>
    public static Wave Boss(SeededRandom dice)
    {
        var length = dice.Near(1.15, .08);
        var pitch = dice.Near(62, .06);
        var glide = Glide.Sweep((0, pitch * .8), (length * .3, pitch * 1.35), (length, pitch * .7)).Waver(17, .05);
        var voice = FormantVoice.Cry(dice, length, glide, FormantVoice.Oh, FormantVoice.Ah, 1.45, .5, .85);
        var steam = Noise.White(dice, length).Band(Glide.Sweep((0, 900), (length * .4, 2600), (length, 1200)), .7);
        return voice.Full().Add(steam.Full(), .16)
            .Shape(Glide.Through((0, 0), (.05, 1), (length * .6, .8), (length, 0)))
            .Drive(2.2)
            .Street(.12)
            .Room(.15, .9, .9);
    }

    public static Wave Slim(SeededRandom dice) => Shout(dice, dice.Near(.17, .12), dice.Near(245, .08), .86, .4, 0);

    /// <summary>Hit: the mouth opens at once, then the air leaves and the pitch drops.</summary>
    public static Wave Hurt(SeededRandom dice)
    {
        var length = dice.Near(.3, .12);
        var pitch = dice.Near(185, .12);
        var glide = Glide.Sweep((0, pitch * .9), (.035, pitch * 1.25), (length, pitch * .6));
        var voice = FormantVoice.Cry(dice, length, glide, FormantVoice.Ah, dice.Between(0, 1) < .5
            ? FormantVoice.Oh
            : FormantVoice.Uh, 1, .45, .3);
        return voice.Shape(Glide.Through((0, 0), (.018, 1), (length * .4, .6), (length, 0))).Full().Drive(1.4).Street(.03);
    }

    private static Wave Shout(SeededRandom dice, double length, double pitch, double size, double breath, double growl)
    {
        var from = Mouths[dice.Variant % 4];
        var to = Mouths[(dice.Variant * 2 + 1) % 4];
        var glide = Glide.Sweep((0, pitch * .88), (length * .25, pitch * 1.14), (length, pitch * .78));
        var voice = FormantVoice.Cry(dice, length, glide, from, to, size, breath, growl)
            .Shape(Glide.Through((0, 0), (.022, 1), (length * .5, .75), (length, 0))).Full();
        var puff = Noise.White(dice, .07).Band(1500 / size, .7).Shape(Glide.Through((0, 0), (.015, 1), (.07, 0))).Full();
        return puff.Gain(breath * .45).Add(voice, 1, .012).Drive(1.3).Street(.03);
    }
}
