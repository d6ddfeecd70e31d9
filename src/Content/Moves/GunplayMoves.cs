/*
 * Writes the clips in which heroes fire or throw their gadgets. The clips hold poses and call the
 * game at set times: EQUIP_WEAPON and UNEQUIP_WEAPON in the pose that reaches for the weapon,
 * SHOOT while the aim is still, THROW as the arm comes up. The recoil keys come after the shot, so
 * shot and recoil must be shifted together. Pose methods give a changed copy, which is why one aim
 * can serve for several variants.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>How heroes draw, fire and toss their own gadgets.</summary>
internal static class GunplayMoves
{
    /// <summary>
    /// Snatch is the pick-up with all times divided by 1.5: what comes at 0.3 there comes at 0.2
    /// here, events included.
    /// </summary>
    public static MoveFamily Family => new("gunplay", Guard)
    {
        [Move.Blunderbuss] = Blunderbuss,
        [Move.FlareGun] = FlareGun,
        [Move.RocketVolley] = RocketVolley,
        [Move.JugglerToss] = JugglerToss,
        [Move.Snatch] = clip => clip.Replay(WeaponMoves.Family[Move.PickUp], speed: 1.5),
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// From behind the back, two blasts from the hip that rock him on his heels, and over the shoulder back where it was.
    /// A barrel rises only after its flash.
    /// </summary>
    private static void Blunderbuss(ClipBuilder clip)
    {
        var reach = Guard.Lean(4, 46).Bend(4, 22).Look(6, 14).RightHand(0.2, 0.36, -0.4).RightElbow(0.6, 1, 0.4);
        var over = Guard.Hips(0, 0.82, 0.01).Lean(6, 26).Bend(8, 4).Look(6, 6).RightHand(0.26, 0.56, 0.2).RightElbow(0.9, -0.2, 0.4);
        var aim = Guard.Hips(0, 0.78, 0.02).Lean(10, 4).Bend(10, -18).Look(4, 0)
            .RightHand(0, -0.2, 0.84).RightElbow(0.5, -1, -0.4).RightWrist(-15, -12);
        // The step between flash and kick: the hand goes straight back, from 0.84 to 0.78, and
        // hardly rises. Without it the barrel would climb at once.
        var push = aim.Hips(0.01, 0.79, -0.05).Lean(4, 8).RightHand(0.02, -0.18, 0.78);
        var kick = aim.Hips(0.03, 0.82, -0.2).Lean(-12, 24).Bend(-14, 8).Look(-14, 4)
            .RightHand(0.06, -0.04, 0.76).RightWrist(6, 0).LeftFoot(-0.2, 0, 0.33, -28, 8);

        // Both shots have the same rhythm, push 0.04 and kick 0.14 after SHOOT. The second rocks
        // him harder: hips at -0.28 instead of -0.2 and the front foot off the floor. Then he
        // passes through the first kick again on his way back. The clip ends at 1.38, just after
        // the weapon is put away at 1.36; the poses run on to 1.58. Keep the end behind that
        // event.
        clip.From(Guard)
            .Key(0.14, Out, reach)
            .Key(0.24, InOut, over)
            .Key(0.34, Out, aim)
            .Key(0.42, Linear, aim.Hips(0, 0.76, 0.04))
            .Key(0.46, Out, push)
            .Key(0.56, Out, kick)
            .Key(0.76, InOut, aim)
            .Key(0.88, Linear, aim.Hips(0, 0.73, 0.07))
            .Key(0.92, Out, push.Hips(0.01, 0.77, -0.06))
            .Key(1.02, Out, kick.Hips(0.04, 0.82, -0.28).Lean(-22, 30).RightHand(0.1, 0.1, 0.7).LeftFoot(-0.2, 0.2, 0.36, -36, 8))
            .Key(1.14, Out, kick)
            .Key(1.26, In, over)
            .Key(1.36, Out, reach)
            .Key(1.58, InOut, Guard)
            .On(0.14, EQUIP_WEAPON).On(0.42, SHOOT).On(0.88, SHOOT).On(1.36, UNEQUIP_WEAPON)
            .Heard(0.16, Sfx.GunReload).Shown(0.9, FloorEffects.Jump).Lasts(1.38).Strike();
    }

    /// <summary>Side-on like a duellist. The third shot goes off without looking, and he blows the smoke away.</summary>
    private static void FlareGun(ClipBuilder clip)
    {
        var holster = Guard.Hips(0.02, 0.8, -0.02).Bend(14, 14).RightHand(0.2, -0.82, -0.06).RightElbow(0.6, 0, -1);
        var aim = Guard.Hips(0, 0.88, 0).Lean(0, -14).Bend(-2, -48).Look(2, -6)
            .RightHand(-0.06, 0.04, 1).RightElbow(0.6, -1, 0).RightWrist(-4, 0).LeftHand(-0.5, 0.4, -0.5).LeftElbow(-0.6, -1, -0.4);
        var push = aim.Hips(0, 0.88, -0.02).RightHand(-0.06, 0.05, 0.995);
        var kick = aim.Hips(0, 0.89, -0.04).Bend(-8, -44).RightHand(-0.05, 0.2, 0.96).RightWrist(2, 0);
        // Only hips, head and left hand differ from aim. The right arm stays as it was, so the
        // third shot goes the way of the others although he looks aside.
        var blind = aim.Hips(0, 0.8, 0.04).Look(22, -80).LeftHand(0.1, 0.34, 0.3);
        var blow = Guard.Hips(0.02, 0.92, -0.02).Bend(0, -6).Look(-4, 16).RightHand(-0.06, 0, 0.42).RightWrist(20, 0)
            .LeftHand(-0.16, -0.62, 0.08).LeftElbow(-1, 0, -0.5);

        // Each SHOOT falls on the last moment of a steady aim, at 0.25, 0.44 and 0.76, with the
        // push 0.03 later. The holster pose comes twice, because the gun appears and vanishes in
        // it.
        clip.From(Guard)
            .Key(0.08, Out, holster)
            .Key(0.2, Out, aim)
            .Key(0.25, Linear, aim)
            .Key(0.28, Out, push)
            .Key(0.34, Out, kick)
            .Key(0.44, InOut, aim)
            .Key(0.47, Out, push)
            .Key(0.53, Out, kick)
            .Key(0.64, InOut, blind)
            .Key(0.76, Linear, blind)
            .Key(0.79, Out, blind.RightHand(-0.06, 0.05, 0.995))
            .Key(0.87, Out, blind.Hips(0, 0.82, -0.06).RightHand(-0.04, 0.3, 0.92).RightWrist(4, 0))
            .Key(1, InOut, blow)
            .Key(1.1, Linear, blow.Look(-8, 18))
            .Key(1.22, InOut, holster)
            .Key(1.38, InOut, Guard)
            .On(0.08, EQUIP_WEAPON).On(0.25, SHOOT).On(0.44, SHOOT).On(0.76, SHOOT).On(1.22, UNEQUIP_WEAPON).Strike();
    }

    /// <summary>Down on one knee, the fist to the sky and the other hand bracing it. Every launch presses him lower.</summary>
    private static void RocketVolley(ClipBuilder clip)
    {
        const int rockets = 6;
        // Launches come at 0.24, 0.35 and so on to 0.79. The gap has to stay above the 0.04 that
        // the recoil takes, or the keys would overlap.
        const double first = 0.24, gap = 0.11;
        var aim = Guard.Hips(0.02, 0.6, -0.06).Lean(-2, 10).Bend(-14, -20).Look(-40, 0)
            .RightHand(-0.04, 0.88, 0.46).RightElbow(1, -0.3, 0).LeftHand(0.52, 0.36, 0.36).LeftElbow(-0.6, -1, 0.4)
            .RightFoot(0.24, 0, -0.34, 56, 30);

        clip.From(Guard).Key(0.18, Out, aim).Strike();
        for (var i = 0; i < rockets; i++)
        {
            var time = first + i * gap;
            // Gives -0.12 for even numbers and 0.12 for odd ones, so the fist swings from side to
            // side between launches.
            var side = (i % 2 * 2 - 1) * 0.12;
            // The recoil drops the hips from 0.6 to 0.55, and the next aim lifts them again, so
            // the launches don't add up.
            clip.Key(time, InOut, aim.RightHand(side, 0.88, 0.46))
                .Key(time + 0.04, Snap, aim.Hips(0.02, 0.55, -0.09).RightHand(side, 0.7, 0.32)).On(time, SHOOT);
        }

        // Has to come after the last recoil, which ends at 0.83 with six rockets. More rockets or
        // a longer gap need a later time here.
        clip.Key(1.15, InOut, Guard);
    }

    /// <summary>Underhand and nearly straight up, so that it may come down on any side of him.</summary>
    private static void JugglerToss(ClipBuilder clip)
    {
        var dip = Guard.Hips(0.04, 0.68, -0.06).Lean(20, 44).Bend(18, 16).Look(10, 8)
            .RightHand(0.26, -0.8, -0.4).RightElbow(0.6, 0.2, -1).LeftHand(-0.3, 0.1, 0.7);
        var toss = Guard.Hips(-0.02, 0.98, 0.12).Lean(-6, -4).Bend(-12, -14).Look(-26, 0)
            .RightHand(0, 0.36, 0.86).RightElbow(0.5, -1, 0).LeftHand(-0.8, -0.2, -0.3).LeftElbow(-0.4, -1, 0)
            .RightFoot(0.2, 0.2, -0.4, 64, 20);

        // THROW comes 0.01 before the toss pose, while the arm is still at its fastest. After that
        // the hand only follows through, up to 0.94, with the back leg swinging up behind. The
        // clip reports its end at 0.5, so the next move needn't wait for the guard at 0.66.
        clip.From(Guard)
            .Key(0.16, InOut, dip)
            .Key(0.26, In, toss)
            .Key(0.4, Out, toss.Look(-36, 0).RightHand(0.2, 0.94, 0.26).RightFoot(0.16, 0.5, -0.52, 80, 20))
            .Key(0.66, InOut, Guard)
            .On(0.25, THROW).Lasts(0.5).Strike();
    }
}
