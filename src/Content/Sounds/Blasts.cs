/*
 * Mixes noise, dust and low thumps into one finished wave per call. Each recipe prepares its
 * layers separately, adds them at their own gain and start time in seconds, then distorts the sum;
 * where there is an echo it comes last, so it repeats the finished mix. Every layer draws from the
 * same dice, so adding or moving a draw changes the sounds made after it.
 */
namespace Arena.Content.Sounds;

/// <summary>Grenades, rockets, fire, lightning and poison.</summary>
public static class Blasts
{
    /// <summary>Crack, fireball that closes from treble to bass, a boom below hearing's comfort, rubble, echoes.</summary>
    public static Wave Explosion(SeededRandom dice)
    {
        var fire = Noise.White(dice, 1.9).Low(Glide.Fall(dice.Near(8000), 260, .5)).Decay(1.9, .0006).Full().Drive(3.5);
        var roar = Noise.Pink(dice, 1.7).Low(260).Shape(Glide.Through((0, 0), (.09, 1), (.5, .5), (1.7, 0))).Full();
        // The grains are densest .25 s in; added .12 s late, the rubble peaks about .37 s after
        // the crack.
        var rubble = Noise.Dust(dice, 1.5, Glide.Through((0, 0), (.25, 260), (.7, 110), (1.5, 40))).Band(dice.Near(2100), .8).Decay(2.6);
        return new Wave(2)
            .Add(Noise.White(dice, .04).Decay(.035, .0002).Full(), .9)
            .Add(fire, .85)
            .Add(HitSounds.Weight(dice.Near(110), 36, .3, 1.1).Drive(2), .6)
            .Add(roar, .6)
            .Add(rubble.Full(), .45, .12)
            .Drive(1.7)
            .Street(.16, .13);
    }

    /// <summary>A small rocket leaves its tube: a cough, then fire that tears the air and flies off.</summary>
    public static Wave Missile(SeededRandom dice)
    {
        var jet = Glide.Sweep((0, 500), (.07, dice.Near(3600)), (.9, 700));
        // The dust acts as a volume curve that tears the noise into bursts. The quarter of noise
        // is added to that curve, not to the sound, so it does not rest at zero between grains.
        var tearing = Noise.White(dice, .95).Times(Noise.Dust(dice, .95, 900).Low(500).Full().Add(Noise.White(dice, .95), .25));
        return new Wave(1)
            .Add(HitSounds.Weight(dice.Near(240), 80, .05, .2).Drive(1.6), .6)
            .Add(Noise.White(dice, .95).Band(jet, .8).Full(), .6)
            .Add(tearing.Low(jet).Full(), .7)
            .Shape(Glide.Through((0, .9), (.05, 1), (.3, .55), (1, 0)))
            .Drive(1.6)
            .Street(.12);
    }

    /// <summary>A burst of flame: air is sucked in, catches fire and flaps.</summary>
    public static Wave Flame(SeededRandom dice)
    {
        // The flapping slows down: the phase 23t - 9t² gives a rate of 23 - 18t, so 23 Hz at the
        // start and about 3 Hz at 1.1 s. Much beyond that length the rate would pass zero and
        // speed up again.
        var flap = Glide.Of(t => .7 + .3 * Math.Sin(2 * Math.PI * (23 * t - 9 * t * t)));
        var fire = Noise.Pink(dice, 1.1).Low(Glide.Sweep((0, 350), (.12, dice.Near(2900)), (1.1, 300))).Shape(flap);
        var sparks = Noise.Dust(dice, 1, Glide.Through((0, 0), (.15, 160), (1, 20))).Band(dice.Near(3100), 1).Decay(1.8);
        return fire.Shape(Glide.Through((0, 0), (.11, 1), (.4, .5), (1.1, 0))).Full()
            .Add(HitSounds.Weight(dice.Near(120), 48, .12, .5), .5, .06)
            .Add(sparks.Full(), .25, .08)
            .Drive(1.8);
    }

    /// <summary>The air tears from top to bottom, and thunder rolls after it.</summary>
    public static Wave Lightning(SeededRandom dice)
    {
        var tear = Noise.White(dice, .24).Times(Noise.Dust(dice, .24, 700).Low(2600).Full())
            .Band(Glide.Sweep((0, 6200), (.2, dice.Near(1500))), .6).Decay(.2, .0004).Full();
        var crack = Noise.White(dice, .06).High(1200).Decay(.045, .0002).Full();
        // The dip to .45 at .3 s and the swell to .7 at .42 s make a second roll of thunder.
        var roll = Noise.Pink(dice, 1.3).Low(Glide.Fall(dice.Near(1400), 150, .35))
            .Shape(Glide.Through((0, 0), (.06, 1), (.3, .45), (.42, .7), (.7, .3), (1.3, 0))).Full();
        return new Wave(1.4)
            .Add(tear, .8)
            .Add(crack, .9, .015)
            .Add(HitSounds.Weight(dice.Near(150), 50, .12, .5).Drive(1.8), .5, .02)
            .Add(roll.Drive(2), .6, .04)
            .Drive(1.8)
            .Street(.16);
    }

    /// <summary>Gas from a valve that flutters, over a brew that bubbles.</summary>
    public static Wave Poison(SeededRandom dice)
    {
        var flutter = Glide.Of(t => .75 + .15 * Math.Sin(2 * Math.PI * 9.3 * t) + .1 * Math.Sin(2 * Math.PI * 15.1 * t));
        var hiss = Noise.White(dice, 1.3).High(2300).Band(dice.Near(4300), .6).Shape(flutter)
            .Shape(Glide.Through((0, 0), (.03, 1), (.35, .6), (1.3, 0))).Full();
        // Gaps of .04 to .14 s give roughly 7 to 24 bubbles. The last starts before 1 s and lasts
        // .06 s, so it ends within the 1.3 s hiss.
        double at = .05;
        while (at < 1)
        {
            var low = dice.Between(240, 620);
            var bubble = Oscillator.Sine(.06, Glide.Sweep((0, low), (.055, low * 1.9))).Decay(.08, .006);
            hiss.Add(bubble, dice.Between(.3, .7), at);
            at += dice.Between(.04, .14);
        }

        return hiss;
    }
}
