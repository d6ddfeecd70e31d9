using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Sending an enemy up and keeping it there. The blows in the air start from <see cref="AirMoves.Afloat"/>.</summary>
internal static class JuggleMoves
{
    public static MoveFamily Family => new("juggling", Guard)
    {
        Face = Expression.Shout,
        [Move.TumbleIn] = TumbleIn,
        [Move.CancanKick] = CancanKick,
        [Move.AirSpinKick] = AirSpinKick,
        [Move.AirDescent] = AirDescent,
    };

    public static MoveFamily Victims => new("juggled", Stances.Light)
    {
        Face = Expression.Hurt,
        [Move.LaunchedHigh] = LaunchedHigh,
        [Move.HitAloft] = HitAloft,
        [Move.HitDown] = HitDown,
    };

    private static Pose Guard => Stances.Acrobat;

    private static Pose Squat => Guard.Hips(0, 0.56, -0.1).Lean(26, 14).Bend(22, 0).Look(-8, 0)
        .LeftHand(0.3, -0.3, 0.5).RightHand(-0.3, -0.34, 0.5).LeftElbow(-1, 0, 0).RightElbow(1, 0, 0)
        .LeftFoot(-0.12, 0, 0.16, 6, 0).RightFoot(0.14, 0, -0.36, 40, 16).LeftKnee(-0.3, 0, 1).RightKnee(0.3, 0, 1);

    private static Pose Adrift => Stances.Light.Hips(0, 0.98, 0).Lean(-26, 10).Bend(-16, 0).Look(-34, 12)
        .LeftHand(-0.7, 0.36, -0.2).RightHand(0.7, 0.44, -0.16).LeftElbow(-0.5, -0.6, 0.5).RightElbow(0.5, -0.6, 0.5)
        .LeftFoot(-0.16, 0.3, 0.3, 40, 0).RightFoot(0.18, 0.08, 0.1, 60, 10).LeftKnee(-0.1, 0, 1).RightKnee(0.2, 0, 1);

    private static Pose Flailing => Adrift.Lean(-34, -8).Look(-20, -20).LeftHand(-0.6, 0.66, 0.1).RightHand(0.8, 0.1, -0.3)
        .LeftFoot(-0.16, 0.1, 0.16, 60, 0).RightFoot(0.18, 0.36, 0.36, 36, 10);

    /// <summary>A somersault on the spot: the skill carries it to the enemy.</summary>
    private static void TumbleIn(ClipBuilder clip)
    {
        var ball = Squat.Hips(0, 0.8, 0).Lean(20, 0).Bend(60, 0).Look(80, 0).LeftHand(-0.1, -0.5, 0.34).RightHand(0.1, -0.5, 0.34)
            .LeftFoot(-0.12, 0.44, 0.26, 30, 0).RightFoot(0.12, 0.4, 0.22, 40, 0);

        clip.From(Guard)
            .Key(0.07, Flow, ball.Tip(70).Up(0.1))
            .Key(0.15, Flow, ball.Tip(180).Up(0.3))
            .Key(0.22, Flow, ball.Tip(290).Up(0.06))
            .Key(0.28, Flow, Squat.Tip(360))
            .Heard(0, Sfx.AirDash).Shown(0, FloorEffects.Jump).Strike();
    }

    /// <summary>The leg goes up past his own ear, and the arms ask for applause.</summary>
    private static void CancanKick(ClipBuilder clip)
    {
        var hit = Squat.Hips(0, 0.95, 0.1).Lean(-26, -10).Bend(14, 0).Look(-6, 0)
            .LeftHand(-0.8, 0, 0.1).RightHand(0.8, -0.1, -0.1).LeftElbow(-0.4, -1, -0.3).RightElbow(0.4, -1, -0.3)
            .LeftFoot(-0.12, 0, 0.16, 26, -16).RightFoot(0.04, 1.2, 1.02, -30, 0).RightKnee(0.1, 1, 0.2);
        var split = hit.Hips(0, 0.99, 0.16).Lean(-44, -14).Bend(20, 0).Look(-44, 0)
            .LeftHand(-0.86, 0.44, -0.2).RightHand(0.86, 0.44, -0.24)
            .LeftFoot(-0.12, 0, 0.16, 52, -16).RightFoot(0.06, 1.92, 0.42, -90, 0).RightKnee(0.1, 0.5, -1);

        clip.From(Squat)
            .Key(0.08, Out, Squat.Hips(0, 0.52, -0.06))
            .Key(0.18, In, hit)
            .Key(0.27, Out, split)
            .Key(0.38, Linear, split.RightFoot(0.06, 1.88, 0.48, -86, 0))
            .Key(0.52, InOut, Squat.Hips(0, 0.72, 0.06).Look(-30, 0).RightFoot(0.14, 0.1, -0.14, 30, 30))
            .Key(0.72, InOut, Guard.Go(0.1))
            .On(0.18, CHECK_FOR_HIT).Root(0.08, 0).Root(0.24, 0.1).Lasts(0.52).Strike();
    }

