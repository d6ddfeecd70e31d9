using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Running through enemies: each charge is a start, a loop whose root motion is the run, and a stop.</summary>
internal static class ChargeMoves
{
    // Where a foot comes down and where it leaves the floor, as seen from the running body.
    private const double Touch = 0.3, PushOff = -0.46;

    // Just off the floor, or the foot that stands would be lifted as for a step.
    private const double Sole = 0.011;

    public static MoveFamily Family => new("charges", Guard)
    {
        Face = Expression.Shout,
        [Move.ShieldChargeStart] = clip => Start(clip, BehindShield, 0.16).Heard(0, Sfx.CryEffort),
        [Move.ShieldCharge] = clip => Run(clip, BehindShield, BehindShield.RightHand(0.3, -0.5, 0.1), 9, 0.2, FloorEffects.Step),
        [Move.ShieldChargeStop] = clip => Stop(clip, BehindShield),
        [Move.BullRunStart] = clip => Start(clip, HeadDown, 0.28).Heard(0, Sfx.CryBrute),
        [Move.BullRun] = clip => Run(clip, HeadDown, HeadDown.Mirrored(), 7.5, 0.23, FloorEffects.Land, Sfx.MoveLanding),
        [Move.BullRunStop] = clip => Stop(clip, HeadDown),
        [Move.SprintStart] = clip => Start(clip, ArmsBack, 0.1).Heard(0, Sfx.FireBurst),
        [Move.Sprint] = clip => Run(clip, ArmsBack, ArmsBack.Mirrored(), 14, 0.14, FloorEffects.Step).Trailing(0, SlamEffects.Flames),
        [Move.SprintStop] = clip => Stop(clip, ArmsBack),
    };

    private static Pose Guard => Stances.Light;

    private static Pose BehindShield => Guard.Lean(26, 30).Bend(12, 14).Look(4, 0)
        .LeftHand(0.1, 0, 0.9).RightHand(0.3, -0.4, -0.44).RightElbow(0.5, 0.3, -1);

    private static Pose HeadDown => Guard.Lean(36, 10).Bend(22, 12).Look(26, 0)
        .LeftHand(-0.3, -0.24, 0.6).RightHand(0.56, -0.4, -0.4).LeftElbow(-1, -0.4, -0.2).RightElbow(0.8, 0.4, -1);

    private static Pose ArmsBack => Guard.Lean(48, 5).Bend(10, 5).Look(-4, 0)
        .LeftHand(-0.34, -0.06, -0.9).RightHand(0.34, 0.04, -0.92).LeftElbow(-0.4, 1, 0).RightElbow(0.4, 1, 0);

    private static ClipBuilder Start(ClipBuilder clip, Pose upper, double length) =>
        clip.From(Guard).Key(length, Out, upper.Hips(0.02, 0.62, -0.14)).Shown(length * 0.8, FloorEffects.Jump).Hold().Strike();

    /// <param name="clip">Becomes a loop of two steps.</param>
    /// <param name="onRight">The upper body while the right foot stands.</param>
    /// <param name="onLeft">The same for the left foot.</param>
    /// <param name="speed">In leg lengths a second. A foot that stands moves back exactly as fast.</param>
    /// <param name="step">Seconds from one foot to the other.</param>
    /// <param name="dust">Raised by each step.</param>
    /// <param name="sound">Of each step.</param>
    private static ClipBuilder Run(
        ClipBuilder clip, Pose onRight, Pose onLeft, double speed, double step, EffectRecipe dust, string sound = Sfx.StepConcrete)
    {
        var standing = (Touch - PushOff) / speed;
        clip.From(Landing(onRight));
        foreach (var (at, side) in new (double, Func<Func<Pose, Pose>, Pose>)[]
        {
            (0, legs => legs(onRight)), (step, legs => legs(onLeft.Mirrored()).Mirrored()),
        })
        {
            clip.Key(at + standing, Linear, side(Pushing))
                .Key(at + (standing + step) / 2, Out, side(Flying))
                .Key(at + step, In, at == 0 ? Landing(onLeft.Mirrored()).Mirrored() : Landing(onRight))
                .Heard(at, sound).Shown(at, dust);
        }

        return clip.Root(2 * step, 2 * step * speed, easing: Linear).Carried().Loop().Strike();
    }

    private static Pose Landing(Pose upper) => upper.Hips(0, 0.8, 0).LeftKnee(-0.1, 0, 1).RightKnee(0.1, 0, 1)
        .RightFoot(0.11, Sole, Touch, 0, 4).LeftFoot(-0.12, 0.44, -0.44, 80, 0);

    private static Pose Pushing(Pose upper) => Landing(upper).RightFoot(0.11, Sole, PushOff, 50, 4).LeftFoot(-0.12, 0.36, 0.2, 30, 0);

    private static Pose Flying(Pose upper) =>
        Landing(upper).RightFoot(0.12, 0.3, -0.7, 86, 4).LeftFoot(-0.12, 0.22, 0.5, 0, 0).Up(0.07);

    /// <summary>A last bound, then he digs the front foot in.</summary>
    private static void Stop(ClipBuilder clip, Pose upper)
    {
        var braced = Guard.Go(0.9).Hips(0, 0.58, 0.74).Lean(4, 44).Bend(20, 0).RightHand(0.7, 0, -0.3).LeftHand(-0.2, -0.1, 0.7);

        clip.From(Flying(upper))
            .Key(0.12, Linear, braced.Hips(0, 0.74, 0.6).Lean(-12, 40))
            .Key(0.24, Out, braced)
            .Key(0.5, InOut, Guard.Go(0.9))
            .Root(0.18, 0.9, easing: Out).Heard(0.12, Sfx.MoveLanding).Shown(0.12, FloorEffects.Dash).Lasts(0.24).Strike();
    }
}
