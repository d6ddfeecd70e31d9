/*
 * Writes the finishers as clips in three families, each with the stance its clips start from. Many
 * key poses are borrowed from ordinary moves through KeyPose, whose time belongs to the borrowed
 * move and not to the clip being written, so retiming a jab or an uppercut has to be followed
 * here. Each CHECK_FOR_HIT stands at the time of a key, the one where the blow arrives, and the
 * two must be moved together. PoweredUp adds the splash and the sound at time 0 and is called by
 * the clips that spend the power, not by Dash or Staple.
 */
using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Finishers from close up. The victim stays on his spot until the last blow, so these stay on theirs.</summary>
internal static class FinisherMoves
{
    public static MoveFamily Light => new("light finisher", Stances.Light)
    {
        Face = Expression.Shout,
        [Move.FinisherDash] = Dash,
        [Move.Accolade] = Accolade,
        [Move.ShootingStar] = ShootingStar,
    };

    public static MoveFamily Acrobat => new("acrobat finisher", Stances.Acrobat)
    {
        Face = Expression.Shout,
        [Move.CurtainCall] = CurtainCall,
    };

    public static MoveFamily Heavy => new("heavy finisher", Stances.Heavy)
    {
        Face = Expression.Shout,
        [Move.PaperworkFold] = Fold,
        [Move.PaperworkStaple] = Staple,
    };

    /// <summary>Attack power is spent as the move begins.</summary>
    internal static ClipBuilder PoweredUp(this ClipBuilder clip) => clip.Shown(0, BodyEffects.PowerSplash).Heard(0, Sfx.PowerUltimate);

    /// <summary>Shoulder first, close to the floor.</summary>
    private static void Dash(ClipBuilder clip)
    {
        // The dart of the dash strike is held from 0.06 to 0.16 with the hips creeping on, so he
        // glides instead of freezing.
        var dart = SpecialMoves.Family.KeyPose(Move.DashStrike, 0.2);
        // The trunk is twisted far round and the left arm folded across, which puts the shoulder
        // in front when the hit is checked at 0.23.
        var ram = Stances.Light.Hips(0, 0.78, 0.16).Lean(22, 62).Bend(14, 20).LeftHand(0.4, -0.2, 0.3).LeftElbow(-0.2, -0.3, 1);

        clip.From(Stances.Light)
            .Key(0.06, Out, dart)
            .Key(0.16, Linear, dart.Hips(0, 0.8, 0.03))
            .Key(0.23, In, ram)
            .Key(0.26, Linear, ram.Hips(0, 0.77, 0.18))
            .On(0.23, CHECK_FOR_HIT).Heard(0, Sfx.AirDash).CutsIn(Move.FinisherDash).Strike();
    }

    /// <summary>A fist brings the victim to his knees. A tap on either shoulder, a solemn pause, and the third one on the head.</summary>
    private static void Accolade(ClipBuilder clip)
    {
        var upright = Stances.Light.Hips(0, 0.97, 0.08).Lean(0, -4).Bend(-4, -8).Look(16, 0)
            .RightHand(0.1, 0.3, 0.72).RightElbow(0.8, -1, 0).LeftHand(0.1, -0.3, 0.4)
            .LeftFoot(-0.2, 0, 0.33, 0, 4).RightFoot(0.22, 0, -0.1, 0, 20).RightKnee(0.3, 0, 1);
        // Both taps use this body. Only the right hand differs, 0.06 and then -0.5 across, one for
        // each shoulder.
        var tap = upright.Hips(0, 0.93, 0.14).Lean(10, -12).Bend(10, -16);
        var raised = upright.Hips(0, 1, 0).Lean(-10, 24).Bend(-18, 16).Look(20, 0).RightHand(0.16, 0.96, -0.16).RightElbow(1, 0.2, 0.4);
        var down = upright.Hips(0, 0.7, 0.2).Lean(30, -18).Bend(28, -26).Look(24, 0).RightHand(-0.2, -0.3, 0.9).RightElbow(1, 0.3, 0);

        // The opening punch is the cross with its hand lowered to -0.3. Between the taps the hand
        // goes up to 0.36, so that it passes over the head and not through it. From 1.2 to 1.36
        // only the spine moves a little, which is the pause; the shock on the floor follows the
        // last hit by 0.05.
        clip.From(Stances.Light)
            .Key(0.09, InOut, LightMoves.Family.KeyPose(Move.Cross, 0.11))
            .Key(0.17, In, LightMoves.Family.KeyPose(Move.Cross, 0.19).RightHand(-0.14, -0.3, 0.9))
            .Key(0.26, Out, LightMoves.Family.KeyPose(Move.Cross, 0.27).RightHand(-0.2, -0.3, 0.9))
            .Key(0.52, InOut, upright)
            .Key(0.64, In, tap.RightHand(0.06, -0.36, 0.92))
            .Key(0.8, Out, upright.RightHand(-0.24, 0.36, 0.72))
            .Key(0.92, In, tap.RightHand(-0.5, -0.34, 0.8))
            .Key(1.2, InOut, raised)
            .Key(1.36, Linear, raised.Bend(-24, 20))
            .Key(1.45, In, down)
            .Key(1.58, Out, down.Hips(0, 0.56, 0.22).Bend(40, -28).RightHand(-0.2, -0.76, 0.6))
            .Key(1.74, Linear, down.Hips(0, 0.57, 0.22).Bend(38, -28).RightHand(-0.2, -0.74, 0.6))
            .Key(2.04, InOut, Stances.Light)
            .On(0.17, CHECK_FOR_HIT).On(0.64, CHECK_FOR_HIT).On(0.92, CHECK_FOR_HIT).On(1.45, CHECK_FOR_HIT)
            .Shown(1.5, FloorEffects.Shock).PoweredUp().CutsIn(Move.FinisherDash).Strike();
    }