    private static void AirSpinKick(ClipBuilder clip)
    {
        var afloat = AirMoves.Afloat;
        var star = afloat.Lean(0, 0, 30).Bend(0, 0).LeftHand(-0.9, 0.2, 0).RightHand(0.3, 0, 0.4)
            .LeftFoot(-0.06, 0.44, -0.1, 60, 0).RightFoot(0.98, 1.1, 0.06, 20, 80).RightKnee(0.2, 1, 0.4);

        clip.From(afloat)
            .Key(0.08, InOut, afloat.RightFoot(0.3, 0.6, -0.1, 40, 40).Tip(0, 36))
            .Key(0.18, In, star.Tip(0, -90))
            .Key(0.29, Linear, star.Tip(0, -230))
            .Key(0.44, Out, afloat.Tip(0, -360))
            .On(0.18, CHECK_FOR_HIT).Strike();
    }

    /// <summary>It reports only the time in the air, which is how long the fall takes; the bow on the floor is its recovery.</summary>
    private static void AirDescent(ClipBuilder clip)
    {
        clip.From(AirMoves.Afloat)
            .Key(0.22, InOut, AirMoves.Falling.LeftFoot(-0.12, 0.04, 0.16, 34, 0).RightFoot(0.14, 0.05, -0.36, 40, 12).Up(0.02))
            .Key(0.34, Out, Squat.LeftHand(-0.9, 0.1, 0).RightHand(0.9, 0.1, 0))
            .Key(0.62, InOut, Guard)
            .Heard(0.26, Sfx.MoveLanding).Lasts(0.26).Strike();
    }

    /// <summary>Head over heels, and far enough back not to come down on the one who sent him.</summary>
    private static void LaunchedHigh(ClipBuilder clip)
    {
        var jerked = Adrift.Lean(-14, 8).Bend(-36, 0).Look(-52, 8).LeftHand(-0.4, -0.6, 0.2).RightHand(0.44, -0.56, 0.16)
            .LeftFoot(-0.12, 0.02, 0.1, 60, 0).RightFoot(0.14, 0.1, 0, 66, 10);

        clip.From(Stances.Light)
            .Key(0.06, Snap, jerked)
            .Key(0.2, Flow, Flailing.Tip(-110))
            .Key(0.4, Flow, Adrift.Bend(24, 0).Tip(-270))
            .Key(0.68, Flow, Flailing.Tip(-354))
            .Key(1, InOut, Adrift.Lean(-48, 12).Tip(-360))
            .Root(0.4, -0.5, easing: Out).Carried().Hold().Strike();
    }

    /// <summary>He floats crosswise: upright, the juggler would hide him from the camera.</summary>
    private static void HitAloft(ClipBuilder clip)
    {
        var folded = Adrift.Hips(0, 1.06, -0.24).Lean(22, 0).Bend(40, 0).Look(10, 0).LeftHand(-0.3, -0.1, 0.8).RightHand(0.3, -0.1, 0.8)
            .LeftFoot(-0.16, 0.36, 0.3, 40, 0).RightFoot(0.18, 0.26, 0.2, 50, 10);

        clip.From(Adrift)
            .Key(0.06, Snap, folded.Tip(0, 0, 50).Up(0.3))
            .Key(0.26, Out, Flailing.Tip(0, 0, 80).Up(0.62))
            .Key(0.6, InOut, Adrift.Tip(0, 0, 66).Up(0.26))
            .Hold().Strike();
    }

    /// <summary>Its length is the time that the fall from a juggle takes.</summary>
    private static void HitDown(ClipBuilder clip)
    {
        var spiked = Adrift.Hips(0, 0.5, 0).Lean(-70, 0).Bend(36, 0).Look(-30, 0).LeftHand(-0.4, 0.86, 0.3).RightHand(0.4, 0.86, 0.3)
            .LeftFoot(-0.2, 1.04, 0.56, -20, 0).RightFoot(0.24, 1.14, 0.46, -10, 10).LeftKnee(-0.2, 1, 0.4).RightKnee(0.3, 1, 0.4);

        clip.From(Adrift).Key(0.06, Snap, spiked).Key(0.18, Linear, spiked.Hips(0, 0.4, 0)).Hold().Strike();
    }
}
