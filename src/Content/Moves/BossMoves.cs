/*
 * Builds three clips for the heavy stance: a belch, a roar with a stamp, and a fist driven into
 * the floor. Each hangs its keys and sounds on one moment, so shifting that constant moves the
 * action and its cues together. Belch and roar return to the guard at fixed times, while the
 * quake's recovery shifts with its impact. Only the quake raises the event that checks for a hit.
 */
using Arena.Game.Units.Animation;
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>What only the biggest do.</summary>
internal static class BossMoves
{
    /// <summary>
    /// With 0.32 the squeeze peaks at 0.22, the sound starts at 0.28, the chest is open at 0.34 and
    /// bends furthest back at 0.54. The return to the guard is fixed at 1, so this value must stay
    /// below 0.78 to keep the keys in order.
    /// </summary>
    public const float BelchTime = 0.32f;

    public static MoveFamily Family => new("boss", Guard)
    {
        Face = Expression.Shout,
        [Move.Belch] = Belch,
        [Move.Bellow] = Bellow,
        [Move.Quake] = Quake,
    };

    private static Pose Guard => Stances.Heavy;

    /// <summary>Squeezes himself together like a bellows, and throws the chest open.</summary>
    private static void Belch(ClipBuilder clip)
    {
        var squeezed = Guard.Hips(0, 0.64, -0.06).Lean(24, 0).Bend(30, 0).Look(24, 0)
            .LeftHand(0.2, -0.45, 0.4).RightHand(-0.2, -0.45, 0.4).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0);
        var open = Guard.Hips(0, 0.88, 0.04).Lean(-6, 0).Bend(-18, 0).Look(-34, 0)
            .LeftHand(-0.8, -0.3, -0.2).RightHand(0.8, -0.3, -0.2).LeftElbow(-0.4, 0, -1).RightElbow(0.4, 0, -1);

        clip.From(Guard)
            .Key(BelchTime - 0.1, InOut, squeezed)
            .Key(BelchTime + 0.02, In, open)
            .Key(BelchTime + 0.22, Out, open.Bend(-22, 0))
            .Key(1, InOut, Guard)
            .Heard(BelchTime - 0.04, Sfx.FireBurst);
    }

    /// <summary>Stamps like a bull and throws out his chest.</summary>
    private static void Bellow(ClipBuilder clip)
    {
        const double Stamp = 0.26;
        var lifted = Guard.Hips(-0.06, 0.84, -0.04).Lean(14, 0).Bend(24, 0).Look(16, 0)
            .LeftHand(0.1, -0.3, 0.5).RightHand(-0.1, -0.3, 0.5).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.2, 0)
            .RightFoot(0.3, 0.36, -0.1, 20, 14).RightKnee(0.4, 0.4, 1);
        // Starts again from the guard rather than from the lifted pose, which puts the raised
        // right foot back on the floor for the stamp.
        var roar = Guard.Hips(0, 0.78, 0).Lean(2, 0).Bend(-14, 0).Look(-20, 0)
            .LeftHand(-0.56, 0.44, 0.12).RightHand(0.56, 0.44, 0.12).LeftElbow(-1, -0.6, 0).RightElbow(1, -0.6, 0);

        // The cry leads the stamp by 0.06, while thud and dust share its exact time. The two keys
        // after it turn the head to 8 and then to -8, which shakes the roar from side to side.
        clip.From(Guard)
            .Key(Stamp - 0.1, Out, lifted)
            .Key(Stamp, In, roar)
            .Key(Stamp + 0.14, Out, roar.Hips(0, 0.74, 0).Look(-26, 8))
            .Key(Stamp + 0.34, InOut, roar.Hips(0, 0.76, 0).Look(-26, -8))
            .Key(0.84, InOut, Guard)
            .Heard(Stamp - 0.06, Sfx.CryBrute).Heard(Stamp, Sfx.HitGround).Shown(Stamp, FloorEffects.Land).Strike();
    }

    /// <summary>The giant fist stays up for as long as the ring takes to fill, then goes into the floor.</summary>
    private static void Quake(ClipBuilder clip)
    {
        // Follows the length of the danger mark and lands 0.02 seconds before it runs out. It must
        // stay above 0.56, or the wind-up key at Impact - 0.16 would come before the raised pose
        // at 0.4.
        const double Impact = DangerMark.Seconds - 0.02;
        var raised = Guard.Hips(0.04, 0.88, -0.08).Lean(-8, 24).Bend(-18, 16, 8).Look(8, 0)
            .RightHand(0.16, 0.92, -0.2).RightElbow(1, 0.2, 0.4).LeftHand(-0.6, -0.1, 0.5).LeftElbow(-1, -0.4, -0.4);
        var down = Guard.Hips(0, 0.46, -0.02).Lean(44, -14).Bend(40, -22).Look(20, 0)
            .RightHand(-0.14, -0.84, 0.52).RightElbow(1, 0.2, 0).LeftHand(-0.6, 0.1, -0.5).LeftElbow(-0.5, 0.4, -1)
            .LeftKnee(-0.8, 0, 1).RightKnee(0.8, 0, 1);

        // A longer mark stretches only the wait with the fist up; the swing itself always takes
        // the last 0.16 seconds. Hit check and ground sound use the same Impact as the lowest key
        // of the blow, so they must move with it.
        clip.From(Guard)
            .Key(0.4, InOut, raised)
            .Key(Impact - 0.16, Linear, raised.Hips(0.05, 0.9, -0.12).Bend(-26, 22, 10).RightHand(0.14, 0.88, -0.4))
            .Key(Impact - 0.07, In, raised.Hips(0.02, 0.76, 0).Lean(16, 4).Bend(14, 0).RightHand(0, 0.5, 0.84))
            .Key(Impact, Linear, down)
            .Key(Impact + 0.12, Out, down.Hips(0, 0.42, 0))
            .Key(Impact + 0.7, Linear, down.Hips(0, 0.45, 0))
            .Key(Impact + 1.15, InOut, Guard)
            .On(Impact, AnimatorEventsConfig.CHECK_FOR_HIT).Heard(0.05, Sfx.CryBoss).Heard(Impact, Sfx.HitGround);
    }
}
