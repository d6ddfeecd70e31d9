/*
 * Builds the clips for shooting, leaping, yanking and swinging on the line, and lends Shot, Brace
 * and Grip to the web finishers and throws. Leap and yank are cut into clips that meet in shared
 * poses: LeapPrepare ends in Brace where Leap begins, Leap ends close to Fly where LeapStrike
 * begins, and YankBegin ends in Reach where Yank begins. Of these clips, only Shoot and Swing
 * spawn and despawn the line themselves, and only Swing moves the root.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// The line hangs between spawnWeb and despawnWeb. Leaps and yanks stay in place: the skill moves the body.
/// </summary>
internal static class WebMoves
{
    public static MoveFamily Family => new("web", Guard)
    {
        [Move.WebShoot] = Shoot,
        [Move.WebLeapPrepare] = LeapPrepare,
        [Move.WebLeap] = Leap,
        [Move.WebLeapStrike] = LeapStrike,
        [Move.WebYankBegin] = YankBegin,
        [Move.WebYank] = Yank,
        [Move.WebSwing] = Swing,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// LeapPrepare and YankBegin start here with the arm already out, not from Guard.
    /// WebFinisherMoves shoots with this pose as well, so a change shows there.
    /// </summary>
    internal static Pose Shot => Guard.Hips(-0.02, 0.83, 0.1).Lean(8, -4).Bend(8, -24).Look(4, 0)
        .RightHand(-0.06, 0.1, 0.98).RightElbow(0.5, -1, 0).LeftHand(-0.3, -0.26, -0.16).LeftElbow(-0.7, 0, -1)
        .RightFoot(0.24, 0, -0.34, 34, 26).RightKnee(0.4, 0, 1);

    internal static Pose Brace => Guard.Hips(0.02, 0.6, -0.22).Lean(-6, 20).Bend(16, 0).Look(-4, 0)
        .LeftHand(0.16, 0.04, 0.62).RightHand(-0.1, -0.06, 0.44).LeftElbow(-1, -0.4, 0).RightElbow(1, -0.4, 0);

    /// <summary>
    /// Up belongs to the pose, so stomp, which is built from Fly, keeps the same lift of 0.2. The
    /// tuck keys in LeapStrike come from Guard and must set their own.
    /// </summary>
    private static Pose Fly => Guard.Hips(0, 0.9, 0).Lean(-58, 4).Bend(44, 0).Look(-6, 0)
        .LeftHand(0.1, -0.1, 0.7).RightHand(-0.1, -0.16, 0.46).LeftElbow(-1, -0.2, 0).RightElbow(1, -0.2, 0)
        .LeftFoot(-0.08, 1.02, 0.54, -20, 0).RightFoot(0.1, 0.84, 0.5, -14, 0).LeftKnee(-0.2, 1, 0.4)
        .RightKnee(0.2, 1, 0.4)
        .Up(0.2, -0.36);

    internal static Pose Grip => Guard.Hips(0, 0.76, 0.04).Lean(14, 10).Bend(12, -4)
        .LeftHand(0.14, 0.02, 0.86).RightHand(-0.2, -0.06, 0.6).LeftElbow(-1, -0.5, 0).RightElbow(1, -0.4, 0)
        .LeftFoot(-0.2, 0, 0.4, 0, 4);

    private static Pose Reach => Grip.Hips(0, 0.72, 0.1).Lean(18, 4).Bend(18, -10);

    /// <summary>The wrist snaps forward, the shoulder follows, a small recoil.</summary>
    private static void Shoot(ClipBuilder clip)
    {
        var load = Guard.Hips(0.05, 0.85, -0.1).Lean(4, 46).Bend(8, 24)
            .RightHand(0.2, -0.14, 0.1).RightElbow(0.6, -0.6, -1).LeftHand(0.1, 0.1, 0.62);
        var kick = Shot.Hips(-0.01, 0.84, 0.04).Bend(0, -18).RightHand(-0.02, 0.24, 0.86);

        // The line spawns at 0.17, just as Shot is reached and the hand is furthest out at 0.98,
        // so the two times belong together. It is gone at 0.42, while the arm is already sinking
        // back to Guard.
        clip.From(Guard)
            .Key(0.1, InOut, load)
            .Key(0.17, In, Shot)
            .Key(0.24, Out, kick)
            .Key(0.36, InOut, Shot.Hips(-0.01, 0.84, 0.06))
            .Key(0.56, InOut, Guard)
            .On(0.17, WEB_SPAWN).On(0.42, WEB_DESPAWN).Strike();
    }

    /// <summary>A leap along the line, feet first.</summary>
    private static void LeapPrepare(ClipBuilder clip)
    {
        clip.From(Shot)
            .Key(0.06, InOut, Shot.LeftHand(0.22, 0.06, 0.84).LeftElbow(-0.8, -1, 0))
            .Key(0.16, InOut, Brace)
            .Strike();
    }

    private static void Leap(ClipBuilder clip)
    {
        // The last key shifts the hips by just 0.02, so the figure does not freeze at the end of
        // the flight.
        clip.From(Brace)
            .Key(0.12, Out, Guard.Hips(0, 0.95, 0.06).Lean(10, 10).Bend(-8, 0)
                .LeftHand(0.1, 0.3, 0.8).RightHand(-0.1, 0.2, 0.62)
                .LeftFoot(-0.1, 0.2, -0.2, 60, 0).RightFoot(0.12, 0.3, -0.44, 70, 10))
            .Key(0.28, InOut, Fly)
            .Key(0.36, Linear, Fly.Hips(0, 0.92, 0.02))
            .Heard(0, Sfx.AirDash).Strike();
    }

    private static void LeapStrike(ClipBuilder clip)
    {
        var stomp = Fly.Hips(0, 0.94, 0.16).Lean(-72, 2).Bend(30, 0)
            .LeftHand(-0.5, 0.1, -0.1).RightHand(0.5, 0.1, -0.14).LeftElbow(-0.6, -1, 0).RightElbow(0.6, -1, 0)
            .LeftFoot(-0.08, 1.06, 1.12, -34, 0).RightFoot(0.1, 0.98, 1.12, -34, 0);
        var tuck = Guard.Hips(0, 0.9, 0).Lean(10, 0).Bend(46, 0).Look(40, 0)
            .LeftHand(-0.14, -0.5, 0.4).RightHand(0.14, -0.5, 0.4)
            .LeftFoot(-0.1, 0.48, 0.28, 40, 0).RightFoot(0.1, 0.5, 0.28, 40, 0).LeftKnee(-0.1, 0, 1)
            .RightKnee(0.1, 0, 1);

        // The tip runs on from -130 over -262 to -360, and the closing Guard keeps -360. The whole
        // turn is done by 0.54, and rising from the crouch adds no rotation. The hit check shares
        // its time, 0.08, with the stomp.
        clip.From(Fly)
            .Key(0.08, In, stomp)
            .Key(0.16, Out, stomp.Hips(0, 0.94, 0.18))
            .Key(0.3, Flow, tuck.Tip(-130).Up(0.44, -0.4))
            .Key(0.42, Flow, tuck.Tip(-262).Up(0.26, -0.3))
            .Key(0.54, Flow, Guard.Hips(0, 0.58, 0).Bend(34, 0)
                .LeftHand(-0.5, -0.1, 0.5).RightHand(0.5, 0, 0.4)
                .Tip(-360).Up(0, -0.1))
            .Key(0.82, InOut, Guard.Tip(-360))
            .On(0.08, CHECK_FOR_HIT).Strike();
    }

    /// <summary>Both hands take the line, then the whole back heaves it over the shoulder.</summary>
    private static void YankBegin(ClipBuilder clip)
    {
        clip.From(Shot)
            .Key(0.1, InOut, Grip)
            .Key(0.2, InOut, Reach)
            .Heard(0, Sfx.WebStretch);
    }

    private static void Yank(ClipBuilder clip)
    {
        var haul = Guard.Hips(0.1, 0.72, -0.24).Lean(-10, 62).Bend(6, 40, -8).Look(2, 10)
            .LeftHand(0.62, -0.1, 0.4).RightHand(0.56, -0.3, -0.4).LeftElbow(-0.2, -0.6, 1).RightElbow(0.4, 0.2, -1)
            .LeftFoot(-0.2, 0, 0.36, -10, 12).RightFoot(0.26, 0, -0.4, 0, 66);

        // The heave takes 0.1 seconds, in which the hips go from 0.1 to -0.24. The keys at 0.22
        // and 0.3 are nearly the same pose, so the strain is held for a moment before he returns
        // to Guard.
        clip.From(Reach)
            .Key(0.1, Snap, haul)
            .Key(0.22, Out, haul.Hips(0.12, 0.68, -0.28).Bend(12, 50, -8)
                .LeftHand(0.7, -0.24, 0.2).RightHand(0.6, -0.5, -0.5))
            .Key(0.3, Linear, haul.Hips(0.12, 0.69, -0.28).LeftHand(0.7, -0.3, 0.2))
            .Key(0.5, InOut, Guard)
            .Heard(0, Sfx.AirDash).Strike();
    }

    /// <summary>A run-up jump, hangs on the line like a pendulum, lets go and somersaults.</summary>
    private static void Swing(ClipBuilder clip)
    {
        // The poses build on one another, jump, hang, scythe, letGo, so a change here runs on
        // through the later ones until one sets that part again.
        var jump = Guard.Hips(0, 0.98, 0).Lean(6, 0).Bend(-8, 0).Look(-18, 0)
            .RightHand(0.04, 0.9, 0.4).RightElbow(0.6, -1, 0.2).LeftHand(-0.4, -0.4, -0.3).LeftElbow(-0.5, 0, -1)
            .LeftFoot(-0.1, 0.1, -0.1, 60, 0).RightFoot(0.12, 0.44, 0.3, 30, 0).RightKnee(0.1, 0.4, 1);
        var hang = jump.Lean(0, 0).Bend(-10, 0)
            .RightHand(-0.1, 0.99, 0.1).LeftHand(0.1, 0.9, 0.1).LeftElbow(-1, 0, 0.2)
            .LeftFoot(-0.08, 0.04, -0.18, 60, 0).RightFoot(0.08, 0.1, -0.3, 60, 0).RightKnee(0.2, 0, 1);
        var scythe = hang.Lean(-10, 0).Bend(20, 0).Look(-6, 0)
            .LeftFoot(-0.08, 0.66, 0.86, 10, 0).RightFoot(0.1, 0.78, 0.86, 10, 0).LeftKnee(-0.1, 1, 0.3)
            .RightKnee(0.1, 1, 0.3);
        var letGo = scythe.Bend(30, 0)
            .LeftHand(-0.6, 0.4, 0.3).RightHand(0.6, 0.4, 0.3)
            .LeftFoot(-0.1, 0.5, 0.4, 30, 0).RightFoot(0.1, 0.5, 0.4, 30, 0);

        // The height falls from 0.95 to 0.3 at 0.56 and rises to 0.62, while the tip goes from 34
        // through 4 to -40: that is the pendulum. Root runs evenly from 0.38 to 0.72, 4.3 in 0.34
        // seconds, easing in before and out after. The line is gone at 0.76, before letGo has
        // opened the arms at 0.82, and hits count from 0.36 to 0.8, slightly past the release. The
        // clip ends in the air, 0.3 up.
        clip.From(Guard)
            .Key(0.14, InOut, Guard.Hips(0, 0.6, 0.1).Lean(30, 0).Bend(20, 0)
                .LeftHand(-0.3, -0.6, -0.4).RightHand(0.3, -0.6, -0.4))
            .Key(0.26, Out, jump.Up(0.5))
            .Key(0.38, InOut, hang.Tip(34).Up(0.95))
            .Key(0.56, In, scythe.Tip(4).Up(0.3))
            .Key(0.72, Out, scythe.Tip(-40).Up(0.62))
            .Key(0.82, Flow, letGo.Tip(-130).Up(1))
            .Key(0.9, Flow, letGo.Tip(-250).Up(0.8))
            .Key(0.96, Flow, AirMoves.Falling.Tip(-360).Up(0.3))
            .On(0.16, START_JUMP).On(0.3, WEB_SPAWN)
            .On(0.36, CHECK_FOR_HIT_START).On(0.8, CHECK_FOR_HIT_END).On(0.76, WEB_DESPAWN)
            .Root(0.14, 0).Root(0.38, 1.3, easing: In).Root(0.72, 5.6, easing: Linear).Root(0.96, 8, easing: Out)
            .Heard(0.16, Sfx.MoveJump).Shown(0.16, FloorEffects.Jump).Carried().Strike();
    }
}
