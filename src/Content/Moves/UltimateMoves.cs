using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>The ultimates. Each is a chain of clips, since all hits of one clip do the same.</summary>
internal static class UltimateMoves
{
    public static IEnumerable<MoveFamily> Families => [Light, Acrobat, Heavy];

    private static MoveFamily Light => new("light ultimates", Stances.Light)
    {
        Face = Expression.Shout,
        [Move.CatRoar] = clip => Showpiece(clip, 0, 0.56).On(0.4, CHECK_FOR_HIT).Announced(0.4).CutsIn(Move.CatRoar),
        [Move.CatFlurry] = clip => Showpiece(clip, 0.56, 1.26),
        [Move.CatUppercut] = clip => Showpiece(clip, 1.26, 1.64).Shown(0.24, FloorEffects.Jump),
        [Move.CatSlam] = clip => Showpiece(clip, 1.64, 2.6).Shown(0.44, UltimateEffects.ClawStorm).Heard(0.44, Sfx.HitGround)
            .CutsBack(0.8),
        [Move.LineSalute] = Salute,
        [Move.LineShield] = clip => Advance(clip.Replay(LightMoves.Family[Move.Jab], speed: 0.7, until: 0.3), 0.22),
        [Move.LineFist] = clip => Advance(clip.Replay(LightMoves.Family[Move.Cross], speed: 0.8, until: 0.33), 0.23),
        [Move.LineCharge] = clip => Advance(clip.Replay(SpecialMoves.Family[Move.PowerStrike], speed: 1.15, until: 1), 0.52)
            .Shown(0.52, FloorEffects.Shock).Heard(0.52, Sfx.HitGround).CutsBack(0.8),
        [Move.DemolitionLeap] = clip => clip.Replay(SpecialMoves.Family[Move.GroundSlam], speed: 0.85, until: 1.05)
            .Shown(0.25, FloorEffects.Land).Shown(0.73, UltimateEffects.Demolition).Heard(0.73, Sfx.GrenadeExplosion).CutsBack(1),
        [Move.NovaIgnition] = clip => Showpiece(clip, 0, 0.56, speed: 1.4).On(0.29, CHECK_FOR_HIT).Announced(0.29)
            .CutsIn(Move.NovaIgnition),
        [Move.NovaFlurry] = Flurry,
        [Move.NovaBurst] = Burst,
    };

    private static MoveFamily Acrobat => new("acrobat ultimates", Stances.Acrobat)
    {
        Face = Expression.Shout,
        [Move.OvationBow] = Bow,
        [Move.OvationWheel] = clip => clip.Replay(AcrobatMoves.Family[Move.WheelKick], speed: 1.6, until: 0.54)
            .Shown(0.15, UltimateEffects.CircusRing),
        [Move.OvationSomersault] = clip => clip.Replay(AcrobatMoves.Family[Move.SomersaultKick], speed: 1.25, until: 0.78)
            .Shown(0.26, UltimateEffects.CircusRing),
        [Move.OvationFinale] = Finale,
    };

    private static MoveFamily Heavy => new("heavy ultimates", Stances.Heavy)
    {
        Face = Expression.Shout,
        [Move.DemolitionRoar] = Roar,
        [Move.DemolitionPound] = clip => clip.Replay(HeavyMoves.Family[Move.Hammer], speed: 1.2, until: 0.66)
            .Shown(0.41, UltimateEffects.Rubble).Heard(0.41, Sfx.HitGround),
    };

    private static ClipBuilder Showpiece(ClipBuilder clip, double from, double until, double speed = 1) =>
        clip.Replay(ShowpieceMoves.Family[Move.Ultimate], speed, from, until);

    /// <summary>The blow in the fanfare comes a quarter of a second after its start.</summary>
    private static ClipBuilder Announced(this ClipBuilder clip, double climax) =>
        clip.Heard(climax - 0.25, Sfx.PowerUltimate).Shown(0.01, BodyEffects.Power).Shown(climax, BodyEffects.PowerSplash);

    private static ClipBuilder Advance(ClipBuilder clip, double contact) =>
        clip.Trailing(contact - 0.05, UltimateEffects.BattleLine).Heard(contact - 0.05, Sfx.AirDash);

