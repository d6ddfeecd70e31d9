/*
 * Builds the clips of two finishers, a flying knee and a slingshot kick, as a MoveFamily that maps
 * a move to the method filling its clip. A finisher is cut into clips that meet in shared poses:
 * the knee passes from Brace to Reaching to KneeUp, the slingshot from Drawn to AxeRaised. A
 * change to one of these poses therefore shows on both sides of a cut. The shot comes from
 * LineMoves and WebMoves, and the closing somersault is sampled from the acrobat's SomersaultKick,
 * so edits there reach these clips too.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Finishers that begin with a line. The skill carries the body to the victim.</summary>
internal static class WebFinisherMoves
{
    public static MoveFamily Family => new("web finisher", Guard)
    {
        Face = Expression.Shout,
        [Move.FlyingKneePrepare] = KneePrepare,
        [Move.FlyingKneeJump] = KneeJump,
        [Move.FlyingKnee] = Knee,
        [Move.FlyingKneeDrop] = KneeDrop,
        [Move.SlingshotShot] = clip => LineMoves.Shoot(clip, WebMoves.Shot, 0.27).CutsIn(Move.SlingshotShot),
        [Move.SlingshotPull] = SlingshotPull,
        [Move.SlingshotFlip] = SlingshotFlip,
        [Move.SlingshotKicks] = SlingshotKicks,
    };

    /// <summary>Leg lengths by which the heel throws him back, which makes room for the somersault.</summary>
    private const double Recoil = 0.45;

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// The right foot trails at -0.76, which gives the knee its swing: in KneeUp it comes forward
    /// to 0.36 within 0.07 seconds.
    /// </summary>
    private static Pose Reaching => Guard.Hips(0, 0.98, -0.1).Lean(14, 6).Bend(-20, 0).Look(22, 0)
        .LeftHand(0.1, 0.3, 0.9).RightHand(-0.1, 0.3, 0.9).LeftElbow(-1, -0.2, 0).RightElbow(1, -0.2, 0)
        .LeftFoot(-0.12, 0.4, 0, 50, 0).RightFoot(0.12, 0.46, -0.76, 84, 0).LeftKnee(-0.1, 0.2, 1).RightKnee(0.1, -0.6, 1);

    private static Pose KneeUp => Reaching.Hips(0, 1, 0.16).Lean(-24, -12).Bend(40, 4).Look(30, 0)
        .LeftHand(-0.3, -0.62, 0.1).RightHand(0.34, -0.6, 0.06).LeftElbow(-1, 0.2, -0.5).RightElbow(1, 0.2, -0.5)
        .RightFoot(0.04, 0.74, 0.36, 70, 0).RightKnee(0.05, 1, 1).LeftFoot(-0.1, 0.14, -0.3, 76, 0).LeftKnee(-0.1, -0.2, 1);

    /// <summary>
    /// The hips sink from Brace's 0.6 to 0.52 and go back to -0.36 while the hands move out to
    /// about 0.9, so the line pulls the arms long.
    /// </summary>
    private static Pose Drawn => WebMoves.Brace.Hips(0.02, 0.52, -0.36).Lean(-30, 12).Bend(22, 0)
        .LeftHand(0.2, 0, 0.92).RightHand(-0.16, -0.02, 0.9);

    /// <summary>
    /// The right foot is at 1.72, well above the hips at 0.98. The stamp takes its arms and left
    /// leg from here, so moving them changes both clips.
    /// </summary>
    private static Pose AxeRaised => Guard.Hips(0, 0.98, -0.2).Lean(-22, 0).Bend(14, 0).Look(10, 0)
        .LeftHand(-0.8, 0.2, 0.1).RightHand(0.8, 0.2, 0).LeftElbow(-0.4, -1, 0).RightElbow(0.4, -1, 0)
        .RightFoot(0.08, 1.72, 0.3, -60, 0).RightKnee(0.1, 0.6, -0.2).LeftFoot(-0.12, 0.2, -0.2, 50, 0);

    private static void KneePrepare(ClipBuilder clip) => LineMoves.Shoot(clip, WebMoves.Shot, 0.24)
        .Key(0.34, InOut, WebMoves.Grip)
        .Key(0.5, InOut, WebMoves.Brace)
        .On(0.44, WEB_DESPAWN).PoweredUp().CutsIn(Move.FlyingKneePrepare);

    private static void KneeJump(ClipBuilder clip) => clip.From(WebMoves.Brace)
        .Key(0.12, Out, Reaching.Lean(20, 6).LeftHand(-0.4, -0.3, -0.6).RightHand(0.4, -0.3, -0.6).LeftFoot(-0.12, 0.16, -0.4, 70, 0))
        .Key(0.34, InOut, Reaching)
        .Heard(0, Sfx.AirDash).Strike();

    /// <summary>
    /// The hit is checked at 0.07, the moment KneeUp is reached; shift that key and the check must
    /// shift with it.
    /// </summary>
    private static void Knee(ClipBuilder clip) => clip.From(Reaching)
        .Key(0.07, In, KneeUp)
        .Key(0.26, Out, KneeUp.Hips(0, 1.06, 0.2).Lean(-32, -14).RightFoot(0.04, 0.88, 0.4, 66, 0))
        .On(0.07, CHECK_FOR_HIT).Strike();

    private static void KneeDrop(ClipBuilder clip) => clip.From(KneeUp).Key(0.16, InOut, AirMoves.Falling);

    /// <summary>Leans back into the line until it creaks.</summary>
    private static void SlingshotPull(ClipBuilder clip) => clip.From(WebMoves.Shot)
        .Key(0.1, InOut, WebMoves.Grip)
        .Key(0.32, Out, Drawn)
        .Key(0.42, Linear, Drawn.Hips(0.02, 0.5, -0.4))
        .On(0.37, WEB_DESPAWN).Heard(0.04, Sfx.WebStretch).PoweredUp();

    private static void SlingshotFlip(ClipBuilder clip)
    {
        // The same numbers stand in WebMoves.LeapStrike as a separate copy, which a change here
        // does not reach.
        var tuck = Guard.Hips(0, 0.9, 0).Lean(10, 0).Bend(46, 0).Look(40, 0)
            .LeftHand(-0.14, -0.5, 0.4).RightHand(0.14, -0.5, 0.4)
            .LeftFoot(-0.1, 0.48, 0.28, 40, 0).RightFoot(0.1, 0.5, 0.28, 40, 0).LeftKnee(-0.1, 0, 1).RightKnee(0.1, 0, 1);

        // The tip climbs 40, 160, 280, 360, one whole turn, so he arrives upright. SlingshotKicks
        // can then start from AxeRaised without a tip, as long as both keep the height 0.5.
        clip.From(Drawn)
            .Key(0.1, Out, Reaching.Tip(40).Up(0.5))
            .Key(0.22, Flow, tuck.Tip(160).Up(1))
            .Key(0.34, Flow, tuck.Tip(280).Up(0.9))
            .Key(0.46, Flow, AxeRaised.Tip(360).Up(0.5))
            .Heard(0, Sfx.AirDash).Strike();
    }

    /// <summary>The heel comes down like a stamp, then a backward somersault kicks the victim into the air.</summary>
    private static void SlingshotKicks(ClipBuilder clip)
    {
        var stamp = AxeRaised.Lean(-6, 0).Bend(30, 0).RightFoot(0.06, 1.1, 0.72, -30, 0).RightKnee(0.1, 1, 0.3);

        // From 0.5 on, a key plays the somersault at its own time less 0.16: 0.63 plays 0.47, 0.94
        // plays 0.78. The borrowed kick thus keeps its own speed, and the second hit check at 0.48
        // falls near its 0.32. The last Go and the last Root are both -0.45 - 0.36 = -0.81 and
        // have to stay equal.
        clip.From(AxeRaised.Up(0.5))
            .Key(0.07, In, stamp.Up(0.24))
            .Key(0.2, Linear, Somersault(0.16))
            .Key(0.34, Out, Somersault(0.16).Hips(0, 0.5, -Recoil))
            .Key(0.42, In, Somersault(0.25))
            .Key(0.5, Flow, Somersault(0.34))
            .Key(0.63, Flow, Somersault(0.47))
            .Key(0.74, Flow, Somersault(0.58))
            .Key(0.85, Flow, Somersault(0.69))
            .Key(0.94, Out, Somersault(0.78))
            .Key(1.16, InOut, Guard.Go(-Recoil - 0.36).Tip(-360))
            .On(0.07, CHECK_FOR_HIT).On(0.48, CHECK_FOR_HIT)
            .Root(0.07, 0).Root(0.2, -Recoil).Root(0.42, -Recoil).Root(0.86, -Recoil - 0.36, easing: Linear)
            .Heard(0.85, Sfx.MoveLanding).CutsBack(0.75).Strike();
    }

    private static Pose Somersault(double time) => AcrobatMoves.Family.KeyPose(Move.SomersaultKick, time).Go(-Recoil);
}
