/*
 * Turns a pose's hand, elbow and wrist channels into positions and rotations for the four bones of
 * one arm, written into the shared Joints. Solve turns the collar first, hangs the upper arm on it
 * and then bends the arm towards the hand. The upper chest must be placed before that, since the
 * collar takes its turn from it.
 */
using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>One arm, collar bone included: it helps the arm to reach.</summary>
internal sealed class Arm
{
    private readonly Joints _joints;
    private readonly float _side;
    private readonly Bone _collar, _upper, _forearm, _wrist;
    private readonly Channel _hand, _elbow, _bend;
    private readonly Matrix4x4 _collarRest, _armRest;

    public Arm(Joints joints, bool isLeft)
    {
        _joints = joints;
        _side = isLeft ? -1 : 1;
        // The other three bones are found by adding 1, 2 and 3, so this relies on the order in
        // Bone.
        _collar = isLeft ? Bone.LeftCollar : Bone.RightCollar;
        (_upper, _forearm, _wrist) = (_collar + 1, _collar + 2, _collar + 3);
        (_hand, _elbow, _bend) = isLeft ? (LeftHand, LeftElbow, LeftWrist) : (RightHand, RightElbow, RightWrist);
        _collarRest = TwoBoneIk.Rest(new(_side, 0, 0), Vector3.UnitY);
        _armRest = TwoBoneIk.Rest(isLeft ? Skeleton.LeftArmDirection : Skeleton.RightArmDirection, new(_side * 0.2f, 0, -1));
    }

    public void Solve(Pose pose, in Tipping tipping)
    {
        var reach = tipping.Direction(pose[_hand]);
        var towards = tipping.Direction(pose[_elbow]);
        TurnCollar(reach);

        var start = _joints.Hang(_upper);
        var target = start + reach * Skeleton.Arm;
        // Keeps the wrist off the floor: at least 0.055 high for a level reach, 0.13 for a reach
        // of length 1 straight down.
        target.Y = MathF.Max(target.Y, 0.055f + 0.075f * Math.Clamp(-reach.Y, 0, 1));
        var elbow = TwoBoneIk.Bend(start, ref target, Skeleton.UpperArm, Skeleton.Forearm, towards);

        var side = TwoBoneIk.Side(start, elbow, target, towards);
        _joints.Position(_upper) = start;
        _joints.Position(_forearm) = elbow;
        _joints.Position(_wrist) = target;
        _joints.Rotation(_upper) = TwoBoneIk.Turn(_armRest, elbow - start, side);
        _joints.Rotation(_forearm) = TwoBoneIk.Turn(_armRest, target - elbow, side);
        _joints.Rotation(_wrist) = _joints.Rotation(_forearm) * Wrist.ToRotation(pose[_bend], _side);
    }

    private void TurnCollar(Vector3 reach)
    {
        var chest = _joints.Rotation(Bone.UpperChest);
        var along = Vector3.Transform(new(_side, 0, 0), chest);
        var up = Vector3.Transform(Vector3.UnitY, chest);
        // A long reach pulls the collar along more. A reach of 1 straight forward swings it about
        // 32 degrees, one of 0.5 only about 9.
        var help = reach.Length() > 0.75f ? 0.62f : 0.3f;
        _joints.Position(_collar) = _joints.Hang(_collar);
        _joints.Rotation(_collar) = TwoBoneIk.Turn(_collarRest, along + reach * help + up * 0.06f, up);
    }
}