    /// <summary>To attention with the fist in the air, then the foot comes down.</summary>
    private static void Salute(ClipBuilder clip)
    {
        var guard = Stances.Light;
        var tall = guard.Hips(0, 0.97, -0.1).Lean(-4, 14).Bend(-10, -6).Look(-14, 0)
            .RightHand(0.14, 0.96, 0.1).RightElbow(1, -0.3, 0).LeftFoot(-0.18, 0.4, 0.24, 10, 8);
        var planted = guard.Hips(0, 0.68, 0.04).Lean(14, 30).Bend(14, 4).RightHand(0.4, -0.3, -0.2);

        clip.From(guard).Key(0.22, Out, tall).Key(0.32, Linear, tall.Look(-18, 0)).Key(0.4, In, planted).Key(0.56, Out, planted)
            .Key(0.8, InOut, guard).On(0.4, CHECK_FOR_HIT).Announced(0.4).CutsIn(Move.LineSalute).Lasts(0.56).Strike();
    }

    /// <summary>Both fists in turn, eleven times a second.</summary>
    private static void Flurry(ClipBuilder clip)
    {
        const int blows = 10;
        const double gap = 0.09;
        var guard = Stances.Light;
        var low = guard.Hips(0, 0.76, 0.1).LeftElbow(-1, -0.5, 0).RightElbow(1, -0.4, 0);
        clip.From(guard).Strike();
        for (var i = 1; i <= blows; i++)
        {
            var (time, height) = (i * gap, i % 3 * 0.16 - 0.1);
            var pose = i % 2 == 1
                ? low.Lean(12, 40).Bend(10, 24).LeftHand(0.12, height, 1).RightHand(0.1, -0.1, 0.2)
                : low.Lean(14, 0).Bend(12, -34).RightHand(-0.14, height, 1).LeftHand(-0.1, -0.1, 0.2);
            clip.Key(time, In, pose).On(time, CHECK_FOR_HIT);
            if (i % 2 == 1) clip.Trailing(time, UltimateEffects.Embers);
        }

        clip.Key(1.2, InOut, guard).Lasts(1.02);
    }

    /// <summary>Curls up in the air while the light falls into him, then flies open like a star.</summary>
    private static void Burst(ClipBuilder clip)
    {
        var guard = Stances.Light;
        var crouch = guard.Hips(0, 0.6, 0).Lean(26, 8).Bend(26, 0).LeftHand(-0.3, -0.5, -0.3).RightHand(0.3, -0.5, -0.3);
        var ball = guard.Hips(0, 0.9, 0).Lean(16, 0).Bend(44, 0).Look(50, 0).LeftHand(0.36, -0.1, 0.36).RightHand(-0.36, -0.1, 0.36)
            .LeftFoot(-0.1, 0.56, 0.16, 60, 0).RightFoot(0.1, 0.56, 0.16, 60, 0).LeftKnee(-0.1, 1, 1).RightKnee(0.1, 1, 1).Up(0.5);
        var star = guard.Hips(0, 0.98, 0).Lean(-8, 0).Bend(-20, 0).Look(-30, 0).LeftHand(-0.78, 0.6, 0).RightHand(0.78, 0.6, 0)
            .LeftFoot(-0.56, 0.14, -0.08, 60, -20).RightFoot(0.56, 0.14, -0.08, 60, 20).Up(0.66);

        clip.From(guard).Key(0.1, Out, crouch).Key(0.28, Out, ball).Key(0.5, Linear, ball.Up(0.62)).Key(0.56, Snap, star)
            .Key(0.82, Linear, star.Up(0.6)).Key(1.02, In, crouch).Key(1.26, InOut, guard)
            .On(0.55, CHECK_FOR_HIT).Trailing(0.16, UltimateEffects.Collapse).Heard(0.16, Sfx.FireBurst)
            .Shown(0.54, UltimateEffects.Supernova).Heard(0.54, Sfx.GrenadeExplosion).Heard(1.02, Sfx.MoveLanding)
            .CutsBack(0.9).Lasts(1.1).Strike();
    }