    /// <summary>Six punches in half a second, then up behind the fist.</summary>
    private static void ShootingStar(ClipBuilder clip)
    {
        // Jab and cross get the same right foot, or it would jump back and forth with every punch.
        var jab = LightMoves.Family.KeyPose(Move.Jab, 0.16).LeftFoot(-0.2, 0, 0.5).RightFoot(0.22, 0, -0.26, 44, 30);
        var cross = LightMoves.Family.KeyPose(Move.Cross, 0.19).RightFoot(0.22, 0, -0.26, 44, 30);
        var rising = SpecialMoves.Family.KeyPose(Move.Uppercut, 0.4);

        clip.From(Stances.Light).Key(0.08, InOut, LightMoves.Family.KeyPose(Move.Jab, 0.09));
        // Even numbers are jabs and odd ones crosses, at 0.16, 0.26 and so on to 0.66, each with
        // its own hit. The builder is added to in place, so the loop can drop what Key returns.
        for (var i = 0; i < 6; i++) clip.Key(0.16 + i * 0.1, In, i % 2 == 0 ? jab : cross).On(0.16 + i * 0.1, CHECK_FOR_HIT);
        // The height is all in Up: 1.2 at 1.26, a short hang at 1.16, then down to 0.1 and into
        // the crouch at 1.58. The landing sound at 1.52 comes just before the crouch, so it must
        // move with these keys.
        clip.Key(0.82, InOut, SpecialMoves.Family.KeyPose(Move.Uppercut, 0.18))
            .Key(0.94, Linear, SpecialMoves.Family.KeyPose(Move.Uppercut, 0.18).Hips(0.06, 0.5, 0))
            .Key(1.02, In, SpecialMoves.Family.KeyPose(Move.Uppercut, 0.28))
            .Key(1.26, Out, rising.Up(1.2))
            .Key(1.34, Linear, rising.Up(1.16))
            .Key(1.5, In, AirMoves.Falling.Up(0.1))
            .Key(1.58, Out, Stances.Light.Hips(0, 0.58, 0).Bend(30, 4).Look(-30, 0).RightHand(0.4, 0, 0.4))
            .Key(1.84, InOut, Stances.Light)
            .On(1.02, CHECK_FOR_HIT).Shown(1, BodyEffects.PowerSplash).Heard(1, Sfx.FireBurst)
            .Heard(1.52, Sfx.MoveLanding).PoweredUp().CutsIn(Move.FinisherDash).CutsBack(1.3).Strike();
    }

