using System.Numerics;
using Arena.Engine.Maths;

namespace Arena.Engine.Scenery;

/// <summary>Decides which parts of a place a camera can see, by compass bearings alone.</summary>
public static class SceneryView
{
    private const float FullTurn = 180;

    /// <summary>Whether an eye looks at the border of a side from outside, so that it would only stand in the way.</summary>
    public static bool IsBeyond(Vector3 eye, Side side) => Vector3.Dot(eye, side.Outward()) > Place.HalfWidth + 0.1f;

    /// <param name="fieldOfView">Height of the picture in degrees.</param>
    public static SceneryGroups Seen(Vector3 eye, Quaternion turn, float fieldOfView, float aspect)
    {
        var half = HalfWidth(turn, fieldOfView, aspect);
        if (half >= FullTurn) return SceneryGroups.All;
        var bearing = Angles.BearingOf(turn.Forward());
        var seen = SceneryGroups.All;
        foreach (var side in Sides.All)
        {
            var outward = side.Outward();
            if (IsBeyond(eye, side) || !Overlaps(outward, Place.HalfWidth, Place.HalfWidth + 3)) seen = seen.Without(SceneryGroups.BorderOf(side));
            if (!Overlaps(outward, 17, 20) && !Overlaps(outward, 60, 75)) seen = seen.Without(SceneryGroups.FarOf(side));
        }

        return seen;

        // The picture's edges against a line across the side's direction.
        bool Overlaps(Vector3 outward, float distance, float halfWidth)
        {
            var across = new Vector3(outward.Z, 0, -outward.X) * halfWidth;
            var left = Angles.Difference(bearing, Angles.BearingOf(outward * distance - across - eye));
            var width = Angles.Difference(bearing + left, Angles.BearingOf(outward * distance + across - eye));
            if (width < 0) (left, width) = (left + width, -width);
            return left < half && left + width > -half || left + width > 360 - half;
        }
    }

    /// <summary>The largest bearing, away from the middle of the picture, that its corners reach.</summary>
    private static float HalfWidth(Quaternion turn, float fieldOfView, float aspect)
    {
        var height = MathF.Tan(fieldOfView * Angles.ToRadians / 2);
        var forward = turn.Forward();
        var flat = forward.Flat().NormalizedOrZero();
        if (flat == Vector3.Zero) return FullTurn;
        var half = 0f;
        for (var i = 0; i < 4; i++)
        {
            var corner = forward + turn.Right() * (((i & 1) * 2 - 1) * height * aspect) + turn.Up() * (((i & 2) - 1) * height);
            if (Vector3.Dot(corner, flat) <= 0) return FullTurn;
            half = MathF.Max(half, Vectors.Angle(flat, corner.Flat()));
        }

        return half;
    }
}