    private static Pose ArmsWide(Pose pose) => pose.Lean(-8, 20).Bend(-16, -16).Look(-22, 0)
        .LeftHand(-0.8, 0.56, 0.1).RightHand(0.8, 0.56, 0.1).LeftElbow(-0.4, -1, 0).RightElbow(0.4, -1, 0);

    /// <summary>A deep bow, and the arms fly open: the show begins.</summary>
    private static void Bow(ClipBuilder clip)
    {
        var guard = Stances.Acrobat;
        var bow = guard.Hips(0.02, 0.8, -0.2).Lean(48, 20).Bend(34, -10).Look(60, 0)
            .RightHand(-0.44, -0.3, 0.3).LeftHand(-0.5, 0.4, -0.74).LeftElbow(-1, 0, 0);
        var open = ArmsWide(guard.Hips(0, 0.9, 0));

        clip.From(guard).Key(0.2, Out, bow).Key(0.3, Linear, bow.Bend(38, -10)).Key(0.4, Snap, open).Key(0.54, Linear, open)
            .Key(0.8, InOut, guard).On(0.38, CHECK_FOR_HIT).Announced(0.38).CutsIn(Move.OvationBow).Lasts(0.54).Strike();
    }

    /// <summary>A straddle jump in a shower of confetti, and down on one knee for the applause.</summary>
    private static void Finale(ClipBuilder clip)
    {
        var guard = Stances.Acrobat;
        var sink = guard.Hips(0, 0.54, -0.04).Lean(24, 12).Bend(22, 0).LeftHand(-0.3, -0.5, -0.4).RightHand(0.3, -0.5, -0.4);
        var straddle = ArmsWide(guard.Hips(0, 0.95, 0)).Lean(0, 0).Bend(-6, 0)
            .LeftFoot(-0.86, 0.72, 0.16, 30, -70).RightFoot(0.86, 0.72, 0.16, 30, 70).LeftKnee(0, 1, 0.3).RightKnee(0, 1, 0.3).Up(0.8);
        var kneel = ArmsWide(guard.Hips(0, 0.52, -0.02)).RightFoot(0.14, 0, -0.4, 60, 20);

        clip.From(sink).Key(0.22, Out, straddle).Key(0.36, Linear, straddle.Up(0.76)).Key(0.56, In, kneel)
            .Key(0.86, Linear, kneel.Look(-28, 10)).Key(1.1, InOut, guard)
            .On(0.2, CHECK_FOR_HIT).Shown(0.18, UltimateEffects.Ovation).Heard(0.18, Sfx.PartyPop).Heard(0.3, Sfx.PartyApplause)
            .CutsBack(0.7).Lasts(0.86).Strike();
    }

    /// <summary>Knocks his gauntlets together twice and flexes.</summary>
    private static void Roar(ClipBuilder clip)
    {
        var guard = Stances.Heavy;
        var apart = guard.Hips(0, 0.8, 0).Lean(10, 0).Bend(16, 0).LeftHand(-0.4, -0.2, 0.56).RightHand(0.4, -0.2, 0.56);
        var together = apart.Bend(24, 0).LeftHand(0.3, -0.2, 0.6).RightHand(-0.3, -0.2, 0.6);
        var flex = apart.Hips(0, 0.88, -0.04).Lean(-4, 0).Bend(-18, 0).Look(-26, 0)
            .LeftHand(-0.5, 0.46, 0.1).RightHand(0.5, 0.46, 0.1).LeftElbow(-1, -0.6, 0).RightElbow(1, -0.6, 0);

        clip.From(guard).Key(0.08, Out, apart).Key(0.15, In, together).Key(0.23, Out, apart).Key(0.3, In, together)
            .Key(0.44, Snap, flex).Key(0.6, Linear, flex.Look(-30, 0)).Key(0.9, InOut, guard)
            .On(0.42, CHECK_FOR_HIT).Heard(0.15, Sfx.HitMetal).Heard(0.3, Sfx.HitMetal).Announced(0.42).CutsIn(Move.DemolitionRoar)
            .Lasts(0.6).Strike();
    }
}
