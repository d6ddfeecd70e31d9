using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>
/// Solves a pose into the bones of one figure. It also corrects: nothing sinks into the floor, and the hips drop when a
/// planted foot is out of reach.
/// </summary>
public sealed class Rig
{
    /// <summary>Poses give the height of the hip joints; the bone sits a little higher.</summary>
    private static readonly Vector3 AboveHipJoints = new(0, 0.045f, 0);

    /// <summary>Metres a second at which hips come up again that a planted foot has pulled down.</summary>
    private const float Rise = 5;

    private readonly Joints _joints;
    private readonly Arm _leftArm, _rightArm;
    private readonly Leg _leftLeg, _rightLeg;
    private readonly Tail _tail;
    private readonly Vector4[] _rows = new Vector4[Skeleton.BoneCount * 3];
    private float _drop;

    public Rig(Skeleton skeleton)
    {
        Skeleton = skeleton;
        _joints = new(skeleton);
        _leftArm = new(_joints, isLeft: true);
        _rightArm = new(_joints, isLeft: false);
        _leftLeg = new(_joints, isLeft: true);
        _rightLeg = new(_joints, isLeft: false);
        _tail = new(_joints);
    }

    public Skeleton Skeleton { get; }

    /// <summary>A joint as seen from the figure's feet, unscaled.</summary>
    public Vector3 Position(Bone bone) => _joints.Position(bone);

    public Quaternion Rotation(Bone bone) => _joints.Rotation(bone);

    /// <summary>For a figure that was put somewhere else at once, or its scarf would fly after it.</summary>
    public void HangTail() => _tail.Hang();

    /// <param name="place">Takes the figure to the world, where its scarf hangs. The scale is even.</param>
    /// <param name="wind">What blows into the scarf, the figure's own speed included.</param>
    /// <param name="seconds">Since the last time; 0 for a pose by itself.</param>
    public void Solve(Pose pose, in Matrix4x4 place, Vector3 wind, float seconds)
    {
        var tipping = new Tipping(pose, Skeleton.Leg);
        SolveTrunk(pose, tipping);

        var rise = InFloor();
        var drop = MathF.Max(_leftLeg.Place(pose, tipping, rise), _rightLeg.Place(pose, tipping, rise));
        _drop = seconds > 0 ? MathF.Max(drop, (_drop - Rise * seconds) * tipping.Upright) : drop;
        for (var bone = Bone.Hips; bone <= Bone.Head; bone++) _joints.Position(bone).Y += rise - _drop;

        _leftLeg.Solve(pose, tipping);
        _rightLeg.Solve(pose, tipping);
        _leftArm.Solve(pose, tipping);
        _rightArm.Solve(pose, tipping);
        _tail.Solve(place, wind, seconds);
    }

    /// <summary>Three rows for each bone that take a point of the bind pose to the world, for the graphics card.</summary>
    public ReadOnlySpan<Vector4> RowsAt(scoped in Matrix4x4 place)
    {
        for (var bone = Bone.Hips; bone <= Bone.Tail3; bone++)
        {
            var matrix = Matrix4x4.CreateFromQuaternion(_joints.Rotation(bone));
            matrix.Translation = _joints.Point(bone, -Skeleton.Bind(bone));
            matrix *= place;

            var row = (int)bone * 3;
            _rows[row] = new(matrix.M11, matrix.M21, matrix.M31, matrix.M41);
            _rows[row + 1] = new(matrix.M12, matrix.M22, matrix.M32, matrix.M42);
            _rows[row + 2] = new(matrix.M13, matrix.M23, matrix.M33, matrix.M43);
        }

        return _rows;
    }

    private void SolveTrunk(Pose pose, in Tipping tipping)
    {
        var hips = Quaternion.Normalize(tipping.Rotation * Rotations.Euler(pose[HipsTurn]));
        var bend = pose[ChestTurn] + new Vector3(PropUp(hips, tipping.Hips.Y), 0, 0);
        _joints.Rotation(Bone.Hips) = hips;
        _joints.Position(Bone.Hips) = tipping.Hips + Vector3.Transform(AboveHipJoints, hips);

        Bend(Bone.Spine, bend * 0.30f);
        Bend(Bone.Chest, bend * 0.38f);
        Bend(Bone.UpperChest, bend * 0.32f);

        var head = Quaternion.Normalize(tipping.Rotation * Rotations.Euler(pose[HeadTurn]));
        _joints.Position(Bone.Neck) = _joints.Hang(Bone.Neck);
        _joints.Rotation(Bone.Neck) = Quaternion.Slerp(_joints.Rotation(Bone.UpperChest), head, 0.45f);
        _joints.Position(Bone.Head) = _joints.Hang(Bone.Head);
        _joints.Rotation(Bone.Head) = head;
    }

    /// <summary>Degrees by which the back is bent over a load that it lies on.</summary>
    private float PropUp(Quaternion hips, float height)
    {
        const float Back = 0.30f;
        var load = Skeleton.Proportions.BackLoad;
        if (load == 0) return 0;
        var onBack = Ease.Smooth(0.5f, 0.9f, hips.Forward().Y) * (1 - Ease.Smooth(0.2f, 0.5f, height));
        return MathF.Asin(load / Back) * Angles.ToDegrees * onBack;
    }

    private void Bend(Bone bone, Vector3 turn)
    {
        _joints.Position(bone) = _joints.Hang(bone);
        _joints.Rotation(bone) = _joints.Rotation(bone - 1) * Rotations.Euler(turn);
    }

    /// <summary>How deep hips, shoulders or head would lie in the floor.</summary>
    private float InFloor()
    {
        var hips = 0.115f - _joints.Position(Bone.Hips).Y;
        var shoulders = 0.135f - _joints.Position(Bone.UpperChest).Y;
        var skull = 0.125f - _joints.Point(Bone.Head, new(0, 0.10f, 0)).Y;
        return MathF.Max(MathF.Max(0, hips), MathF.Max(shoulders, skull));
    }
}
