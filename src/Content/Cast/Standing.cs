using Arena.Engine.Animation;

namespace Arena.Content.Cast;

/// <summary>What the cast's ways of standing are written against.</summary>
internal static class Standing
{
    /// <summary>A boxer: left shoulder in front, fists up, on the ball of the rear foot.</summary>
    public static readonly Pose Ready = new Pose()
        .Hips(0.02, 0.885, -0.02).Lean(6, 30).Bend(16, 4).Look(4, 2)
        .LeftHand(0.16, 0.17, 0.66).RightHand(-0.10, -0.02, 0.56).LeftElbow(-0.55, -1, -0.1).RightElbow(0.8, -1, -0.1)
        .LeftFoot(-0.20, 0, 0.33, 0, 8).RightFoot(0.24, 0.045, -0.34, 16, 52).LeftKnee(-0.25, 0, 1).RightKnee(0.75, 0, 0.8);
}
