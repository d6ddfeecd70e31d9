using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>
/// Where hands, feet and hips are, not how the joints bend: the <see cref="Rig"/> solves the joints. So one pose fits
/// every build. The methods in <see cref="PoseWriting"/> write poses, those here serve playing them.
/// </summary>
public sealed class Pose
{
    public const int ChannelCount = (int)Lift + 1;

    private static readonly Channel[] Directions =
        [Hips, LeftHand, RightHand, LeftElbow, RightElbow, LeftFoot, RightFoot, LeftKnee, RightKnee, Lift];
    private static readonly Channel[] Headings = [HipsTurn, HeadTurn, LeftFootTurn, RightFootTurn];

    private readonly Vector3[] _values = new Vector3[ChannelCount];

    public Vector3 this[Channel channel]
    {
        get => _values[(int)channel];
        set => _values[(int)channel] = value;
    }

    public void CopyTo(Pose other) => _values.AsSpan().CopyTo(other._values);

    public Pose Copy()
    {
        var copy = new Pose();
        CopyTo(copy);
        return copy;
    }

    /// <summary>Writes the pose as it looks from a point that stands at (x, z) and is turned right by some degrees.</summary>
    public void SeenFrom(Vector3 place, float yaw, Pose into)
    {
        CopyTo(into);
        place.Y = 0;
        into[Hips] -= place;
        into[LeftFoot] -= place;
        into[RightFoot] -= place;
        if (yaw == 0) return;

        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(yaw));
        foreach (var channel in Directions)
        {
            var v = into[channel];
            into[channel] = new(v.X * cos - v.Z * sin, v.Y, v.X * sin + v.Z * cos);
        }
        foreach (var channel in Headings) into[channel] -= new Vector3(0, yaw, 0);
    }

    public static void Blend(Pose from, Pose to, float share, Pose into)
    {
        for (var channel = Hips; channel <= Lift; channel++)
            into[channel] = Blend(channel, from[channel], to[channel], share);
    }

    /// <summary>Hands move on arcs: their direction turns while their distance from the shoulder blends.</summary>
    public static Vector3 Blend(Channel channel, Vector3 from, Vector3 to, float share) => channel switch
    {
        LeftHand => Arc(from, to, new(-0.6f, -0.2f, 0.8f), share),
        RightHand => Arc(from, to, new(0.6f, -0.2f, 0.8f), share),
        _ => Vector3.Lerp(from, to, share),
    };

    /// <param name="round">On this side it passes the shoulder on its way to the opposite side, where no arc is the shortest.</param>
    private static Vector3 Arc(Vector3 from, Vector3 to, Vector3 round, float share)
    {
        var fromLength = from.Length();
        var toLength = to.Length();
        if (fromLength < 1e-3f || toLength < 1e-3f) return Vector3.Lerp(from, to, share);

        (from, to) = (from / fromLength, to / toLength);
        var opposite = Ease.Smooth(0.5f, 1, -Vector3.Dot(from, to));
        var direction = Vector3.Lerp(from, to, share);
        if (opposite > 0)
        {
            var way = Vector3.Normalize(to - from);
            direction += (round - way * Vector3.Dot(round, way)) * (4 * share * (1 - share) * opposite);
        }

        return direction.NormalizedOrZero() * float.Lerp(fromLength, toLength, share);
    }
}
