/*
 * Builds the attack clips of the heavy fighter and hands them out as one family, looked up by
 * move. A builder shapes a few poses from the guard, mostly a wind-up, a contact and what follows,
 * then strings them on a clip as keys at rising times. Poses are derived from one another and used
 * again afterwards, so the code relies on a call such as Hips giving a new pose and leaving the
 * old one alone. Timing and travel are coupled: CHECK_FOR_HIT sits at the time of the contact key,
 * and the last Root distance equals the Go of the closing guard.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// The heavy fighter: few, slow, enormous hits. The whole body goes into a blow and needs time to come back.
/// </summary>
internal static class HeavyMoves
{
    public static MoveFamily Family => new("heavy", Guard)
    {
        Face = Expression.Shout,
        [Move.Haymaker] = Haymaker,
        [Move.Backhand] = Backhand,
        [Move.Hammer] = Hammer,
        [Move.GutPunch] = GutPunch,
        [Move.HeadButt] = HeadButt,
        [Move.Boot] = Boot,
    };

    /// <summary>
    /// Read afresh at each use, so a change to the heavy stance reaches the family and the poses
    /// derived here alike.
    /// </summary>
    private static Pose Guard => Stances.Heavy;

    /// <summary>
    /// A right swing across the body. The fist goes from x 0.66 behind the figure, through 0.92
    /// ahead at contact, to x -0.86 on the far side, while the twist in Lean runs 56, -18, -44.
    /// </summary>
    private static void Haymaker(ClipBuilder clip)
    {
        var load = Guard.Hips(0.12, 0.8, -0.12).Lean(2, 56).Bend(2, 36, -8).Look(4, 6)
            .RightHand(0.66, 0.16, -0.52).RightElbow(0.6, -0.5, -1).LeftHand(-0.05, 0.05, 0.7);
        var hit = Guard.Hips(-0.05, 0.8, 0.28).Lean(14, -18, 4).Bend(16, -34, 6).Look(6, -4, 6)
            .RightHand(-0.16, 0.08, 0.92).RightElbow(1, 0.5, 0).LeftHand(-0.6, -0.45, 0.05).LeftElbow(-0.6, 0.2, -1)
            .LeftFoot(-0.32, 0, 0.46, 0, -10).RightFoot(0.34, 0, -0.14, 42, 12);
        // Built on the contact pose, so whatever is not set again stays: the left foot keeps its
        // place at 0.46 while the arm swings on.
        var through = hit.Hips(-0.12, 0.76, 0.36).Lean(20, -44, 8).Bend(26, -52, 8).Look(14, -26, 6)
            .RightHand(-0.86, -0.18, 0.28).RightElbow(0.6, 0.5, 0.8)
            .RightFoot(0.32, 0, -0.1, 52, -4);

        // The wind-up takes 0.26, the swing only 0.14. The key at 0.66 repeats the follow-through
        // with the hips 0.01 lower, which holds the spent pose; without it the recovery would
        // start at 0.52.
        clip.From(Guard)
            .Key(0.26, InOut, load)
            .Key(0.4, In, hit)
            .Key(0.52, Out, through)
            .Key(0.66, Linear, through.Hips(-0.12, 0.75, 0.36))
            .Key(0.98, InOut, Guard.Go(0.24))
            .On(0.4, CHECK_FOR_HIT).Root(0.24, 0).Root(0.48, 0.24).Strike();
    }

    /// <summary>
    /// Turns the other way from the haymaker: the twist runs -34, -2, 52 and the fist travels from
    /// x -0.5 to 0.98. The wind-up therefore coils the right arm across the chest.
    /// </summary>
    private static void Backhand(ClipBuilder clip)
    {
        var load = Guard.Hips(-0.1, 0.8, 0).Lean(12, -34, 2).Bend(14, -44, 4).Look(6, -14)
            .RightHand(-0.5, 0.2, 0.34).RightElbow(0.3, 0.3, 1).LeftHand(-0.4, -0.3, 0.4);
        var hit = Guard.Hips(0, 0.82, 0.26).Lean(8, -2, -2).Bend(8, -16, -2).Look(2, 4)
            .RightHand(0.1, 0.14, 0.98).RightElbow(0.9, -0.3, 0.2).LeftHand(-0.66, -0.3, -0.15).LeftElbow(-0.6, 0, -1)
            .LeftFoot(-0.32, 0, 0.4, 0, -4).RightFoot(0.36, 0, -0.14, 20, 40);
        var through = hit.Hips(0.08, 0.8, 0.26).Lean(2, 52, -4).Bend(-4, 44, -8).Look(2, 22, -4)
            .RightHand(0.98, 0.06, -0.08).RightElbow(0.2, -1, -0.2).LeftHand(-0.3, -0.2, 0.5).LeftElbow(-1, -0.4, 0);

        // The travel starts at 0.22, just before the wind-up ends, and is over at 0.44, before the
        // arm has finished its swing at 0.48.
        clip.From(Guard)
            .Key(0.24, InOut, load)
            .Key(0.37, In, hit)
            .Key(0.48, Out, through)
            .Key(0.62, Linear, through.RightHand(0.94, -0.06, -0.12))
            .Key(0.92, InOut, Guard.Go(0.18))
            .On(0.37, CHECK_FOR_HIT).Root(0.22, 0).Root(0.44, 0.18).Strike();
    }

    /// <summary>
    /// Both fists come down together. Left and right hands get mirrored x values, 0.26 and -0.26,
    /// in all the poses from the wind-up to the settling, so change them in pairs.
    /// </summary>
    private static void Hammer(ClipBuilder clip)
    {
        var load = Guard.Hips(0, 0.98, -0.1).Lean(-8, 0).Bend(-26, 0).Look(-16, 0)
            .LeftHand(0.26, 0.78, -0.26).RightHand(-0.26, 0.78, -0.26).LeftElbow(-1, 0.4, 0.6).RightElbow(1, 0.4, 0.6)
            .LeftFoot(-0.34, 0, 0.2, 20, -14).RightFoot(0.36, 0, -0.22, 26, 30);
        // Bends the path of the fists into an arc. Blended straight from wind-up to contact, they
        // would be at height 0.16 and depth 0.24 halfway, close to the body; here they pass at
        // 0.62 and 0.62.
        var mid = load.Hips(0, 0.92, 0.1).Lean(14, 0).Bend(6, 0).Look(8, 0)
            .LeftHand(0.26, 0.62, 0.62).RightHand(-0.26, 0.62, 0.62)
            .LeftFoot(-0.34, 0, 0.36, 0, -14);
        var hit = Guard.Hips(0, 0.62, 0.18).Lean(42, 0).Bend(40, 0).Look(24, 0)
            .LeftHand(0.26, -0.46, 0.74).RightHand(-0.26, -0.46, 0.74).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.2, 0)
            .LeftFoot(-0.36, 0, 0.4, 0, -16).RightFoot(0.38, 0, -0.2, 36, 34);

        // The drop to contact is Linear so that the speed gained on the way to the middle pose
        // isn't eased away. The hips sink on from 0.62 to 0.55 after the blow, come up by 0.01 and
        // only then recover, over 0.4.
        clip.From(Guard)
            .Key(0.34, InOut, load)
            .Key(0.42, In, mid)
            .Key(0.49, Linear, hit)
            .Key(0.6, Out, hit.Hips(0, 0.55, 0.2).Bend(46, 0)
                .LeftHand(0.26, -0.66, 0.62).RightHand(-0.26, -0.66, 0.62))
            .Key(0.8, Linear, hit.Hips(0, 0.56, 0.2).Bend(44, 0)
                .LeftHand(0.26, -0.64, 0.62).RightHand(-0.26, -0.64, 0.62))
            .Key(1.2, InOut, Guard.Go(0.18))
            .On(0.49, CHECK_FOR_HIT).Root(0.34, 0).Root(0.5, 0.18).Strike();
    }

    /// <summary>
    /// A punch that rises: the hips climb 0.68, 0.8, 0.92 and the fist -0.5, -0.16, 0.22, so it
    /// keeps lifting after contact.
    /// </summary>
    private static void GutPunch(ClipBuilder clip)
    {
        var load = Guard.Hips(0.08, 0.68, -0.04).Lean(22, 40).Bend(16, 22).Look(0, 4)
            .RightHand(0.26, -0.5, -0.34).RightElbow(0.4, 0.3, -1).LeftHand(-0.04, 0, 0.62);
        var hit = Guard.Hips(-0.03, 0.8, 0.3).Lean(6, -16).Bend(4, -26).Look(8, -4)
            .RightHand(-0.1, -0.16, 0.84).RightElbow(0.6, -1, -0.2).LeftHand(-0.34, -0.1, 0.1)
            .LeftElbow(-0.8, -0.6, -0.6)
            .LeftFoot(-0.32, 0, 0.44, 0, -10).RightFoot(0.34, 0, -0.12, 44, 14);

        clip.From(Guard)
            .Key(0.22, InOut, load)
            .Key(0.33, In, hit)
            .Key(0.44, Out, hit.Hips(-0.04, 0.92, 0.34).Lean(-2, -24).Bend(-4, -30).RightHand(-0.12, 0.22, 0.8))
            .Key(0.54, Linear, hit.Hips(-0.04, 0.91, 0.34).Lean(-2, -24).Bend(-2, -28).RightHand(-0.12, 0.18, 0.78))
            .Key(0.82, InOut, Guard.Go(0.22))
            .On(0.33, CHECK_FOR_HIT).Root(0.18, 0).Root(0.4, 0.22).Strike();
    }

    /// <summary>
    /// The hands reach out to 0.88, then come back to 0.74 and 0.36 as the hips drive forward to
    /// 0.34, which reads as pulling the victim into the forehead. The later poses derive from the
    /// grab and keep its elbows.
    /// </summary>
    private static void HeadButt(ClipBuilder clip)
    {
        var grab = Guard.Hips(0, 0.86, 0.08).Lean(10, 0).Bend(14, 0)
            .LeftHand(-0.02, 0.1, 0.88).RightHand(0.02, 0.1, 0.88).LeftElbow(-1, -0.5, 0).RightElbow(1, -0.5, 0);
        // Throws the head back to -30, so that it has 92 degrees to travel to the 62 of the
        // contact pose.
        var rear = grab.Hips(0, 0.92, -0.08).Lean(-10, 0).Bend(-18, 0).Look(-30, 0)
            .LeftHand(-0.02, 0.1, 0.74).RightHand(0.02, 0.1, 0.74);
        var butt = grab.Hips(0, 0.8, 0.34).Lean(28, 0).Bend(30, 0).Look(62, 0)
            .LeftHand(-0.12, 0.02, 0.36).RightHand(0.12, 0.02, 0.36)
            .LeftFoot(-0.34, 0, 0.42, 0, -14).RightFoot(0.36, 0, -0.16, 40, 28);

        clip.From(Guard)
            .Key(0.14, Out, grab)
            .Key(0.3, InOut, rear)
            .Key(0.4, In, butt)
            .Key(0.5, Out, butt.Hips(0, 0.78, 0.38).Bend(34, 0))
            .Key(0.62, InOut, butt.Hips(0, 0.84, 0.3).Lean(10, 0).Bend(12, 0).Look(8, 0)
                .LeftHand(-0.2, -0.2, 0.5).RightHand(0.2, -0.2, 0.5))
            .Key(0.84, InOut, Guard.Go(0.2))
            .On(0.4, CHECK_FOR_HIT).Root(0.3, 0).Root(0.44, 0.2).Strike();
    }

    /// <summary>
    /// The left foot stays at -0.16, 0.1 from the raised knee to the kick, and the hips shift to x
    /// -0.12 to stand over it. Move one and the other has to follow.
    /// </summary>
    private static void Boot(ClipBuilder clip)
    {
        var up = Guard.Hips(-0.12, 0.92, 0.04).Lean(-4, 10, 4).Bend(20, 0).Look(4, 0)
            .LeftHand(-0.3, -0.1, 0.5).RightHand(0.36, -0.2, 0.3)
            .RightFoot(0.12, 0.66, 0.2, 10, 0).RightKnee(0.3, 1, 1).LeftFoot(-0.16, 0, 0.1, 0, -24).LeftKnee(-0.4, 0, 1);
        var hit = up.Hips(-0.12, 0.95, 0.22).Lean(-30, 2, 6).Bend(16, 0).Look(0, 0)
            .LeftHand(-0.6, -0.1, 0.2).RightHand(0.72, -0.16, -0.05).LeftElbow(-0.8, -1, 0).RightElbow(0.8, -1, 0)
            .RightFoot(0.04, 0.92, 1.14, -70, 4).RightKnee(0.2, 1, 0.2).LeftFoot(-0.16, 0, 0.1, 16, -30);

        // The leg comes back through the raised-knee pose at 0.62, the time also given to
        // CutsBack, and not straight to the floor. The key at 0.82 drops the weight onto the
        // landing foot, with hips at 0.78 and a deep bend, before the guard closes.
        clip.From(Guard)
            .Key(0.24, InOut, up)
            .Key(0.36, In, hit)
            .Key(0.48, Out, hit.Hips(-0.12, 0.95, 0.26).RightFoot(0.04, 0.9, 1.18, -70, 4))
            .Key(0.62, InOut, up.Hips(-0.08, 0.88, 0.16).RightFoot(0.16, 0.5, 0.26, 20, 10))
            .Key(0.82, In, Guard.Go(0.06).Hips(0.03, 0.78, 0.08).Bend(28, 0))
            .Key(1.04, InOut, Guard.Go(0.1))
            .On(0.36, CHECK_FOR_HIT).CutsBack(0.62).Root(0.24, 0).Root(0.44, 0.1).Strike();
    }
}
