using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>Falling and landing, and blows in the air while a skill carries the body.</summary>
internal static class AirMoves
{
    public static MoveFamily Family => new("air", Guard)
    {
        Face = Expression.Shout,
        [Move.FallLoop] = FallLoop,
        [Move.Land] = Land,
        [Move.SwingLand] = SwingLand,
        [Move.AirPrepare] = Prepare,
        [Move.AirJump] = Jump,
        [Move.AirPunch] = Punch,
        [Move.AirKick] = Kick,
        [Move.AirSlam] = Slam,
    };

    private static Pose Guard => Stances.Light;

    internal static Pose Falling => Guard.Hips(0, 0.98, 0).Lean(8, 8).Bend(8, 0).Look(16, 0)
        .LeftHand(-0.62, 0.38, 0.3).RightHand(0.62, 0.42, 0.16).LeftElbow(-0.6, -1, -0.3).RightElbow(0.6, -1, -0.3)
        .LeftFoot(-0.14, 0.22, 0.12, 42, 0).RightFoot(0.16, 0.4, -0.2, 66, 10).LeftKnee(-0.2, 0, 1).RightKnee(0.25, 0, 1);

    internal static Pose Crouch => Guard.Hips(0.02, 0.56, -0.04).Lean(28, 20).Bend(24, 6).Look(-16, 0)
        .LeftHand(-0.3, -0.56, -0.44).RightHand(0.34, -0.56, -0.4).LeftElbow(-0.5, 0.4, -1).RightElbow(0.5, 0.4, -1);

    internal static Pose Afloat => Guard.Hips(0, 0.96, 0).Lean(10, 24).Bend(10, 4).Look(2, 0)
        .LeftHand(0.08, 0.06, 0.66).RightHand(0.02, -0.1, 0.5)
        .LeftFoot(-0.12, 0.26, 0.1, 50, 0).RightFoot(0.14, 0.4, -0.22, 70, 16).LeftKnee(-0.2, 0.2, 1).RightKnee(0.4, 0.1, 1);

    private static void FallLoop(ClipBuilder clip)
    {
        var paddling = Falling.Bend(12, 4)
            .LeftHand(-0.7, 0.26, 0.22).RightHand(0.7, 0.3, 0.26)
            .LeftFoot(-0.14, 0.28, 0.06, 48, 0).RightFoot(0.16, 0.34, -0.14, 60, 10);

        clip.From(Falling)
            .Key(0.28, InOut, paddling)
            .Key(0.56, InOut, Falling)
            .Loop();
    }

    private static void Land(ClipBuilder clip) => Land(clip, 0.42, 0);

    /// <summary>Comes in fast from a swing and needs longer to stand again.</summary>
    private static void SwingLand(ClipBuilder clip) => Land(clip, 0.53, 0.2).Lasts(0.14);

    private static ClipBuilder Land(ClipBuilder clip, double length, double height)
    {
        var touch = Falling.LeftFoot(-0.2, 0.04, 0.22, 34, 0).RightFoot(0.2, 0.05, -0.16, 40, 12);
        var deep = Guard.Hips(0.02, 0.5, -0.02).Lean(34, 14).Bend(34, 2).Look(10, 0)
            .LeftHand(0.02, -0.95, 0.2).RightHand(0.62, -0.06, -0.5).LeftElbow(-1, 0, 0.2).RightElbow(0.5, 0.5, -1)
            .LeftFoot(-0.22, 0, 0.26, 10, -6).RightFoot(0.22, 0, -0.24, 42, 26).LeftKnee(-0.4, 0, 1).RightKnee(0.6, 0, 1);

        return clip.From(touch.Up(height))
            .Key(0.08, Out, deep)
            .Key(length * 0.38, Out, deep.Hips(0.02, 0.46, 0).Bend(40, 2))
            .Key(length, InOut, Guard)
            .Strike();
    }

    private static void Prepare(ClipBuilder clip)
    {
        clip.From(Guard)
            .Key(0.16, InOut, Crouch)
            .Hold();
    }

