namespace Arena.Content.Moves;

/// <summary>The ways to stand from which all moves leave and to which they return.</summary>
public static class Stances
{
    /// <summary>A boxer: left shoulder in front, fists high, on the ball of the rear foot.</summary>
    public static readonly Pose Light = new Pose()
        .Hips(0.02, 0.885, -0.02).Lean(6, 30).Bend(16, 4).Look(4, 2)
        .LeftHand(0.1, 0.09, 0.68).RightHand(-0.02, -0.08, 0.55).LeftElbow(-0.55, -1, -0.1).RightElbow(0.8, -1, -0.1)
        .LeftFoot(-0.2, 0, 0.33, 0, 8).RightFoot(0.24, 0, -0.34, 16, 52).LeftKnee(-0.25, 0, 1).RightKnee(0.75, 0, 0.8);

    /// <summary>The cast's own ways to stand are written as changes of this one: <c>Stances.Ready.Hips(..).Bend(..)</c>.</summary>
    public static readonly Pose Ready = Light
        .LeftHand(0.16, 0.17, 0.66).RightHand(-0.1, -0.02, 0.56);

    /// <summary>Square and wide, chin down, the arms hang forward like two hammers.</summary>
    public static readonly Pose Heavy = new Pose()
        .Hips(0, 0.86, -0.02).Lean(10, 12).Bend(20, 2).Look(2, 0)
        .LeftHand(0.02, -0.14, 0.56).RightHand(0.08, -0.34, 0.5).LeftElbow(-1, -0.35, -0.35).RightElbow(1, -0.35, -0.35)
        .LeftFoot(-0.34, 0, 0.2, 0, -14).RightFoot(0.36, 0, -0.22, 0, 38).LeftKnee(-0.55, 0, 1).RightKnee(0.75, 0, 0.8);

    /// <summary>Low and side-on, weight on the rear leg, an open front hand, the other drawn back beside the head.</summary>
    public static readonly Pose Acrobat = new Pose()
        .Hips(0.02, 0.74, -0.14).Lean(4, 58, 0).Bend(12, -6, 0).Look(2, 2)
        .LeftHand(0.1, -0.12, 0.82).RightHand(0.34, 0.34, -0.1).LeftElbow(-0.4, -1, 0).RightElbow(0.8, -0.5, -0.7)
        .LeftFoot(-0.08, 0, 0.5, 0, 10).RightFoot(0.14, 0, -0.4, 0, 78).LeftKnee(-0.25, 0, 1).RightKnee(0.9, 0, 0.35);

    /// <summary>Flat on the back, hips over the middle, feet in front.</summary>
    internal static readonly Pose Lying = Light
        .Hips(0, 0.05, 0).Lean(-90, 3).Bend(2, 0).Look(-78, 24)
        .LeftHand(-0.92, -0.12, -0.32).RightHand(0.78, -0.12, -0.62).LeftElbow(-0.3, 0.5, 1).RightElbow(0.3, 0.5, 1)
        .LeftFoot(-0.3, 0.01, 0.86, -28, -24).RightFoot(0.26, 0, 0.94, -64, 42).LeftKnee(-0.5, 1, 0.2).RightKnee(0.5, 1, 0.2);
}
