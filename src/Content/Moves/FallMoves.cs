/*
 * Writes the clips for being launched, knocked down, hitting the floor and getting up. The
 * knockdown is cut into pieces that fit together: KnockdownUp leans back towards Tumble,
 * KnockdownDown loops on Tumble for as long as the fall takes, and KnockdownEnd starts from a
 * lower Tumble and comes to rest in Stances.Lying. Both ways of standing up start from that same
 * lying pose, so a change to it or to Tumble touches the clips on either side. Only the stand-ups
 * cover ground, with Root.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Thrown down and up again. The game throws the body, the clips only show how it flies.</summary>
internal static class FallMoves
{
    /// <summary>
    /// QuickRise is the spring cut short: Replay keeps its poses but reports the end at 0.5, before
    /// the last key at 0.72. Replay reads the root motion at key times only, so there it runs in
    /// straight pieces between the keys.
    /// </summary>
    public static MoveFamily Family => new("falls", Guard)
    {
        Face = Expression.Hurt,
        [Move.LaunchedUp] = LaunchedUp,
        [Move.KnockdownUp] = KnockdownUp,
        [Move.KnockdownDown] = KnockdownDown,
        [Move.KnockdownEnd] = KnockdownEnd,
        [Move.StandUp] = StandUp,
        [Move.StandUpSpring] = StandUpSpring,
        [Move.QuickRise] = clip => clip.Replay(StandUpSpring, until: 0.5),
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// The elbows are not set here or in Tumble, so both take them from HitMoves.Jerk.
    /// </summary>
    private static Pose Blown => HitMoves.Jerk.Hips(0, 1, -0.1).Lean(-36, 6).Bend(34, 0, 6).Look(-4, 8)
        .LeftHand(-0.4, 0.2, 0.85).RightHand(0.44, 0.16, 0.85)
        .LeftFoot(-0.16, 0.42, 0.74, -20, 0).RightFoot(0.2, 0.6, 0.66, -10, 10).LeftKnee(-0.2, 0.6, 1)
        .RightKnee(0.3, 0.6, 1);

    /// <summary>
    /// Blown tipped further back, with the feet above the hips. It is both ends of the falling loop
    /// and, lowered, the start of the impact.
    /// </summary>
    private static Pose Tumble => Blown.Hips(0, 0.8, 0).Lean(-72, 4).Bend(20, 0, 4).Look(-44, 5)
        .LeftHand(-0.66, 0.5, 0.44).RightHand(0.7, 0.56, 0.4)
        .LeftFoot(-0.2, 0.96, 0.62, -20, 0).RightFoot(0.24, 1.12, 0.5, -10, 10).LeftKnee(-0.2, 1, 0.4)
        .RightKnee(0.3, 1, 0.4);

    private static Pose Thud => Stances.Lying.Hips(0, 0.06, 0).Look(-58, 8)
        .LeftHand(-0.86, 0.1, -0.2).RightHand(0.84, 0.14, -0.24)
        .LeftFoot(-0.24, 0.52, 0.8, -30, -10).RightFoot(0.28, 0.6, 0.76, -30, 10);

    /// <summary>
    /// The bounce after Thud: the hips come up from 0.06 to 0.2 before he settles.
    /// </summary>
    private static Pose Hop => Stances.Lying.Hips(0, 0.2, 0).Bend(-14, 0).Look(-90, 10)
        .LeftHand(-0.88, 0.16, -0.2).RightHand(0.84, 0.2, -0.24)
        .LeftFoot(-0.26, 0.22, 0.88, 10, -10).RightFoot(0.28, 0.3, 0.86, 10, 14);

    private static void LaunchedUp(ClipBuilder clip)
    {
        var lift = Guard.Hips(0, 0.98, 0).Lean(-14, 8).Bend(-36, 0).Look(-52, 8)
            .LeftHand(-0.4, -0.6, 0.2).RightHand(0.44, -0.56, 0.16).LeftElbow(-0.6, 0, -1).RightElbow(0.6, 0, -1)
            .LeftFoot(-0.12, 0.02, 0.2, 60, 0).RightFoot(0.14, 0.14, 0.04, 66, 10).LeftKnee(-0.1, 0, 1)
            .RightKnee(0.2, 0, 1);
        var adrift = lift.Lean(-40, 10).Bend(-34, 0).Look(-60, 12)
            .LeftHand(-0.66, 0.36, -0.5).RightHand(0.66, 0.4, -0.46).LeftElbow(-0.5, -0.6, 0.5)
            .RightElbow(0.5, -0.6, 0.5)
            .LeftFoot(-0.14, 0.24, 0.6, 40, 0).RightFoot(0.16, 0.06, 0.4, 60, 10);

        // The body is thrown by the game, so the clip has no Root and no Up. After the snap it
        // only drifts, and Hold keeps the last pose however long the flight lasts.
        clip.From(Guard)
            .Key(0.07, Snap, lift)
            .Key(0.32, Out, adrift)
            .Key(0.6, InOut, adrift.Lean(-48, 12).LeftHand(-0.7, 0.46, -0.34).RightHand(0.7, 0.5, -0.3))
            .Hold().Strike();
    }

    private static void KnockdownUp(ClipBuilder clip)
    {
        // The lean grows from -36 to -50 on the way to the -72 of Tumble, so the change to the
        // falling loop is small.
        clip.From(Guard)
            .Key(0.06, Snap, HitMoves.Jerk)
            .Key(0.22, Out, Blown)
            .Key(0.4, InOut, Blown.Lean(-50, 6).Look(-14, 8))
            .Hold().Strike();
    }

    private static void KnockdownDown(ClipBuilder clip)
    {
        // The first and last keys are the same pose, or the loop would jump every 0.36 seconds. In
        // between, the feet swap heights, which makes the legs pedal.
        clip.From(Tumble)
            .Key(0.18, InOut, Tumble.LeftHand(-0.76, 0.36, 0.3).RightHand(0.6, 0.66, 0.5)
                .LeftFoot(-0.2, 1.1, 0.5, -20, 0).RightFoot(0.24, 0.94, 0.62, -10, 10))
            .Key(0.36, InOut, Tumble)
            .Loop();
    }

    private static void KnockdownEnd(ClipBuilder clip)
    {
        // The hips start at 0.4, half of what Tumble has, because the floor is near by now. In
        // brings him down hard on Thud, Out slows the bounce at its top, and In drops him again.
        clip.From(Tumble.Hips(0, 0.4, 0))
            .Key(0.07, In, Thud)
            .Key(0.18, Out, Hop)
            .Key(0.29, In, Stances.Lying.Hips(0, 0.05, 0)
                .LeftFoot(-0.28, 0.12, 0.88, -28, -20).RightFoot(0.27, 0.08, 0.92, -50, 30))
            .Key(0.44, Out, Stances.Lying)
            .Key(0.5, Linear, Stances.Lying)
            .Hold().Strike();
    }

    private static void StandUp(ClipBuilder clip)
    {
        // The right hand props him on the floor here and in push, while the right foot is drawn
        // back under him: 0.46, then 0.02, then -0.2 in kneel.
        var sitUp = Guard.Hips(0, 0.07, -0.02).Lean(-20, 8).Bend(42, 10).Look(16, 4)
            .RightHand(0.4, -0.9, -0.4).LeftHand(-0.1, -0.3, 0.66).RightElbow(0.4, 0, -1).LeftElbow(-1, -0.2, 0)
            .LeftFoot(-0.2, 0, 0.62, 0, -8).RightFoot(0.24, 0, 0.46, 0, 12).LeftKnee(-0.3, 1, 0.4)
            .RightKnee(0.3, 1, 0.4);
        var push = Guard.Hips(0.06, 0.3, 0.08).Lean(28, 20).Bend(30, 10).Look(10, 0)
            .RightHand(0.4, -0.9, -0.06).LeftHand(0, -0.3, 0.6)
            .LeftFoot(-0.2, 0, 0.5, 0, 0).RightFoot(0.26, 0, 0.02, 54, 34).LeftKnee(-0.3, 0.3, 1).RightKnee(0.6, 0.1, 1);
        var kneel = Guard.Hips(0.02, 0.6, 0.14).Lean(32, 26).Bend(28, 4).Look(6, 0)
            .RightHand(0.1, -0.6, 0.3).LeftHand(0.1, -0.5, 0.5)
            .LeftFoot(-0.2, 0, 0.42, 0, 4).RightFoot(0.24, 0, -0.2, 36, 46);

        // Go in the last pose and the last Root carry the same 0.06. Change one without the other
        // and the guard no longer stands where the root has arrived.
        clip.From(Stances.Lying)
            .Key(0.09, InOut, Stances.Lying.Bend(16, 0).Look(-40, 10)
                .LeftFoot(-0.22, 0, 0.74, 0, -10).RightFoot(0.24, 0, 0.62, 0, 14))
            .Key(0.24, InOut, sitUp)
            .Key(0.39, InOut, push)
            .Key(0.54, InOut, kneel)
            .Key(0.75, InOut, Guard.Go(0.06))
            .Root(0.3, 0).Root(0.71, 0.06);
    }

    private static void StandUpSpring(ClipBuilder clip)
    {
        // Legs over the head, hands beside it: the coil that the kick in kip lets go.
        var wind = Stances.Lying.Hips(0, 0.34, -0.1).Lean(-140, 0).Bend(50, 0).Look(-84, 0)
            .LeftHand(-0.3, 0.1, -0.6).RightHand(0.3, 0.1, -0.6).LeftElbow(-1, 1, 0).RightElbow(1, 1, 0)
            .LeftFoot(-0.1, 0.86, -0.56, 0, 0).RightFoot(0.1, 0.86, -0.52, 0, 0).LeftKnee(-0.2, 0.6, -1)
            .RightKnee(0.2, 0.6, -1);
        var kip = Guard.Hips(0, 0.56, 0.14).Lean(-62, 0).Bend(-34, 0).Look(-50, 0)
            .LeftHand(-0.4, 0.2, -0.8).RightHand(0.4, 0.2, -0.8).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.2, 0)
            .LeftFoot(-0.16, 0.3, 0.74, 10, 0).RightFoot(0.16, 0.3, 0.72, 10, 0).LeftKnee(-0.2, 1, 0.6)
            .RightKnee(0.2, 1, 0.6);
        var squat = Guard.Hips(0, 0.42, 0.3).Lean(4, 0).Bend(30, 0).Look(4, 0)
            .LeftHand(-0.4, 0.1, 0.7).RightHand(0.4, 0.1, 0.66)
            .LeftFoot(-0.18, 0, 0.46, 20, -6).RightFoot(0.2, 0, 0.3, 30, 14).LeftKnee(-0.3, 0.2, 1)
            .RightKnee(0.3, 0.2, 1);

        // The lean creeps on from -140 to -144 before the kick, so the coil doesn't freeze. The
        // root waits for that kick at 0.26 and then covers 0.32, the same as Go in the last pose.
        clip.From(Stances.Lying)
            .Key(0.18, InOut, wind)
            .Key(0.26, Linear, wind.Lean(-144, 0))
            .Key(0.36, In, kip)
            .Key(0.44, Linear, squat)
            .Key(0.51, Out, squat.Hips(0, 0.38, 0.32))
            .Key(0.72, InOut, Guard.Go(0.32))
            .Root(0.26, 0).Root(0.49, 0.32);
    }
}