    private static void Jump(ClipBuilder clip)
    {
        clip.From(Crouch)
            .Key(0.1, Out, Afloat.Lean(0, 10).Bend(-10, 0).Look(-26, 0)
                .LeftHand(-0.1, 0.94, 0.2).RightHand(0.2, 0.6, 0.4)
                .LeftFoot(-0.12, 0.04, 0, 64, 0).RightFoot(0.12, 0.34, 0.22, 40, 6))
            .Key(0.34, InOut, Afloat)
            .Hold();
    }

    private static void Punch(ClipBuilder clip)
    {
        var load = Afloat.Lean(6, 50).Bend(6, 30).RightHand(0.4, 0, -0.34).RightElbow(0.6, -0.4, -1);
        var hit = Afloat.Lean(20, -16).Bend(12, -34).Look(6, -4)
            .RightHand(-0.12, 0, 1).RightElbow(1, -0.3, 0).LeftHand(-0.34, -0.2, -0.2).LeftElbow(-0.6, 0.2, -1)
            .RightFoot(0.14, 0.34, -0.5, 84, 10);
        var through = hit.Lean(22, -26).Bend(14, -40)
            .RightHand(-0.24, -0.08, 0.97).LeftHand(-0.4, -0.2, -0.26)
            .RightFoot(0.14, 0.34, -0.54, 84, 10);

        Blow(clip, load, hit, through, 0.16);
    }

    private static void Kick(ClipBuilder clip)
    {
        var load = Afloat.Lean(-8, 10).Bend(24, 0).RightFoot(0.12, 0.74, 0.24, 30, 0).RightKnee(0.2, 1, 0.8);
        var hit = Afloat.Lean(-36, -40, 12).Bend(12, -6)
            .LeftHand(-0.3, 0.1, 0.4).RightHand(0.46, -0.5, -0.3).RightElbow(0.5, 0, -1)
            .RightFoot(0.04, 1.06, 1.08, -50, -10).RightKnee(0.6, 0.9, 0.2).LeftFoot(-0.12, 0.44, -0.1, 60, -20);
        var through = hit.Lean(-38, -48, 14)
            .RightHand(0.48, -0.44, -0.4)
            .RightFoot(-0.08, 1.1, 1.06, -50, -16).LeftFoot(-0.12, 0.46, -0.12, 60, -20);

        Blow(clip, load, hit, through, 0.18);
    }

    private static void Slam(ClipBuilder clip)
    {
        var load = Afloat.Lean(-14, 0).Bend(-28, 0).Look(0, 0)
            .LeftHand(0.24, 0.8, -0.24).RightHand(-0.24, 0.8, -0.24).LeftElbow(-1, 0.4, 0.5).RightElbow(1, 0.4, 0.5)
            .LeftFoot(-0.14, 0.46, -0.4, 80, 0).RightFoot(0.14, 0.46, -0.4, 80, 0);
        var hit = Afloat.Lean(44, 0).Bend(42, 0).Look(50, 0)
            .LeftHand(0.26, -0.62, 0.66).RightHand(-0.26, -0.62, 0.66).LeftElbow(-1, 0.2, 0).RightElbow(1, 0.2, 0)
            .LeftFoot(-0.14, 0.5, -0.34, 80, 0).RightFoot(0.14, 0.56, -0.3, 80, 0);
        var through = hit.Bend(50, 0).LeftHand(0.26, -0.82, 0.4).RightHand(-0.26, -0.82, 0.4);

        Blow(clip, load, hit, through, 0.3);
    }

    private static void Blow(ClipBuilder clip, Pose load, Pose hit, Pose through, double at)
    {
        clip.From(Afloat)
            .Key(at - 0.1, InOut, load)
            .Key(at, In, hit)
            .Key(at + 0.1, Out, through)
            .Key(at + 0.26, InOut, Afloat)
            .On(at, CHECK_FOR_HIT).Strike();
    }
}
