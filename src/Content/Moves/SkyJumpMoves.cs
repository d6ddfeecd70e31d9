/*
 * Builds the clips of two jumps, each in three parts: a crouch shared by both, a flight, and a
 * landing that strikes. The parts are joined by poses: the crouch ends in Squat, where both
 * flights begin, and each landing begins in the pose its flight ends in. Change such a pose only
 * through its shared property, or the figure jumps at the seam. The flights compute their main
 * keys from Rise and Hang, while the keys between them are plain times that must stay in order.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// Jumps from high above. A flight rises for the first 35 % of its clip, hangs until 80 % and then drops; the skill carries the body.
/// </summary>
internal static class SkyJumpMoves
{
    /// <summary>
    /// Shares of the flight, not times; together they make 1. In Cannonball, 1.3 long, the rise
    /// ends at 0.455 and the hang at 1.04, which leaves 0.26 for the drop.
    /// </summary>
    public const float Rise = 0.35f, Hang = 0.45f, Drop = 0.2f;

    public static MoveFamily Family => new("sky jumps", Guard)
    {
        Face = Expression.Shout,
        [Move.SkyCrouch] = Crouch,
        [Move.Cannonball] = Cannonball,
        [Move.CannonballLanding] = CannonballLanding,
        [Move.Meteor] = Meteor,
        [Move.MeteorLanding] = MeteorLanding,
    };

    private static Pose Guard => Stances.Light;

    private static Pose Squat => AirMoves.Crouch.Hips(0.02, 0.46, -0.08).Lean(38, 10).Look(-40, 0);

    /// <summary>
    /// Ball and Stomping start from this pose and replace only some of its parts, so a change here
    /// shows in them too: Ball keeps its hips, Stomping its elbows.
    /// </summary>
    private static Pose Rocket => AirMoves.Afloat.Hips(0, 0.99, 0).Lean(0, 0).Bend(-8, 0).Look(-40, 0)
        .LeftHand(-0.2, -0.94, -0.1).RightHand(0.04, 0.99, 0.06).LeftElbow(-1, 0, -0.4).RightElbow(1, 0, 0)
        .LeftFoot(-0.08, 0.02, -0.04, 70, 0).RightFoot(0.08, 0.1, -0.08, 74, 0);

    private static Pose Ball => Rocket.Lean(6, 0).Bend(40, 0).Look(44, 0)
        .LeftHand(0, -0.46, 0.56).RightHand(0, -0.46, 0.56).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
        .LeftFoot(-0.16, 0.56, 0.3, 40, 0).RightFoot(0.16, 0.56, 0.3, 40, 0).LeftKnee(-0.3, 0.6, 1).RightKnee(0.3, 0.6, 1);

    private static Pose Stomping => Rocket.Hips(0, 0.9, 0).Lean(6, 0).Bend(-12, 0).Look(40, 0)
        .LeftHand(-0.5, 0.8, 0).RightHand(0.5, 0.8, 0)
        .LeftFoot(-0.34, 0.04, 0.14, 0, -16).RightFoot(0.34, 0.04, -0.1, 0, 20).LeftKnee(-0.7, 0, 1).RightKnee(0.7, 0, 1);

    /// <summary>
    /// Stands on both feet and the right hand, with the left arm thrown up behind. It ends the
    /// flight of Meteor and is also the pose its landing settles in.
    /// </summary>
    private static Pose ThreePoints => Guard.Hips(0, 0.36, -0.06).Lean(46, -8).Bend(34, -16).Look(30, 0)
        .RightHand(-0.04, -0.97, 0.2).RightElbow(1, 0.2, -0.3).LeftHand(-0.7, 0.24, -0.56).LeftElbow(-0.4, 1, 0)
        .LeftFoot(-0.3, 0, 0.28, 6, -10).RightFoot(0.24, 0, -0.44, 64, 10).LeftKnee(-0.6, 0.2, 1).RightKnee(0.2, -0.5, 1);

    private static void Crouch(ClipBuilder clip) => clip.From(Guard).Key(0.2, Out, Squat).Hold().Strike();

    private static void Cannonball(ClipBuilder clip)
    {
        const double length = 1.3;
        var rising = Rocket.LeftHand(-0.3, 0.92, 0.1).RightHand(0.3, 0.92, 0.1);

        // The somersault runs through 80, 240 and 360 degrees. The stomp keeps the 360, since
        // leaving it out would turn the figure all the way back during the drop. The fixed keys at
        // 0.62 and 0.8 have to stay between 0.455 and 1.04, and the rush of air at 1.05 follows
        // the start of the drop.
        clip.From(Squat)
            .Key(0.1, Out, rising)
            .Key(Rise * length, Linear, rising.Bend(-16, 0))
            .Key(0.62, Flow, Ball.Tip(80))
            .Key(0.8, Flow, Ball.Tip(240))
            .Key((Rise + Hang) * length, Flow, Ball.Tip(360))
            .Key(length, Out, Stomping.Tip(360))
            .Heard(0, Sfx.CryBrute).Heard(0, Sfx.MoveJump).Heard(1.05, Sfx.AirDash).Shown(0, FloorEffects.Land).Hold().Strike();
    }

    private static void CannonballLanding(ClipBuilder clip)
    {
        var deep = Stomping.Hips(0, 0.38, -0.04).Lean(40, 0).Bend(40, 0).Look(20, 0).LeftHand(-0.2, -0.9, 0.34).RightHand(0.2, -0.9, 0.34)
            .LeftFoot(-0.34, 0, 0.14, 10, -16).RightFoot(0.34, 0, -0.1, 20, 20);
        Land(clip.From(Stomping), deep, 0.34).Heard(0, Sfx.HitGround);
    }

    private static void Meteor(ClipBuilder clip)
    {
        const double length = 1;
        var spread = Rocket.Bend(-24, 0).Look(0, 0).LeftHand(-0.94, 0.2, -0.2).RightHand(0.94, 0.2, -0.2)
            .RightFoot(0.1, 0.4, -0.34, 84, 0);

        // The second angle of Tip makes one full turn during the rise and is then kept at 360 so
        // that it doesn't unwind. The first tips the body over to 138 for the dive and comes back
        // to 20 just before the floor. With a length of 1 the drop starts at 0.8; the fire is
        // heard at 0.74 and trails from 0.72, a little ahead of it.
        clip.From(Squat)
            .Key(0.06, Out, Rocket)
            .Key(Rise * length, Out, Rocket.Tip(0, 360))
            .Key(0.54, InOut, spread.Tip(30, 360))
            .Key(0.7, InOut, spread.RightHand(0.4, 0.1, -0.5).Tip(80, 360))
            .Key((Rise + Hang) * length, In, Rocket.Tip(132, 360))
            .Key(0.94, Linear, Rocket.Tip(138, 360))
            .Key(length, In, ThreePoints.Tip(20, 360).Up(0.2))
            .Heard(0, Sfx.MissileLaunch).Heard(0.74, Sfx.FireBurst).Shown(0, FloorEffects.Jump)
            .Trailing(0, SlamEffects.Flames).Trailing(0.72, SlamEffects.Flames).Hold().Strike();
    }

    private static void MeteorLanding(ClipBuilder clip) =>
        Land(clip.From(ThreePoints.Up(0.1)), ThreePoints, 0.26).Heard(0, Sfx.GrenadeExplosion);

    /// <summary>
    /// Shared end of both jumps. The hit is at 0, since the flight has already brought the body
    /// down, and the figure sinks into the pose only by 0.05, so rest must be later than that. With
    /// a rest of 0.34 the figure is back in Guard at 0.68 and Lasts is given 0.5; with 0.26 these
    /// are 0.6 and 0.42.
    /// </summary>
    private static ClipBuilder Land(ClipBuilder clip, Pose down, double rest) => clip
        .Key(0.05, Out, down)
        .Key(rest, Out, down.Look(-6, 0))
        .Key(rest + 0.34, InOut, Guard)
        .On(0, CHECK_FOR_HIT).Lasts(rest + 0.16).Strike();
}
