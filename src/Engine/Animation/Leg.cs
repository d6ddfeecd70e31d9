/*
 * Poses one leg in two passes that must run in order. Place finds the ankle's target and the
 * foot's rotation and reports how far the hips are too high. Solve, run once the hips have their
 * final place, bends the knee towards that target and writes thigh, shin, ankle and toe into the
 * shared Joints. Both hang the thigh on its parent, so that bone must be placed before either.
 */
using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>One leg. Its foot rolls over heel or ball and never sinks into the floor.</summary>
internal sealed class Leg
{
    private const float RollHeight = 0.16f;

    private static readonly Vector3 Heel = new(0, -Skeleton.AnkleHeight, -0.065f);
    private static readonly Vector3 Sole = new(0, -Skeleton.AnkleHeight, 0.15f);

    private readonly Joints _joints;
    private readonly Skeleton _skeleton;
    private readonly Bone _thigh, _shin, _ankle, _toe;
    private readonly Channel _foot, _footTurn, _knee;
    private readonly Matrix4x4 _thighRest, _shinRest;
    private readonly Vector3 _ball;
    /// <summary>
    /// Where the ankle should be: set by Place, and good only for the Solve of the same pose.
    /// </summary>
    private Vector3 _target;

    public Leg(Joints joints, bool isLeft)
    {
        _joints = joints;
        _skeleton = joints.Skeleton;
        _thigh = isLeft ? Bone.LeftThigh : Bone.RightThigh;
        (_shin, _ankle, _toe) = (_thigh + 1, _thigh + 2, _thigh + 3);
        (_foot, _footTurn, _knee) = isLeft ? (LeftFoot, LeftFootTurn, LeftKnee) : (RightFoot, RightFootTurn, RightKnee);
        _thighRest = TwoBoneIk.Rest(_skeleton.Bind(_shin) - _skeleton.Bind(_thigh), Vector3.UnitZ);
        _shinRest = TwoBoneIk.Rest(_skeleton.Bind(_ankle) - _skeleton.Bind(_shin), Vector3.UnitZ);
        _ball = _skeleton.Bind(_toe) - _skeleton.Bind(_ankle);
    }

    /// <summary>Finds the foot's place. Returns how far the hips must come down for a planted foot to be in reach.</summary>
    public float Place(Pose pose, in Tipping tipping, float rise)
    {
        var place = pose[_foot];
        var turn = pose[_footTurn];
        var isOnBall = turn.X > 0;
        _target = tipping.Point(Ankle(place, turn, isOnBall ? _ball : Heel)) + new Vector3(0, rise, 0);

        var rotation = Quaternion.Normalize(tipping.Rotation * Rotations.Euler(turn));
        _joints.Rotation(_ankle) = rotation;
        // 1 up to a height of 0.01 and 0 from 0.08 on, so a swinging foot doesn't pull the hips
        // down; 0.045 gives half.
        var planted = 1 - Math.Clamp((place.Y + tipping.Lift.Y - 0.01f) / 0.07f, 0, 1);
        var drop = OutOfReach() * planted * tipping.Upright;

        var heel = Vector3.Transform(Heel, rotation).Y;
        // Heights of heel and sole against the ankle; the target is then raised until the lower
        // one is no longer under the floor. On the ball of an upright figure the sole drops out,
        // since Solve bends the toes there.
        var sole = Vector3.Transform(Sole, rotation).Y * (isOnBall ? 1 - tipping.Upright : 1);
        _target.Y = MathF.Max(MathF.Max(_target.Y, -MathF.Min(heel, sole)), 0.06f);
        return drop;
    }

    public void Solve(Pose pose, in Tipping tipping)
    {
        var start = _joints.Hang(_thigh);
        var towards = tipping.Direction(pose[_knee]);
        var knee = TwoBoneIk.Bend(start, ref _target, _skeleton.Thigh, _skeleton.Shin, towards);
        // Raised before the turns are worked out, so that thigh and shin both point at the knee's
        // final place.
        knee.Y = MathF.Max(knee.Y, 0.07f);

        var side = TwoBoneIk.Side(start, knee, _target, towards);
        _joints.Position(_thigh) = start;
        _joints.Position(_shin) = knee;
        _joints.Position(_ankle) = _target;
        _joints.Rotation(_thigh) = TwoBoneIk.Turn(_thighRest, knee - start, side);
        _joints.Rotation(_shin) = TwoBoneIk.Turn(_shinRest, _target - knee, side);

        var toe = _joints.Hang(_toe);
        // 1 up to a toe height of 0.08, 0 from 0.13 on. On the floor, a foot pitched 30 degrees
        // forward bends its toes back by 27, and never by more than 58.
        var isOnFloor = tipping.Upright * Math.Clamp((0.13f - toe.Y) / 0.05f, 0, 1);
        var bend = Math.Clamp(pose[_footTurn].X * 0.9f, 0, 58) * isOnFloor;
        _joints.Position(_toe) = toe;
        _joints.Rotation(_toe) = _joints.Rotation(_ankle) * Rotations.Euler(-bend, 0, 0);
    }

    /// <summary>Near the floor a foot turns about its heel or its ball instead of its ankle.</summary>
    private Vector3 Ankle(Vector3 place, Vector3 turn, Vector3 rollsOn)
    {
        var flat = Vector3.Transform(rollsOn, Rotations.Euler(0, turn.Y, 0));
        var turned = Vector3.Transform(rollsOn, Rotations.Euler(turn));
        // The difference of flat and turned moves the ankle so that heel or ball stays put. It
        // counts in full on the floor, half at 0.08 and not at all from RollHeight on. A turn
        // about the vertical alone gives no difference.
        var near = Math.Clamp(1 - place.Y / RollHeight, 0, 1);
        return place * _skeleton.Leg + new Vector3(0, Skeleton.AnkleHeight, 0) + (flat - turned) * near;
    }

    private float OutOfReach()
    {
        var start = _joints.Hang(_thigh);
        var reach = _skeleton.Leg * 0.992f;
        var across = (start - _target).Flat().LengthSquared();
        // With a reach of 0.9, a foot 0.3 across and a target 0.08 high, the thigh joint may be
        // 0.93 high; at 1.0 it must come down 0.07. The 0.02 keeps the root real when the foot is
        // farther across than the leg reaches.
        var highest = _target.Y + MathF.Sqrt(MathF.Max(0.02f, reach * reach - across));
        return MathF.Max(0, start.Y - highest);
    }
}
