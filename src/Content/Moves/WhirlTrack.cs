/*
 * Computes the pose of a spin for any moment instead of blending keys. Sample first lays down the
 * turned Hanging pose and then overwrites feet and knees, so that order must stay. It keeps
 * nothing between calls; secondsPerTurn is a divisor and must not be zero.
 */
using static Arena.Engine.Animation.Channel;

namespace Arena.Content.Moves;

/// <summary>
/// Swings somebody round at the end of a line. The body turns evenly to the right; the feet step around, each standing
/// still for a quarter turn.
/// </summary>
internal sealed class WhirlTrack(float secondsPerTurn) : IPoseTrack
{
    private static readonly Pose Hanging = Stances.Light.Hips(0, 0.8, -0.1).Lean(-16, 0).Bend(4, 0).Look(4, 0)
        .LeftHand(0.26, 0.12, 0.92).RightHand(-0.26, 0.12, 0.92).LeftElbow(-1, -0.4, 0).RightElbow(1, -0.4, 0);

    public static Pose Start
    {
        get
        {
            var pose = new Pose();
            // At time 0 no part of a turn has passed, so any positive length would give this same
            // pose.
            new WhirlTrack(1).Sample(0, pose);
            return pose;
        }
    }

    public void Sample(float time, Pose into)
    {
        var turns = time / secondsPerTurn;
        Hanging.SeenFrom(default, -360 * turns, into);
        PlaceFoot(into, turns * 4, -1, LeftFoot, LeftFootTurn, LeftKnee);
        // Half a step of offset makes the right foot stand while the left one steps.
        PlaceFoot(into, turns * 4 + 0.5f, 1, RightFoot, RightFootTurn, RightKnee);
    }

    private static void PlaceFoot(Pose into, float quarters, float side, Channel foot, Channel turn, Channel knee)
    {
        var standing = MathF.Floor(quarters);
        // Stays 0 for the first half of a step, then climbs to 1. At 0.75 quarters it is 0.5,
        // where the lift peaks at 0.08.
        var stepping = Math.Clamp((quarters - standing - 0.5f) * 2, 0, 1);
        var lift = MathF.Sin(stepping * MathF.PI) * 0.08f;
        // The left foot stands at 20 degrees for quarters 0 and at 110 for quarters 1; the right
        // one starts half a step behind, at -25.
        var bearing = (standing - (side > 0 ? 0.5f : 0) + Ease.Smooth(stepping)) * 90 + 20;
        var rotation = Rotations.Euler(0, bearing, 0);

        into[foot] = Vector3.Transform(new(side * 0.24f, lift, 0.06f), rotation);
        into[turn] = new(lift * 200, bearing + side * 14, 0);
        into[knee] = Vector3.Transform(new(side * 0.3f, 0, 1), rotation);
    }
}
