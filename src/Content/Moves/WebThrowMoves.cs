using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Somebody on the line is dragged in, swung round and round, and let go. The skill moves the body.</summary>
internal static class WebThrowMoves
{
    public static MoveFamily Family => new("web throw", Guard)
    {
        [Move.WebThrowPull] = Pull,
        [Move.WebThrowSpin] = Spin,
        [Move.WebThrowTurn] = Turn,
        [Move.WebThrow] = Throw,
    };

    private const float TurnTime = 0.56f;

    private static Pose Guard => Stances.Light;

    private static Pose Sling => WhirlTrack.Start.Hips(0.06, 0.78, -0.16).Lean(-8, 50).Bend(4, 44, -8).Look(2, 10)
        .LeftHand(0.8, 0.3, -0.1).RightHand(0.5, 0.36, -0.56).LeftElbow(-0.2, -0.6, 1).RightElbow(0.6, -0.4, -1);

    private static void Pull(ClipBuilder clip)
    {
        var drag = WebMoves.Grip.Hips(0.06, 0.74, -0.18).Lean(-12, 20).Bend(6, 10)
            .LeftHand(0.2, 0.04, 0.76).RightHand(-0.12, -0.04, 0.64);

        clip.From(WebMoves.Grip)
            .Key(0.16, InOut, drag)
            .Key(0.3, InOut, WhirlTrack.Start)
            .Heard(0, Sfx.WebStretch);
    }

    /// <summary>The figure really turns, so that it faces what it swings wherever the spin ends.</summary>
    private static void Spin(ClipBuilder clip) => clip.Computed(TurnTime, new WhirlTrack(TurnTime))
        .Root(TurnTime, 0, yaw: 360, easing: Linear).Heard(0.1, Sfx.AirWeapon).Loop().Strike();

    /// <summary>The spin ends 60 degrees past the landing point. He turns back to it while the load swings on behind him.</summary>
    private static void Turn(ClipBuilder clip)
    {
        var sling = new Pose();
        Sling.SeenFrom(default, 60, sling);

        clip.From(WhirlTrack.Start)
            .Key(0.16, InOut, sling)
            .Root(0.16, 0, yaw: -60).Strike();
    }

    private static void Throw(ClipBuilder clip)
    {
        var toss = Guard.Hips(-0.04, 0.78, 0.24).Lean(22, -26, 4).Bend(26, -40, 6).Look(8, -6)
            .LeftHand(-0.3, 0.04, 0.86).RightHand(-0.4, 0.1, 0.84).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.4, 0)
            .LeftFoot(-0.2, 0, 0.48, 0, 0).RightFoot(0.24, 0, -0.26, 50, 10);
        var through = toss.Hips(-0.05, 0.74, 0.28).Bend(34, -48, 6).LeftHand(-0.5, -0.4, 0.6).RightHand(-0.6, -0.36, 0.56);

        clip.From(Sling)
            .Key(0.1, In, Sling.Hips(0, 0.86, 0.04).Lean(4, 10).Bend(2, 10)
                .LeftHand(0.3, 0.9, 0.2).RightHand(-0.1, 0.92, 0.1))
            .Key(0.18, Linear, toss)
            .Key(0.3, Out, through)
            .Key(0.4, Linear, through.Hips(-0.05, 0.75, 0.28).Bend(32, -46, 6))
            .Key(0.68, InOut, Guard)
            .Lasts(0.4)
            .Heard(0, Sfx.AirDash).Heard(0.02, Sfx.CryEffort).Strike();
    }
}
