using Arena.Game.Units.Animation;
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>An acrobat's leap at the hero. The skill moves the body, so the clips stay in place.</summary>
internal static class LeapMoves
{
    public static MoveFamily Family => new("leap", Guard)
    {
        Face = Expression.Shout,
        [Move.LeapCrouch] = LeapCrouch,
        [Move.FlyingKick] = Kick,
    };

    private static Pose Guard => Stances.Acrobat;

    private static Pose Coiled => Guard.Hips(0, 0.5, -0.08).Lean(40, 14).Bend(24, 4).Look(-10, 0)
        .LeftHand(-0.3, -0.2, -0.8).RightHand(0.3, -0.2, -0.8).LeftElbow(-0.5, 0.6, -1).RightElbow(0.5, 0.6, -1);

    /// <summary>Gets up again by itself when no leap follows.</summary>
    private static void LeapCrouch(ClipBuilder clip) => clip.From(Guard)
        .Key(0.2, InOut, Coiled.Hips(0, 0.58, -0.04))
        .Key(FlyingKick.Crouch + 0.05, Linear, Coiled)
        .Key(FlyingKick.Crouch + 0.4, InOut, Guard)
        .Heard(0.05, Sfx.CrySlim);

    private static void Kick(ClipBuilder clip)
    {
        const double Contact = FlyingKick.Flight - 0.08;
        var tuck = Guard.Hips(0, 0.96, 0).Lean(14, 10).Bend(18, 0).Look(8, 0)
            .LeftHand(-0.7, 0.4, 0.1).RightHand(0.7, 0.4, 0.1)
            .LeftFoot(-0.12, 0.46, -0.06, 60, 0).RightFoot(0.12, 0.54, 0.2, 40, 0).LeftKnee(-0.2, 0.4, 1).RightKnee(0.2, 0.8, 1);
        var kick = tuck.Lean(-30, -24).Bend(16, 10).Look(12, 0)
            .LeftHand(0, 0.1, 0.6).RightHand(0.7, -0.2, -0.6).RightElbow(0.5, 0.4, -1)
            .RightFoot(0.04, 0.86, 0.96, -60, 0).RightKnee(0, 1, 0.2).LeftFoot(-0.1, 0.5, 0.14, 50, 0);

        clip.From(Coiled)
            .Key(0.18, Out, tuck)
            .Key(Contact - 0.14, Linear, tuck.Lean(0, 0))
            .Key(Contact - 0.04, In, kick)
            .Key(Contact + 0.04, Linear, kick.Lean(-26, -28))
            .Key(Contact + 0.2, InOut, Guard.Hips(0, 0.56, 0).Lean(28, 10).Bend(20, 0))
            .Key(Contact + 0.36, Out, Guard.Hips(0, 0.54, 0).Lean(30, 10).Bend(22, 0))
            .Key(Contact + 0.7, InOut, Guard)
            .On(Contact, AnimatorEventsConfig.CHECK_FOR_HIT).Heard(0, Sfx.MoveJump).Heard(Contact + 0.18, Sfx.MoveLanding).Strike();
    }
}
