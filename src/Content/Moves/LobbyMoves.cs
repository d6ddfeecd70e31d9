using static Arena.Engine.Animation.Easing;

namespace Arena.Content.Moves;

/// <summary>One way to stand and breathe for each hero.</summary>
internal static class LobbyMoves
{
    public static MoveFamily Family => new("lobby", Guard)
    {
        [Move.LobbyArmsFolded] = ArmsFolded,
        [Move.LobbyKnuckles] = Knuckles,
        [Move.LobbyPerch] = Perch,
        [Move.LobbyHandsOnHips] = HandsOnHips,
        [Move.LobbySalute] = Salute,
    };

    private static Pose Guard => Stances.Light;

    private static void ArmsFolded(ClipBuilder clip)
    {
        var folded = Guard.Hips(0.04, 0.985, 0).Lean(-2, 12, -3).Bend(-2, -6, 4).Look(-4, -14, 0)
            .LeftHand(0.62, -0.42, 0.34).RightHand(-0.56, -0.34, 0.42).LeftElbow(-1, -0.7, 0.3).RightElbow(1, -0.7, 0.3)
            .LeftFoot(-0.18, 0, 0.12, 0, -16).RightFoot(0.16, 0, -0.04, 0, 22).LeftKnee(-0.3, 0, 1).RightKnee(0.2, 0, 1);

        Breathe(clip, folded, folded.Bend(1, -6, 4).Look(-2, -10, 3)
            .LeftHand(0.62, -0.4, 0.36).RightHand(-0.56, -0.32, 0.44));
    }

    private static void Knuckles(ClipBuilder clip)
    {
        var knuckles = Stances.Heavy.Hips(0, 0.95, 0).Lean(2, 0).Bend(8, 0).Look(4, 0)
            .LeftHand(0.3, -0.3, 0.5).RightHand(-0.26, -0.28, 0.52).LeftElbow(-1, -0.3, 0).RightElbow(1, -0.3, 0)
            .LeftFoot(-0.28, 0, 0.06, 0, -18).RightFoot(0.28, 0, -0.02, 0, 20);

        Breathe(clip, knuckles, knuckles.Hips(0, 0.935, 0).Bend(14, 0).Look(8, 0, 6)
            .LeftHand(0.32, -0.36, 0.46).RightHand(-0.28, -0.34, 0.48));
    }

    private static void Perch(ClipBuilder clip)
    {
        var perch = Stances.Acrobat.Hips(0, 0.3, -0.04).Lean(34, 6).Bend(16, 0).Look(-4, -6)
            .LeftHand(-0.02, -0.9, 0.34).RightHand(0.3, -0.3, 0.46).LeftElbow(-1, 0, -0.2).RightElbow(0.8, -0.8, 0)
            .LeftFoot(-0.3, 0, 0.1, 46, -24).RightFoot(0.2, 0, 0.22, 0, 16).LeftKnee(-0.8, 0.1, 1)
            .RightKnee(0.3, 1, 0.6);

        Breathe(clip, perch, perch.Hips(0, 0.285, -0.03).Bend(20, 0).Look(-2, 10, 6));
    }

    private static void HandsOnHips(ClipBuilder clip)
    {
        var hips = Guard.Hips(-0.05, 0.98, 0).Lean(0, -8, 5).Bend(-4, 4, -8).Look(-6, 8, -4)
            .LeftHand(-0.16, -0.62, 0.08).RightHand(0.16, -0.62, 0.08).LeftElbow(-1, 0, -0.4).RightElbow(1, 0, -0.4)
            .LeftFoot(-0.13, 0, 0.02, 0, -10).RightFoot(0.26, 0, 0.1, 0, 26).RightKnee(0.3, 0, 1);

        Breathe(clip, hips, hips.Bend(-1, 4, -8).Look(-4, 2, 2));
    }

    private static void Salute(ClipBuilder clip)
    {
        var salute = Guard.Hips(0.03, 0.98, 0).Lean(-2, 16, -3).Bend(-4, -10, 4).Look(-6, -4, 8)
            .RightHand(0.08, 0.5, 0.2).RightElbow(1, -0.1, 0.1).LeftHand(-0.2, -0.9, 0.14).LeftElbow(-0.6, 0, -1)
            .LeftFoot(-0.16, 0, 0.12, 0, -8).RightFoot(0.16, 0, -0.06, 0, 30);

        Breathe(clip, salute, salute.Bend(-1, -8, 4).Look(-4, 0, 6).RightHand(0.16, 0.46, 0.3));
    }

    private static void Breathe(ClipBuilder clip, Pose rest, Pose breath)
    {
        clip.From(rest)
            .Key(1.3, InOut, breath)
            .Key(2.6, InOut, rest)
            .Loop();
    }
}
