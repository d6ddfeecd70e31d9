/*
 * Writes the clips for a roll forward, a flip backward, a cartwheel to either side and a tuck in
 * the air. Family ties each move to its method, which shapes a few poses, lets Marked set the
 * events and the length, and then strings the poses along with Key. The body goes over through
 * Tip, which counts on from key to key to a full 360 in either direction, while Up shifts it to
 * suit the angle. The last keys keep the full turn: a guard with Tip at 0 looks the same, but the
 * body would unwind on its way there.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// Getting out of the way. The skill moves the body between startMove and stopMove, so evades stay in place.
/// </summary>
internal static class EvadeMoves
{
    public static MoveFamily Family => new("evades", Guard)
    {
        [Move.EvadeForward] = Forward,
        [Move.EvadeBack] = Back,
        [Move.EvadeLeft] = Left,
        [Move.EvadeRight] = Right,
        [Move.EvadeAir] = Air,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// Forward and Air both build on this tuck and change only hands, spine and head, so its feet
    /// and knees shape both moves.
    /// </summary>
    private static Pose Ball => Guard.Hips(0, 0.8, 0).Lean(20, 0).Bend(66, 0).Look(88, 0)
        .LeftHand(-0.2, -0.3, 0.74).RightHand(0.2, -0.3, 0.74).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
        .LeftFoot(-0.12, 0.44, 0.26, 30, 0).RightFoot(0.12, 0.4, 0.22, 40, 0).LeftKnee(-0.1, 0, 1).RightKnee(0.1, 0, 1);

    private static void Forward(ClipBuilder clip)
    {
        var dive = Guard.Hips(0, 0.66, 0.06).Lean(44, 10).Bend(30, 0).Look(20, 0)
            .LeftHand(-0.12, -0.3, 0.9).RightHand(0.12, -0.3, 0.9).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
            .LeftFoot(-0.16, 0, 0.1, 46, 0).RightFoot(0.16, 0, -0.3, 56, 10).RightKnee(0.3, 0, 1);
        // The hands reach ahead at 84°, then come in from 0.74 to 0.34 for the part of the roll
        // that goes over the back.
        var tight = Ball.LeftHand(-0.1, -0.5, 0.34).RightHand(0.1, -0.5, 0.34);

        // Up is lowest, -0.66, at 262°. He is round at 0.4, just as the movement stops. Marked
        // ends the clip at 0.42, so the rise to the guard at 0.6 is for when nothing follows.
        Marked(clip, stop: 0.4, end: 0.4)
            .From(Guard)
            .Key(0.05, Out, dive)
            .Key(0.12, Flow, Ball.Tip(84).Up(-0.36))
            .Key(0.19, Flow, tight.Tip(170).Up(-0.42))
            .Key(0.265, Flow, tight.Tip(262).Up(-0.66))
            .Key(0.335, Flow, tight.Bend(50, 0).Look(20, 0).Tip(330).Up(-0.42))
            .Key(0.4, Flow, Guard.Hips(0, 0.52, 0).Bend(34, 0)
                .LeftHand(-0.2, -0.3, 0.6).RightHand(0.2, -0.3, 0.5)
                .Tip(360))
            .Key(0.6, InOut, Guard.Tip(360));
    }

    private static void Back(ClipBuilder clip)
    {
        var sit = Guard.Hips(0, 0.6, -0.16).Lean(8, 0).Bend(16, 0).Look(-4, 0)
            .LeftHand(-0.2, -0.6, -0.5).RightHand(0.2, -0.6, -0.5).LeftElbow(-0.4, 0.4, -1).RightElbow(0.4, 0.4, -1)
            .LeftFoot(-0.14, 0, 0.18, 0, 0).RightFoot(0.14, 0, 0.04, 0, 8).RightKnee(0.2, 0, 1);
        // The hands are overhead, so they point at the floor while Tip runs from -122 to -190 and
        // he is upside down.
        var arch = Guard.Hips(0, 0.96, 0).Lean(0, 0).Bend(-40, 0).Look(-60, 0)
            .LeftHand(-0.14, 0.96, -0.1).RightHand(0.14, 0.96, -0.1).LeftElbow(-1, 0, 0.2).RightElbow(1, 0, 0.2)
            .LeftFoot(-0.1, 0.02, 0.04, 50, 0).RightFoot(0.1, 0.04, 0, 50, 0).LeftKnee(-0.1, 0, 1).RightKnee(0.1, 0, 1);

        // Tip counts down because he goes over backwards. The spine opens at -40, then closes over
        // -14 to 30, which brings the feet round under him for the landing.
        Marked(clip, stop: 0.4, end: 0.4)
            .From(Guard)
            .Key(0.05, InOut, sit)
            .Key(0.125, In, arch.Tip(-36).Up(0.02, -0.1))
            .Key(0.2, Flow, arch.Tip(-122).Up(-0.1, -0.2))
            .Key(0.27, Flow, arch.Bend(-14, 0).Look(-20, 0).Tip(-190).Up(0.16, -0.16))
            .Key(0.34, Flow, arch.Bend(30, 0).Look(10, 0)
                .LeftHand(-0.14, 0.6, 0.74).RightHand(0.14, 0.6, 0.74)
                .LeftFoot(-0.1, 0.16, 0.2, 40, 0).RightFoot(0.1, 0.16, 0.16, 40, 0)
                .Tip(-292).Up(0.04, -0.06))
            .Key(0.4, Flow, Guard.Hips(0, 0.58, 0).Bend(34, 0)
                .LeftHand(-0.3, -0.1, 0.6).RightHand(0.3, -0.1, 0.5)
                .Tip(-360))
            .Key(0.6, InOut, Guard.Tip(-360));
    }

    private static void Left(ClipBuilder clip) => Cartwheel(clip, pose => pose, 360);

    /// <summary>
    /// Mirroring also reverses the sideways tip, so this side ends at -360 where the left one ends
    /// at 360.
    /// </summary>
    private static void Right(ClipBuilder clip) => Cartwheel(clip, pose => pose.Mirrored(), -360);

    /// <summary>
    /// The face stays towards the enemy. It would float if the hips weren't lowest at 70° and 290° and highest at 180°.
    /// </summary>
    private static void Cartwheel(ClipBuilder clip, Func<Pose, Pose> side, double turn)
    {
        var lead = Guard.Hips(-0.1, 0.84, 0).Lean(4, 0, 16).Bend(0, 0, 20).Look(0, 0, 10)
            .LeftHand(-0.8, 0.4, 0.1).RightHand(0.3, 0.9, 0).LeftElbow(0, 0, -1).RightElbow(0, 0, -1)
            .LeftFoot(-0.4, 0, 0, 0, -20).RightFoot(0.24, 0, 0, 30, 10).LeftKnee(-0.6, 0, 1).RightKnee(0.3, 0, 1);
        var star = Guard.Hips(0, 0.95, 0).Lean(0, 0).Bend(0, 0).Look(-14, 0)
            .LeftHand(-0.26, 0.95, 0.04).RightHand(0.26, 0.95, 0.04).LeftElbow(0, 0, -1).RightElbow(0, 0, -1)
            .LeftFoot(-0.52, 0.14, 0, 50, -10).RightFoot(0.52, 0.14, 0, 50, 10).LeftKnee(-0.1, 0, 1)
            .RightKnee(0.1, 0, 1);

        var land = Guard.Hips(0, 0.66, 0).Bend(20, 0)
            .LeftHand(-0.7, 0.1, 0.3).RightHand(0.5, 0.3, 0.3)
            .LeftFoot(-0.3, 0.02, 0.06, 10, 0).RightFoot(0.34, 0, -0.06, 0, 30);

        // The heights match on both sides of 180°: -0.26 at 72° and 290°, 0 at 126° and 234°. Only
        // the last key skips side, since both directions end in the same guard, and so it needs
        // turn with the right sign to carry on from the key before.
        Marked(clip, stop: 0.4, end: 0.4)
            .From(Guard)
            .Key(0.05, InOut, side(lead))
            .Key(0.115, In, side(star.Tip(0, 0, 72).Up(-0.26)))
            .Key(0.175, Flow, side(star.Tip(0, 0, 126).Up(0)))
            .Key(0.225, Flow, side(star.Tip(0, 0, 180).Up(0.14)))
            .Key(0.275, Flow, side(star.Tip(0, 0, 234).Up(0)))
            .Key(0.335, Flow, side(star.Tip(0, 0, 290).Up(-0.26)))
            .Key(0.4, Flow, side(land.Tip(0, 0, 360)))
            .Key(0.6, InOut, Guard.Tip(0, 0, turn));
    }

    private static void Air(ClipBuilder clip)
    {
        // He is still off the floor, so the clip leaves from and returns to the falling pose
        // instead of the guard.
        var air = AirMoves.Falling;
        var tuck = Ball.Bend(40, 0).Look(30, 0).LeftHand(-0.16, -0.52, 0.4).RightHand(0.16, -0.52, 0.4);

        // The movement stops at 0.3 but the evasion holds until 0.42, when he is at 350° and
        // almost upright.
        Marked(clip, stop: 0.3, end: 0.42)
            .From(air)
            .Key(0.1, InOut, tuck.Tip(40).Up(0.04))
            .Key(0.2, Flow, tuck.Tip(150).Up(0.08))
            .Key(0.3, Flow, tuck.Tip(262).Up(0.06))
            .Key(0.42, Flow, air.Tip(350))
            .Key(0.52, InOut, air.Tip(360));
    }

    /// <summary>He is away in the very frame of the press, and runs on as soon as he has landed.</summary>
    private static ClipBuilder Marked(ClipBuilder clip, double stop, double end) => clip
        .On(0, START_EVASION).On(0, START_MOVE).On(stop, STOP_MOVE).On(end, STOP_EVASION).Lasts(end + 0.02).Strike();
}
