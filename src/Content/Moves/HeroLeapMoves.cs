/*
 * Builds three leaps, each cut into a crouch, a flight and a strike that are separate clips. They
 * join by shared poses: the crouch ends where the flight starts, and the flight ends where the
 * strike starts, as with OnAllFours and then Coiled for the pounce. A change to one of these poses
 * therefore alters two clips at once, and replacing it in just one of them makes the figure jump.
 * Crouches and flights contain no Root; the strikes do, and all of them travel backwards, away
 * from the enemy.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>
/// Leaps at an enemy, each a crouch, a flight and a strike. The skill carries the body and sets it down touching the enemy,
/// so the strikes keep their hips back.
/// </summary>
internal static class HeroLeapMoves
{
    public static MoveFamily Family => new("leaps", Guard)
    {
        Face = Expression.Shout,
        [Move.PounceCrouch] = clip => Crouch(clip, 0.16, OnAllFours),
        [Move.PounceFlight] = PounceFlight,
        [Move.PounceStrike] = PounceStrike,
        [Move.VisitCrouch] = clip => Crouch(clip, 0.2, AirMoves.Crouch),
        [Move.VisitFlight] = VisitFlight,
        [Move.VisitStrike] = VisitStrike,
        [Move.DropKickCrouch] = clip => Crouch(clip, 0.1, AirMoves.Crouch),
        [Move.DropKickFlight] = DropKickFlight,
        [Move.DropKick] = DropKick,
    };

    private static Pose Guard => Stances.Light;

    /// <summary>
    /// The joint between the crouch and the flight of the pounce. The hands are near the floor and
    /// the hips are down at 0.52.
    /// </summary>
    private static Pose OnAllFours => Guard.Hips(0, 0.52, -0.14).Lean(58, 8).Bend(22, 0).Look(-6, 0)
        .LeftHand(-0.12, -0.86, 0.42).RightHand(0.16, -0.88, 0.3).LeftElbow(-1, 0.2, -0.4).RightElbow(1, 0.2, -0.4);

    /// <summary>
    /// Built on the guard and free of any Tip, so the flight that ends here has to bring the body
    /// upright again.
    /// </summary>
    private static Pose Coiled => Guard.Hips(0.05, 0.5, -0.2).Lean(30, 46).Bend(20, 22).Look(-14, 0)
        .RightHand(0.34, -0.78, -0.2).RightElbow(0.5, 0.3, -1).LeftHand(0, 0, 0.5)
        .LeftFoot(-0.24, 0, 0.12, 10, 0).RightFoot(0.26, 0, -0.36, 36, 40);

    private static Pose ShieldFirst => AirMoves.Afloat.Hips(0, 0.9, -0.2).Lean(34, 40).Bend(22, 14).Look(30, 0)
        .LeftHand(0.1, -0.2, 0.9).RightHand(0.5, 0.4, -0.4).RightElbow(0.7, 0.2, -0.6)
        .LeftFoot(-0.2, 0.12, 0.1, 20, 0).RightFoot(0.22, 0.3, -0.5, 60, 20);

    /// <summary>
    /// The legs are set as if standing, with the feet near height 0. Tip(-86) then lays the whole
    /// figure on its back, which points the boots ahead.
    /// </summary>
    private static Pose BootsFirst => AirMoves.Afloat.Hips(0, 0.95, 0).Lean(0, 30).Bend(34, 0).Look(54, 0)
        .LeftHand(-0.6, -0.3, 0.2).RightHand(0.5, 0.5, -0.4).LeftElbow(-1, 0, -0.4).RightElbow(1, 0, -0.4)
        .LeftFoot(-0.07, 0.02, 0.06, 0, 0).RightFoot(0.09, 0.04, 0.1, 0, 10).LeftKnee(-0.1, 0, 1).RightKnee(0.1, 0, 1)
        .Tip(-86).Up(0.26, -0.56);

    /// <summary>
    /// A single key with Out easing, fast at first and settling into the crouch, then Hold for the
    /// flight to take over. The length is the whole wind-up: 0.16 for the pounce, 0.2 for the
    /// visit, 0.1 for the drop kick.
    /// </summary>
    private static void Crouch(ClipBuilder clip, double length, Pose pose) => clip.From(Guard).Key(length, Out, pose).Hold().Strike();

    private static void PounceFlight(ClipBuilder clip)
    {
        var stretched = AirMoves.Afloat.Hips(0, 0.98, 0).Lean(0, 0).Bend(-16, 0).Look(-50, 0)
            .LeftHand(-0.24, 0.86, 0.42).RightHand(0.24, 0.86, 0.42).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
            .LeftFoot(-0.12, 0.02, -0.1, 70, 0).RightFoot(0.12, 0.14, -0.26, 76, 0)
            .Tip(62).Up(-0.16);
        var gathered = stretched.Bend(30, 0).Look(-20, 0).LeftHand(-0.2, 0.2, 0.8).RightHand(0.5, 0, -0.3)
            .LeftFoot(-0.16, 0.42, 0.34, 20, 0).RightFoot(0.16, 0.4, 0.1, 40, 0).Tip(34).Up(-0.16, -0.1);

        // The body pitches forward to 62, then 84, almost flat. It has to come back through the
        // gathered pose at 34, feet drawn under, to arrive upright in the coil at 0.38.
        clip.From(OnAllFours)
            .Key(0.08, Out, stretched)
            .Key(0.22, Linear, stretched.Tip(84))
            .Key(0.32, InOut, gathered)
            .Key(0.38, In, Coiled)
            .Heard(0, Sfx.AirDash).Shown(0, FloorEffects.Jump).Hold().Strike();
    }

    /// <summary>The claws come up from the floor and take the enemy with them.</summary>
    private static void PounceStrike(ClipBuilder clip)
    {
        // Lifts the hips from 0.5 to 0.94 and the right hand from -0.78 to 0.5, so the blow comes
        // from the legs. The hips stay back at -0.14.
        var hit = Coiled.Hips(-0.02, 0.94, -0.14).Lean(-6, -18).Bend(-10, -26).Look(-24, -4)
            .RightHand(-0.08, 0.5, 0.62).RightElbow(0.7, -1, 0.2).LeftHand(-0.3, -0.4, 0).LeftElbow(-0.6, 0, -1)
            .LeftFoot(-0.24, 0, 0.12, 30, 0).RightFoot(0.26, 0, -0.36, 54, 16).RightKnee(0.3, 0, 1);
        var through = hit.Lean(-12, -34).Bend(-16, -34).Look(-44, -8).RightHand(-0.1, 0.98, 0.14).RightElbow(0.6, -0.4, 0.8)
            .LeftFoot(-0.14, 0, -0.06, 60, 0).RightFoot(0.14, 0.34, 0.06, 50, 0).Up(0.2);

        // The follow-through leaves the ground with Up(0.2). Feet and Root come down together: the
        // landing pose and the -0.2 of travel are both reached at 0.38, so the figure doesn't
        // slide after touching the floor.
        clip.From(Coiled)
            .Key(0.1, In, hit)
            .Key(0.22, Out, through)
            .Key(0.38, In, Guard.Go(-0.2).Hips(0, 0.7, -0.22).Bend(20, 4).Look(-30, 0).RightHand(0.3, 0.1, 0.4))
            .Key(0.6, InOut, Guard.Go(-0.2))
            .On(0.1, CHECK_FOR_HIT).Root(0.1, 0).Root(0.38, -0.2).Shown(0, FloorEffects.Land).Lasts(0.4).Strike();
    }

    private static void VisitFlight(ClipBuilder clip)
    {
        var soaring = AirMoves.Afloat.Lean(-8, 20).Bend(-14, 0).Look(14, 0).RightHand(0.3, 0.9, -0.1).RightElbow(1, 0, 0)
            .LeftFoot(-0.12, 0.5, 0.36, 30, 0).LeftKnee(-0.1, 0.8, 1).RightFoot(0.14, 0.1, -0.3, 76, 10);

        // The second key draws the right arm back to -0.5 and twists the trunk, and the dive to
        // the shield pose starts from there. The weapon sound at 0.38 belongs to that dive, not to
        // the jump.
        clip.From(AirMoves.Crouch)
            .Key(0.12, Out, soaring)
            .Key(0.36, InOut, soaring.Lean(-14, 0).Bend(-22, -16).RightHand(0.4, 0.7, -0.5).RightFoot(0.14, 0.42, -0.44, 84, 10))
            .Key(0.56, In, ShieldFirst)
            .Heard(0, Sfx.MoveJump).Heard(0.38, Sfx.AirWeapon).Shown(0, FloorEffects.Jump).Hold().Strike();
    }

    private static void VisitStrike(ClipBuilder clip)
    {
        var down = ShieldFirst.Hips(0, 0.46, -0.16).Lean(42, 36).Bend(34, 12).Look(34, 0)
            .LeftFoot(-0.24, 0, 0.24, 0, 0).RightFoot(0.24, 0, -0.46, 50, 24);

        // The flight already ends with the shield in front, so the hit is checked at 0.02, before
        // the body has finished dropping at 0.07. The pose then stays low until 0.3, and only from
        // there does the Root go back by 0.5.
        clip.From(ShieldFirst)
            .Key(0.07, Out, down)
            .Key(0.3, Out, down.Hips(0, 0.42, -0.14))
            .Key(0.7, InOut, Guard.Go(-0.5))
            .On(0.02, CHECK_FOR_HIT).Root(0.3, 0).Root(0.64, -0.5)
            .Heard(0.04, Sfx.HitGround).Shown(0.04, FloorEffects.Shock).Lasts(0.48).Strike();
    }

    private static void DropKickFlight(ClipBuilder clip)
    {
        var tucked = BootsFirst.LeftFoot(-0.1, 0.44, 0.26, 20, 0).RightFoot(0.12, 0.4, 0.24, 20, 10).Look(30, 0).Tip(-50).Up(0.1, -0.2);

        // The backward tip grows -50, -72, -86 while the feet stretch out of the tuck, so the last
        // value runs straight into the pose where the strike begins.
        clip.From(AirMoves.Crouch)
            .Key(0.1, Out, tucked)
            .Key(0.22, Linear, tucked.Tip(-72).Up(0.16, -0.36))
            .Key(0.3, In, BootsFirst)
            .Heard(0, Sfx.FireBurst).Shown(0, FloorEffects.Jump).Trailing(0, SlamEffects.Flames).Hold().Strike();
    }

    /// <summary>Pushes off the enemy's chest into a back somersault.</summary>
    private static void DropKick(ClipBuilder clip)
    {
        // Tip and Up are inherited from the boots-first pose, but both keys that use the tuck set
        // their own.
        var ball = BootsFirst.Lean(0, 0).Bend(44, 0).Look(30, 0).LeftHand(-0.14, -0.5, 0.4).RightHand(0.14, -0.5, 0.4)
            .LeftFoot(-0.1, 0.52, 0.3, 40, 0).RightFoot(0.1, 0.54, 0.3, 40, 0);

        // One full backward turn: -86, -96, -200, -310, -360. The last guard keeps Tip(-360)
        // although it looks like 0, because blending to 0 would spin the figure all the way
        // forward again. The travel of -0.7 is Linear, even like a flight, and ends at 0.38, just
        // before the feet are down at 0.4.
        clip.From(BootsFirst)
            .Key(0.07, Out, BootsFirst.Tip(-96).Up(0.3, -0.6))
            .Key(0.2, Flow, ball.Tip(-200).Up(0.5, -0.4))
            .Key(0.32, Flow, ball.Tip(-310).Up(0.14, -0.14))
            .Key(0.4, Linear, Guard.Hips(0, 0.56, 0).Bend(32, 0).LeftHand(-0.5, -0.3, 0.4).RightHand(0.5, -0.3, 0.4).Tip(-360))
            .Key(0.64, InOut, Guard.Tip(-360))
            .On(0.02, CHECK_FOR_HIT).Root(0.05, 0).Root(0.38, -0.7, easing: Linear).Carried()
            .Heard(0.38, Sfx.MoveLanding).Shown(0.38, FloorEffects.Jump).Lasts(0.46).Strike();
    }
}