    /// <summary>Palm, two kicks without putting the foot down, a somersault, and a bow while the victim falls.</summary>
    private static void CurtainCall(ClipBuilder clip)
    {
        // The side kick serves twice. Its foot is set anew for each, at 0.86 and at 1.4, and he
        // goes back to the chambered leg in between, so the foot never comes down.
        var (chambered, kick) = (Act(Move.SideKick, 0.14), Act(Move.SideKick, 0.23));
        var ta = Stances.Acrobat.Hips(0, 0.97, 0).Lean(-4, 0).Bend(-10, 0).Look(-14, 0)
            .LeftHand(-0.8, 0.56, 0.1).RightHand(0.8, 0.56, 0.1).LeftElbow(-0.3, -1, 0).RightElbow(0.3, -1, 0)
            .LeftFoot(-0.14, 0, 0.14, 0, -6).RightFoot(0.16, 0, -0.06, 0, 14).LeftKnee(-0.3, 0, 1).RightKnee(0.3, 0, 1);
        var bow = ta.Hips(0, 0.88, -0.14).Lean(46, 0).Bend(30, 0).Look(64, 0)
            .LeftHand(-0.86, 0.34, -0.36).RightHand(-0.42, -0.36, -0.06).RightElbow(1, -0.3, 0.4);

        // The somersault keeps its own pace: each of its keys comes 0.76 later than in the
        // borrowed move, 0.16 at 0.92 and 0.69 at 1.45. Shift them all by the same amount,
        // together with the hit at 1.1, the landing sound and both Root times.
        clip.From(Stances.Acrobat)
            .Key(0.1, InOut, Act(Move.Palm, 0.12))
            .Key(0.17, In, Act(Move.Palm, 0.2))
            .Key(0.24, Out, Act(Move.Palm, 0.3))
            .Key(0.38, InOut, chambered)
            .Key(0.45, In, kick.LeftFoot(0.02, 0.86, 1.04, 0, 92, -62))
            .Key(0.56, InOut, chambered)
            .Key(0.64, In, kick.LeftFoot(0.02, 1.4, 0.94, 0, 92, -62))
            .Key(0.72, Out, kick.LeftFoot(0.02, 1.42, 0.96, 0, 92, -62))
            .Key(0.92, InOut, Act(Move.SomersaultKick, 0.16))
            .Key(1.01, In, Act(Move.SomersaultKick, 0.25))
            .Key(1.1, Flow, Act(Move.SomersaultKick, 0.34))
            .Key(1.23, Flow, Act(Move.SomersaultKick, 0.47))
            .Key(1.34, Flow, Act(Move.SomersaultKick, 0.58))
            .Key(1.45, Flow, Act(Move.SomersaultKick, 0.69))
            .Key(1.62, Out, Landed(ta))
            .Key(1.84, InOut, Landed(bow))
            .Key(2, Linear, Landed(bow.Bend(34, 0)))
            .Key(2.24, InOut, Landed(Stances.Acrobat))
            .On(0.17, CHECK_FOR_HIT).On(0.45, CHECK_FOR_HIT).On(0.64, CHECK_FOR_HIT).On(1.1, CHECK_FOR_HIT)
            .Root(1.01, 0).Root(1.46, -0.36, easing: Linear).Heard(1.45, Sfx.MoveLanding).PoweredUp()
            .CutsIn(Move.FinisherDash).CutsBack(1.4).Strike();

        static Pose Act(string move, double time) => AcrobatMoves.Family.KeyPose(move, time);
        // The somersault leaves him 0.36 further back and turned once. Each later pose needs both,
        // or he would slide forward and unwind; the distance is the same as in the last Root.
        static Pose Landed(Pose pose) => pose.Go(-0.36).Tip(-360);
    }

    /// <summary>
    /// One pose of the gut punch is used twice with the hand lowered, first at -0.36 for the hit
    /// and then at -0.26, so the fist lifts a little after it lands.
    /// </summary>
    private static void Fold(ClipBuilder clip) => clip.From(Stances.Heavy)
        .Key(0.16, InOut, HeavyMoves.Family.KeyPose(Move.GutPunch, 0.22))
        .Key(0.25, In, HeavyMoves.Family.KeyPose(Move.GutPunch, 0.33).RightHand(-0.1, -0.36, 0.8))
        .Key(0.34, Out, HeavyMoves.Family.KeyPose(Move.GutPunch, 0.33).RightHand(-0.1, -0.26, 0.84))
        .Key(0.52, InOut, Stances.Heavy)
        .On(0.25, CHECK_FOR_HIT).PoweredUp().CutsIn(Move.FinisherDash).Strike();

    /// <summary>One hand holds the sheet, the other fist comes down on it.</summary>
    private static void Staple(ClipBuilder clip)
    {
        var raised = Stances.Heavy.Hips(0, 0.94, 0.04).Lean(2, 20).Bend(0, 14).Look(24, 0)
            .LeftHand(0.2, -0.44, 0.8).RightHand(0.1, 0.86, 0.1).RightElbow(1, 0.2, 0.4);
        // Built on raised, so the left hand keeps its place on the sheet while the body and the
        // right fist come down.
        var down = raised.Hips(0, 0.76, 0.14).Lean(20, -10).Bend(22, -16).RightHand(-0.24, -0.3, 0.86).RightElbow(1, 0, -0.2);

        // No key leads back to the stance. The clip ends bent over the sheet, and whatever plays
        // next takes over from there.
        clip.From(Stances.Heavy)
            .Key(0.15, InOut, raised)
            .Key(0.23, In, down)
            .Key(0.34, Out, down.Hips(0, 0.72, 0.14).RightHand(-0.24, -0.44, 0.8))
            .On(0.23, CHECK_FOR_HIT).Strike();
    }
}
