/*
 * Builds the reactions to a blow and the two looping states of a dazed and a cocooned victim. A
 * reaction snaps into its first pose at 0.07, is carried away by the blow and closes in a guard
 * moved by the same distance as its last Root. The shorter reactions have no keys of their own but
 * replay the beginning of a full one. The loops run through four leaning poses in a circle and end
 * on the one they began with.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Being hit. The part that is struck moves first, the rest is dragged along.</summary>
internal static class HitMoves
{
    /// <summary>
    /// The cut-off times depend on the keys of the clips they replay. In HitHigh, 0.15 lies between
    /// the jerk at 0.07 and the reel at 0.2, and 0.22 just past the reel; in HitLow, 0.35 lies
    /// within the folded hold. Move those keys and these three moves show something else.
    /// </summary>
    public static MoveFamily Family => new("hits", Guard)
    {
        Face = Expression.Hurt,
        [Move.HitHigh] = HitHigh,
        [Move.HitLow] = HitLow,
        [Move.HitBehind] = HitBehind,
        [Move.Grazed] = clip => clip.Replay(HitHigh, until: 0.15),
        [Move.StungHigh] = clip => clip.Replay(HitHigh, until: 0.22),
        [Move.StungLow] = clip => clip.Replay(HitLow, until: 0.35),
        [Move.Stun] = Stun,
        [Move.Cocooned] = Cocooned,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// Head and chest are thrown back, to -38 and -26, while the hips have gone only to -0.12. This
    /// and the next two poses are internal, so other classes can use them too.
    /// </summary>
    internal static Pose Jerk => Guard.Hips(0.02, 0.885, -0.12).Lean(-10, 22).Bend(-26, -22, 4).Look(-38, -34, 12)
        .LeftHand(-0.42, -0.1, 0.62).RightHand(0.62, -0.16, 0.42).LeftElbow(-1, -0.6, -0.5).RightElbow(1, -0.6, -0.5);

    /// <summary>
    /// Derived from the jerk, whose elbows it keeps. Now the hips follow to -0.3, and the right
    /// foot steps back to -0.62 to catch the weight.
    /// </summary>
    internal static Pose Reel => Jerk.Hips(0.05, 0.83, -0.3).Lean(-16, 14, -4).Bend(-34, -30, 8).Look(-28, -44, 16)
        .LeftHand(-0.66, 0.18, 0.5).RightHand(0.86, 0.1, 0.2)
        .RightFoot(0.28, 0, -0.62, 0, 48).LeftFoot(-0.2, 0, 0.22, -18, 4);

    internal static Pose Curl => Guard.Hips(0.03, 0.8, -0.24).Lean(16, 20, 3).Bend(34, 6, -4).Look(24, -6, -4)
        .LeftHand(0.1, -0.35, 0.55).RightHand(-0.05, -0.4, 0.5)
        .RightFoot(0.28, 0, -0.58, 4, 48).LeftFoot(-0.2, 0, 0.12, 0, 8);

    private static void HitHigh(ClipBuilder clip)
    {
        // The Root starts at 0.05, shortly before the head has snapped back, and has gone its -0.2
        // by 0.3, while the body is still curling up.
        clip.From(Guard)
            .Key(0.07, Snap, Jerk)
            .Key(0.2, Out, Reel)
            .Key(0.42, InOut, Curl)
            .Key(0.66, InOut, Guard.Go(-0.2))
            .Root(0.05, 0).Root(0.3, -0.2).Strike();
    }

    /// <summary>Folds around the fist and is thrown back: both feet hop.</summary>
    private static void HitLow(ClipBuilder clip)
    {
        // One distance for the two hold keys, the guard and the Root, which have to agree. The
        // first fold is not moved, since the Root has barely started at 0.04.
        const double back = -0.62;
        // The feet are at heights 0.04 and 0.03: this is the hop. They are back at 0 in the hold.
        var fold = Guard.Hips(0, 0.9, -0.26).Lean(30, 14).Bend(44, 0).Look(-6, 0)
            .LeftHand(0, -0.36, 0.8).RightHand(0.06, -0.4, 0.76).LeftElbow(-1, 0.1, 0).RightElbow(1, 0.1, 0)
            .LeftFoot(-0.2, 0.04, 0.16, 20, 4).RightFoot(0.24, 0.03, -0.42, 30, 40);
        var hold = Guard.Hips(0, 0.72, -0.1).Lean(34, 14).Bend(50, 4).Look(36, 0)
            .LeftHand(0.34, -0.58, 0.16).RightHand(-0.22, -0.62, 0.2).LeftElbow(-1, -0.2, 0.2).RightElbow(1, -0.2, 0.2)
            .LeftFoot(-0.22, 0, 0.28, 0, 0).RightFoot(0.26, 0, -0.28, 24, 44);

        clip.From(Guard)
            .Key(0.07, Snap, fold)
            .Key(0.26, Out, hold.Go(back))
            .Key(0.46, InOut, hold.Hips(0, 0.7, -0.08).Bend(52, 6).Go(back))
            .Key(0.72, InOut, Guard.Go(back))
            .Root(0.04, 0).Root(0.28, back).Strike();
    }

    /// <summary>Struck from behind: chest out, head back, a stumble forward.</summary>
    private static void HitBehind(ClipBuilder clip)
    {
        // The hips are pushed to 0.2 ahead while chest and head stay behind, at -34 and -36.
        var arch = Guard.Hips(0, 0.9, 0.2).Lean(-4, 18).Bend(-34, 0).Look(-36, 6, 8)
            .LeftHand(-0.7, 0.1, -0.36).RightHand(0.72, 0.14, -0.4).LeftElbow(-0.6, -0.6, -0.6)
            .RightElbow(0.6, -0.6, -0.6)
            .RightFoot(0.24, 0, -0.34, 40, 30);
        // The right foot passes the left and lands at 0.74 to stop the fall. The left stays behind
        // at 0.33 with its heel up.
        var trip = Guard.Hips(0.02, 0.82, 0.52).Lean(26, 0).Bend(16, -8).Look(14, 0)
            .LeftHand(-0.5, -0.2, 0.66).RightHand(0.5, -0.2, 0.62).LeftElbow(-1, -0.2, 0).RightElbow(1, -0.2, 0)
            .RightFoot(0.16, 0, 0.74, 0, 6).LeftFoot(-0.18, 0, 0.33, 50, 0).RightKnee(0.2, 0, 1);

        // Here the travel is forward, 0.46. At 0.54 the left foot is lifted to 0.08 and brought up
        // to 0.6, so it steps into the closing guard rather than sliding there.
        clip.From(Guard)
            .Key(0.07, Snap, arch)
            .Key(0.26, InOut, trip)
            .Key(0.4, Out, trip.Hips(0.02, 0.76, 0.58).Bend(24, -8))
            .Key(0.54, InOut, trip.Hips(0, 0.84, 0.52).Lean(12, 10)
                .LeftHand(-0.1, 0, 0.6).RightHand(0.1, -0.1, 0.5)
                .LeftFoot(-0.2, 0.08, 0.6, 20, 0))
            .Key(0.74, InOut, Guard.Go(0.46))
            .Root(0.04, 0).Root(0.4, 0.46).Strike();
    }

    /// <summary>The head draws circles, the knees give way by turns.</summary>
    private static void Stun(ClipBuilder clip)
    {
        // The base of the other three poses. They set neither feet, knees nor elbows, so these
        // stay put while hips, trunk, head and hands go round.
        var right = Guard.Hips(0.1, 0.82, 0).Lean(4, 6, -6).Bend(20, 6, -10).Look(28, 10, -26)
            .LeftHand(-0.24, -0.88, 0.28).RightHand(0.26, -0.84, 0.34).LeftElbow(-0.6, 0, -0.8).RightElbow(0.6, 0, -0.8)
            .LeftFoot(-0.26, 0, 0.14, 0, -6).RightFoot(0.28, 0, -0.1, 0, 24).LeftKnee(-0.2, 0, 1).RightKnee(0.5, 0, 1);
        var forward = right.Hips(0.02, 0.8, 0.09).Lean(10, 0, 0).Bend(28, 0, 0).Look(46, 0, 0)
            .LeftHand(-0.18, -0.84, 0.42).RightHand(0.18, -0.84, 0.44);
        var left = right.Hips(-0.1, 0.82, 0).Lean(4, -6, 6).Bend(20, -6, 10).Look(28, -10, 26)
            .LeftHand(-0.3, -0.86, 0.3).RightHand(0.18, -0.9, 0.26);
        var back = right.Hips(-0.02, 0.86, -0.1).Lean(-4, 0, 0).Bend(0, 0, 0).Look(-18, 0, 0)
            .LeftHand(-0.26, -0.92, 0.04).RightHand(0.26, -0.92, 0.04);

        // The order makes the circle: the hips go right 0.1, forward 0.09, left -0.1, back -0.1.
        // Swapping two keys would make the figure cut across the middle.
        clip.From(right)
            .Key(0.4, Flow, forward)
            .Key(0.8, Flow, left)
            .Key(1.2, Flow, back)
            .Key(1.6, Flow, right)
            .Loop();
    }

    /// <summary>Cocooned in web: arms tied to the body, feet together, totters like a skittle.</summary>
    private static void Cocooned(ClipBuilder clip)
    {
        // The hands are set only here, so they stay bound in the other three poses, and so do the
        // feet, 0.14 apart. The hips sway by no more than 0.05 to either side, as there is no wide
        // stance to carry more.
        var right = Guard.Hips(0.05, 0.95, 0).Lean(2, 0, -7).Bend(4, 0, -6).Look(10, 12, -14)
            .LeftHand(0.2, -0.66, 0.24).RightHand(-0.2, -0.6, 0.28).LeftElbow(-1, -0.2, -0.2).RightElbow(1, -0.2, -0.2)
            .LeftFoot(-0.07, 0, 0.02, 0, -4).RightFoot(0.07, 0, 0, 0, 4).LeftKnee(0, 0, 1).RightKnee(0, 0, 1);
        var forward = right.Hips(0, 0.9, 0.05).Lean(9, 0, 0).Bend(10, 0, 0).Look(26, 0, 0);
        var left = right.Hips(-0.05, 0.95, 0).Lean(2, 0, 7).Bend(4, 0, 6).Look(10, -12, 14);
        var back = right.Hips(0, 0.93, -0.05).Lean(-8, 0, 0).Bend(-4, 0, 0).Look(-12, 0, 0);

        // The same circle as the stun, but a quarter takes 0.35 instead of 0.4.
        clip.From(right)
            .Key(0.35, Flow, forward)
            .Key(0.7, Flow, left)
            .Key(1.05, Flow, back)
            .Key(1.4, Flow, right)
            .Loop();
    }
}
