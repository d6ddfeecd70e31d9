/*
 * Builds the standing clips for the light, heavy and acrobat stances, one family for each. A
 * family has a plain idle that loops and a special one that plays through once. All six start and
 * end in their stance, so the loops have no seam and a special idle can follow a plain one, or
 * lead back to it, without a jump. A new key in between is free, but the first and last poses have
 * to stay the stance itself.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Standing ready, and what a figure does when it has stood for long.</summary>
internal static class Idles
{
    public static MoveFamily Light => new("light", Stances.Light)
    {
        [Move.LightIdle] = LightIdle,
        [Move.LightSpecialIdle] = LightSpecialIdle,
    };

    /// <summary>
    /// Bears the same name and stance as the family of heavy attacks, but holds only the idles and
    /// sets no Face.
    /// </summary>
    public static MoveFamily Heavy => new("heavy", Stances.Heavy)
    {
        [Move.HeavyIdle] = HeavyIdle,
        [Move.HeavySpecialIdle] = HeavySpecialIdle,
    };

    public static MoveFamily Acrobat => new("acrobat", Stances.Acrobat)
    {
        [Move.AcrobatIdle] = AcrobatIdle,
        [Move.AcrobatSpecialIdle] = AcrobatSpecialIdle,
    };

    /// <summary>
    /// A breath: down for 0.45, up for 0.45. The low pose doesn't touch the feet, so they stay
    /// planted while the hips sink.
    /// </summary>
    private static void LightIdle(ClipBuilder clip)
    {
        var low = Stances.Light.Hips(0.06, 0.842, 0.03).Bend(22, 9, -2).Look(6, 2, 1)
            .LeftHand(0.08, -0.01, 0.7).RightHand(0, -0.18, 0.58);

        clip.From(Stances.Light)
            .Key(0.45, InOut, low)
            .Key(0.9, InOut, Stances.Light)
            .Loop();
    }

    /// <summary>Drops the hands, shakes out the arms, rolls the neck, two bounces and back into the guard.</summary>
    private static void LightSpecialIdle(ClipBuilder clip)
    {
        // The relaxed pose behind the keys up to 1.34. They derive from it directly and not from
        // each other, so whatever a key doesn't set falls back to hanging arms and a level head.
        var loose = Stances.Light.Hips(0, 0.97, 0).Lean(0, 8).Bend(2, -4).Look(-2, 0)
            .LeftHand(-0.36, -0.88, 0.06).RightHand(0.36, -0.88, 0.06).LeftElbow(-0.8, 0, -0.6).RightElbow(0.8, 0, -0.6)
            .LeftFoot(-0.2, 0, 0.1, 0, -8).RightFoot(0.2, 0, -0.1, 0, 22).LeftKnee(-0.2, 0, 1).RightKnee(0.3, 0, 1);

        // The arms swap roles every 0.12 from 0.42 to 0.66. The neck rolls from 32 to -32 by way
        // of a key at 1.12 with the head down at 30; without that key it would tip straight
        // across. At the end the hips dip to 0.8, the feet leave the floor by 0.07 at 1.72, and
        // the landing at 1.86 gives way to the stance.
        clip.From(Stances.Light)
            .Key(0.3, InOut, loose)
            .Key(0.42, InOut, loose.Hips(0.03, 0.95, 0).Bend(2, 10, -5)
                .LeftHand(-0.5, -0.62, 0.22).RightHand(0.3, -0.94, -0.06))
            .Key(0.54, InOut, loose.Hips(-0.03, 0.95, 0).Bend(2, -16, 5)
                .RightHand(0.5, -0.62, 0.22).LeftHand(-0.3, -0.94, -0.06))
            .Key(0.66, InOut, loose.Hips(0.03, 0.95, 0).Bend(2, 10, -5)
                .LeftHand(-0.5, -0.62, 0.22).RightHand(0.3, -0.94, -0.06))
            .Key(0.9, InOut, loose.Look(10, 6, 32))
            .Key(1.12, InOut, loose.Look(30, 0, 0))
            .Key(1.34, InOut, loose.Look(10, -6, -32))
            .Key(1.58, InOut, Stances.Light.Hips(0.02, 0.8, -0.02).Bend(22, 4))
            .Key(1.72, Out, Stances.Light.Hips(0.02, 0.96, 0)
                .LeftFoot(-0.2, 0.07, 0.33, 28, 8).RightFoot(0.24, 0.07, -0.34, 34, 52))
            .Key(1.86, In, Stances.Light.Hips(0.02, 0.82, -0.02))
            .Key(2.1, InOut, Stances.Light);
    }

    private static void HeavyIdle(ClipBuilder clip)
    {
        var low = Stances.Heavy.Hips(0.01, 0.825, 0).Bend(28, 4).Look(4, 0)
            .LeftHand(0, -0.28, 0.54).RightHand(0.12, -0.46, 0.46);

        // Slower than the light idle and uneven: 0.8 to sink, 0.9 to rise.
        clip.From(Stances.Heavy)
            .Key(0.8, InOut, low)
            .Key(1.7, InOut, Stances.Heavy)
            .Loop();
    }

    /// <summary>Slams a fist into the open hand, cracks the neck.</summary>
    private static void HeavySpecialIdle(ClipBuilder clip)
    {
        // The left hand stays as set here until the closing stance, as the target for the fist.
        var cup = Stances.Heavy.Hips(0, 0.9, 0).Lean(4, 0).Bend(8, 0).LeftHand(0.3, -0.16, 0.56).RightHand(-0.04, -0.14, 0.58);

        // The fist is drawn back over 0.35 and lands within 0.11. From then on the keys repeat x
        // -0.24 for the right hand, because the base pose has it at -0.04 and would pull the fist
        // out of the palm while the neck tilts by 24 either way.
        clip.From(Stances.Heavy)
            .Key(0.35, InOut, cup.Bend(0, 14).Look(0, 4).RightHand(0.4, 0.12, 0.3))
            .Key(0.46, In, cup.RightHand(-0.24, -0.16, 0.56))
            .Key(0.62, Out, cup.Bend(14, -6).Look(8, 0).RightHand(-0.24, -0.22, 0.54))
            .Key(0.95, InOut, cup.Look(0, -8, 24).Bend(4, 0).RightHand(-0.24, -0.16, 0.56))
            .Key(1.3, InOut, cup.Look(0, 8, -24).Bend(4, 0).RightHand(-0.24, -0.16, 0.56))
            .Key(1.75, InOut, Stances.Heavy);
    }

    private static void AcrobatIdle(ClipBuilder clip)
    {
        var low = Stances.Acrobat.Hips(0.02, 0.7, -0.08).Bend(18, -2).Look(4, 0)
            .LeftHand(0.06, -0.22, 0.8).RightHand(0.38, 0.26, -0.18);

        // Sinks in 0.4 and rises in 0.55, so the drop is quicker than the recovery.
        clip.From(Stances.Acrobat)
            .Key(0.4, InOut, low)
            .Key(0.95, InOut, Stances.Acrobat)
            .Loop();
    }

    /// <summary>Turns on the ball of the foot and beckons.</summary>
    private static void AcrobatSpecialIdle(ClipBuilder clip)
    {
        // The left hand goes out to 0.7, in to 0.46, out to 0.74 and in again, which makes two
        // beckons. These four keys build on the stance itself, so they repeat the same hips and
        // right hand; leave them out of one and the body would twitch back towards the stance.
        clip.From(Stances.Acrobat)
            .Key(0.3, InOut, Stances.Acrobat.Hips(0.02, 0.86, -0.06).Look(-4, 0, 8)
                .LeftHand(0.16, 0.1, 0.7).RightHand(0.46, -0.3, -0.3))
            .Key(0.48, Out, Stances.Acrobat.Hips(0.02, 0.86, -0.06).Look(-6, 0, 10)
                .LeftHand(0.1, 0.26, 0.46).RightHand(0.46, -0.3, -0.3))
            .Key(0.64, Out, Stances.Acrobat.Hips(0.02, 0.86, -0.06).Look(-4, 0, 8)
                .LeftHand(0.16, 0.08, 0.74).RightHand(0.46, -0.3, -0.3))
            .Key(0.8, Out, Stances.Acrobat.Hips(0.02, 0.86, -0.06).Look(-6, 0, 10)
                .LeftHand(0.1, 0.26, 0.46).RightHand(0.46, -0.3, -0.3))
            .Key(1.15, InOut, Stances.Acrobat);
    }
}
