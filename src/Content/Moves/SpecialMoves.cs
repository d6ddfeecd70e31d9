/*
 * Builds the single strong blows, each as a row of poses from Guard through a wind-up and a
 * contact back to Guard. Other clips lean on these: ShowpieceMoves.Ultimate fetches poses of
 * Uppercut and GroundSlam by their key times, and SlamMoves.FloorSlam runs GroundSlam whole. A
 * clip that steps forward ends in Guard.Go with the distance its Root reaches, and the two must
 * agree; one without Root ends in Guard on the spot. Hit events share their time with the pose
 * that makes contact, save for the early special hit of PowerStrike.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Blows that stand alone.</summary>
internal static class SpecialMoves
{
    public static MoveFamily Family => new("special", Guard)
    {
        Face = Expression.Shout,
        [Move.Uppercut] = Uppercut,
        [Move.JumpStrike] = JumpStrike,
        [Move.GroundSlam] = GroundSlam,
        [Move.DashStrike] = DashStrike,
        [Move.PowerStrike] = PowerStrike,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// Turned to one side and with both hands drawn back, as JumpStrike needs it. GroundSlam takes
    /// out the turn, since its two fists rise evenly.
    /// </summary>
    private static Pose Crouch => Guard.Hips(0.02, 0.58, -0.04).Lean(30, 24).Bend(24, 6).Look(-6, 0)
        .LeftHand(-0.3, -0.5, -0.5).RightHand(0.34, -0.5, -0.44).LeftElbow(-0.5, 0.4, -1).RightElbow(0.5, 0.4, -1);

    /// <summary>Dips under the guard, then the whole body shoots up behind the fist and leaves the floor.</summary>
    private static void Uppercut(ClipBuilder clip)
    {
        var dip = Guard.Hips(0.06, 0.6, -0.02).Lean(26, 52).Bend(20, 26).Look(-8, 2)
            .RightHand(0.22, -0.66, 0.12).RightElbow(0.5, 0.2, -1).LeftHand(0.08, 0.12, 0.58);
        // Contact is made with both feet still at floor height, the heels already lifting. Only
        // upFly, built on this pose, leaves the floor.
        var upHit = Guard.Hips(-0.02, 1, 0.24).Lean(-4, -18).Bend(-10, -26).Look(-24, -4)
            .RightHand(-0.08, 0.52, 0.72).RightElbow(0.7, -1, 0.2).LeftHand(-0.24, -0.4, 0.1).LeftElbow(-0.6, 0, -1)
            .LeftFoot(-0.16, 0, 0.34, 34, 0).RightFoot(0.16, 0, -0.04, 50, 10).RightKnee(0.3, 0, 1);
        var upFly = upHit.Hips(-0.02, 1, 0.3).Lean(-12, -34).Bend(-16, -34).Look(-38, -8)
            .RightHand(-0.12, 0.97, 0.18).RightElbow(0.6, -0.4, 0.8)
            .LeftFoot(-0.12, -0.02, 0.16, 62, 0).RightFoot(0.12, 0.34, 0.34, 50, 0)
            .Up(0.26);

        // The fist lands at 0.28, before the figure is in the air, and the flight from 0.4 to 0.48
        // follows through. At 0.6 he lands with bent legs and then rises into Guard. Ultimate asks
        // for the poses at 0.18, 0.28 and 0.4 by these very times, so moving one of the keys means
        // changing the times there.
        clip.From(Guard)
            .Key(0.18, InOut, dip)
            .Key(0.28, In, upHit)
            .Key(0.4, Out, upFly)
            .Key(0.48, Linear, upFly.Up(0.24))
            .Key(0.6, In, Guard.Go(0.22).Hips(0, 0.68, 0.22).Bend(28, 4).RightHand(0.3, 0.1, 0.4))
            .Key(0.84, InOut, Guard.Go(0.22))
            .On(0.28, CHECK_FOR_HIT).Root(0.18, 0).Root(0.36, 0.22).Strike();
    }

    /// <summary>A long leap, the fist comes down from behind the ear.</summary>
    private static void JumpStrike(ClipBuilder clip)
    {
        var leap = Guard.Hips(0, 0.98, 0.55).Lean(4, 40).Bend(-10, 28).Look(8, 0)
            .LeftHand(-0.06, 0.16, 0.88).RightHand(0.46, 0.46, -0.42).RightElbow(0.7, 0.2, -0.6)
            .LeftFoot(-0.1, 0.42, 0.78, 10, 0).LeftKnee(-0.1, 1, 1).RightFoot(0.14, 0.2, -0.04, 70, 20)
            .RightKnee(0.3, -0.4, 1)
            .Up(0.34);
        // Still off the floor, with a height of 0.14 against 0.34 in the leap: the blow falls
        // before the feet do.
        var smash = leap.Hips(0, 0.96, 1).Lean(30, -20).Bend(24, -34).Look(26, -4)
            .RightHand(-0.12, -0.22, 0.94).RightElbow(1, 0.5, 0).LeftHand(-0.46, -0.2, -0.36).LeftElbow(-0.6, 0.2, -1)
            .LeftFoot(-0.12, 0.12, 1.22, 0, 0).RightFoot(0.16, 0.36, 0.4, 80, 10)
            .Up(0.14);
        var thud = Guard.Hips(-0.02, 0.58, 1.22).Lean(36, -24).Bend(30, -34).Look(14, -4)
            .RightHand(-0.3, -0.62, 0.6).RightElbow(1, 0.3, 0).LeftHand(-0.5, 0.1, -0.5).LeftElbow(-0.5, 0.4, -1)
            .LeftFoot(-0.2, 0, 1.5, 0, 0).RightFoot(0.24, 0, 0.88, 44, 20);

        // Hits at 0.44 in the air and touches down at 0.52. The root travels evenly from 0.12 to
        // 0.52, as a body in flight does, and stops at 1.22 with the landing, so that he doesn't
        // slide on the floor afterwards.
        clip.From(Guard)
            .Key(0.14, InOut, Crouch)
            .Key(0.3, Out, leap)
            .Key(0.44, In, smash)
            .Key(0.52, Linear, thud)
            .Key(0.66, Out, thud.Hips(-0.02, 0.55, 1.24))
            .Key(0.8, InOut, Guard.Go(1.22).Hips(0, 0.74, 1.2).Bend(24, 4)
                .LeftHand(-0.3, -0.3, 0.5).RightHand(-0.1, -0.36, 0.5))
            .Key(0.98, InOut, Guard.Go(1.22))
            .On(0.44, CHECK_FOR_HIT).Root(0.12, 0).Root(0.52, 1.22, easing: Linear).Lasts(0.7).Strike();
    }

    /// <summary>Straight up, both fists down into the floor.</summary>
    private static void GroundSlam(ClipBuilder clip)
    {
        var high = Guard.Hips(0, 0.98, 0).Lean(-12, 0).Bend(-26, 0).Look(6, 0)
            .LeftHand(0.24, 0.82, -0.22).RightHand(-0.24, 0.82, -0.22).LeftElbow(-1, 0.4, 0.5).RightElbow(1, 0.4, 0.5)
            .LeftFoot(-0.16, 0.44, -0.32, 70, 0).RightFoot(0.16, 0.44, -0.32, 70, 0).LeftKnee(-0.3, -0.3, 1)
            .RightKnee(0.3, -0.3, 1)
            .Up(0.62);
        // Starts from high and brings arms and legs forward while the height drops from 0.6 to
        // 0.34. It passes at 0.56, between the top of the jump and the slam, so that the fists
        // come down in front of the body.
        var fold = high.Lean(30, 0).Bend(30, 0).Look(30, 0)
            .LeftHand(0.26, 0.4, 0.8).RightHand(-0.26, 0.4, 0.8)
            .LeftFoot(-0.22, 0.36, 0.1, 30, 0).RightFoot(0.22, 0.36, 0.06, 30, 0)
            .Up(0.34);
        var slam = Guard.Hips(0, 0.4, -0.02).Lean(46, 0).Bend(44, 0).Look(30, 0)
            .LeftHand(0.26, -0.86, 0.52).RightHand(-0.26, -0.86, 0.52).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.2, 0)
            .LeftFoot(-0.3, 0, 0.14, 22, -14).RightFoot(0.3, 0, -0.1, 40, 24).LeftKnee(-0.8, 0, 1).RightKnee(0.8, 0, 1);

        // He hangs from 0.4 to 0.48 and falls to the floor by 0.62, where the hit is. Then he
        // stays down until 0.94, which gives the blow its weight, before he stands up. The keys at
        // 0.4, 0.56 and 0.62 are fetched by time in Ultimate, and FloorSlam sets its floor sound
        // to 0.62.
        clip.From(Guard)
            .Key(0.18, InOut, Crouch.Lean(30, 0).Bend(24, 0))
            .Key(0.4, Out, high)
            .Key(0.48, Linear, high.Up(0.6))
            .Key(0.56, In, fold)
            .Key(0.62, Linear, slam)
            .Key(0.74, Out, slam.Hips(0, 0.36, 0))
            .Key(0.94, Linear, slam.Hips(0, 0.38, 0))
            .Key(1.26, InOut, Guard)
            .On(0.62, CHECK_FOR_HIT).Strike();
    }

    /// <summary>Shoots forward close to the floor; the skill moves the body, so the clip stays in place.</summary>
    private static void DashStrike(ClipBuilder clip)
    {
        var coil = Guard.Hips(0.04, 0.66, -0.18).Lean(26, 50).Bend(18, 24).Look(-4, 0)
            .RightHand(0.34, -0.2, -0.4).RightElbow(0.5, 0.2, -1).LeftHand(0.06, -0.1, 0.72);
        // The left hand leads and the right stays behind at -0.54, the body still turned by 36.
        // The turn is released only in ram, where the hands change places.
        var dart = Guard.Hips(0, 0.78, 0).Lean(46, 36).Bend(10, 26).Look(-2, 0)
            .RightHand(0.4, -0.06, -0.54).RightElbow(0.6, 0.6, -0.8).LeftHand(0, 0.02, 0.9)
            .LeftFoot(-0.1, 0.3, 0.22, 30, 0).LeftKnee(-0.1, 0.3, 1).RightFoot(0.12, 0.2, -0.84, 80, 20)
            .RightKnee(0.2, -0.6, 1)
            .Up(0.06);
        var ram = Guard.Hips(-0.02, 0.7, 0.14).Lean(26, -22).Bend(14, -34).Look(4, -4)
            .RightHand(-0.1, 0.04, 1).RightElbow(1, -0.2, 0).LeftHand(-0.4, -0.3, -0.4).LeftElbow(-0.5, 0.2, -1)
            .LeftFoot(-0.16, 0, 0.66, 0, 0).RightFoot(0.16, 0, -0.44, 60, 8).RightKnee(0.2, 0, 1);

        // The flight lasts from 0.2 to 0.3, with hardly a change of pose while the skill carries
        // the body. The blow then takes 0.07, turning the body from 36 to -22, and hits at 0.37. A
        // change in the timing has to fit the skill's own movement.
        clip.From(Guard)
            .Key(0.12, InOut, coil)
            .Key(0.2, Out, dart)
            .Key(0.3, Linear, dart.Hips(0, 0.8, 0.03))
            .Key(0.37, In, ram)
            .Key(0.5, Out, ram.Hips(-0.02, 0.66, 0.2).Bend(18, -38))
            .Key(0.6, Linear, ram.Hips(-0.02, 0.66, 0.2).RightHand(-0.1, 0, 0.92))
            .Key(0.84, InOut, Guard)
            .On(0.37, CHECK_FOR_HIT).Strike();
    }

    /// <summary>Holds the blow back until the fist glows, then drives through the enemy with a long step.</summary>
    private static void PowerStrike(ClipBuilder clip)
    {
        // Wound up by 70, the farthest turn in these clips; drive goes to -24, so the whole body
        // stands behind the fist.
        var charge = Guard.Hips(0.1, 0.66, -0.26).Lean(6, 70).Bend(8, 36, -8).Look(4, 6)
            .RightHand(0.44, -0.1, -0.52).RightElbow(0.5, 0.3, -1).LeftHand(0.06, 0.1, 0.88).LeftElbow(-0.5, -1, 0)
            .LeftFoot(-0.18, 0, 0.36, 0, 6).RightFoot(0.24, 0, -0.46, 0, 66);
        var drive = Guard.Hips(-0.02, 0.68, 0.5).Lean(20, -24, 3).Bend(16, -38, 3).Look(6, -4, 4)
            .RightHand(-0.14, 0.04, 1).RightElbow(1, -0.3, 0).LeftHand(-0.5, -0.4, -0.3).LeftElbow(-0.5, 0.2, -1)
            .LeftFoot(-0.18, 0, 0.98, 0, 0).RightFoot(0.22, 0, -0.16, 58, 8).RightKnee(0.2, 0, 1);

        // Between 0.24 and 0.48 the pose shifts by only a few hundredths, a tremble that keeps the
        // held blow alive. The special hit comes at 0.48, as the drive begins, and the ordinary
        // one at 0.6 on contact. MoveSounds and MoveStreaks count both as blows, so each gets its
        // own swing and streak. The root waits for the end of the charge and reaches 0.56 at 0.64,
        // a little after contact.
        clip.From(Guard)
            .Key(0.24, InOut, charge)
            .Key(0.36, Linear, charge.Hips(0.11, 0.64, -0.28).RightHand(0.46, -0.06, -0.54))
            .Key(0.48, Linear, charge.Hips(0.1, 0.65, -0.27).RightHand(0.44, -0.12, -0.52))
            .Key(0.6, In, drive)
            .Key(0.72, Out, drive.Hips(-0.02, 0.66, 0.56).Bend(20, -44, 3))
            .Key(0.92, Linear, drive.Hips(-0.02, 0.66, 0.56).Bend(18, -42, 3))
            .Key(1.2, InOut, Guard.Go(0.56))
            .On(0.48, CHECK_FOR_SPECIAL_HIT).On(0.6, CHECK_FOR_HIT).Root(0.48, 0).Root(0.64, 0.56, easing: In).Strike();
    }
}
