using System.Numerics;
using static Arena.Engine.Animation.Channel;

namespace Arena.Engine.Animation;

/// <summary>
/// Solves a pose into the bones of one figure. It also corrects: feet roll over heel or ball, nothing sinks into the
/// floor, and the hips drop when a planted foot is out of reach.
/// </summary>
public sealed class Rig
{
    private const float HipsAboveJoints = 0.045f;

    private static readonly Vector3 Heel = new(0, -Skeleton.AnkleHeight, -0.065f);
    private static readonly Vector3 Sole = new(0, -Skeleton.AnkleHeight, 0.15f);

    private readonly Skeleton skeleton;
    private readonly Vector3[] positions = new Vector3[Skeleton.BoneCount];
    private readonly Quaternion[] rotations = new Quaternion[Skeleton.BoneCount];
    private readonly Matrix4x4[] rests = new Matrix4x4[Skeleton.BoneCount];
    private readonly Vector4[] rows = new Vector4[Skeleton.BoneCount * 3];
    private readonly Tail tail = new();

    // Of the pose that is being solved.
    private Quaternion tip;
    private Vector3 pivot;
    private Vector3 lift;
    private float upright;

    public Rig(Skeleton skeleton)
    {
        this.skeleton = skeleton;
        Array.Fill(rotations, Quaternion.Identity);
        for (var bone = Bone.Hips; bone <= Bone.Tail3; bone++)
            positions[(int)bone] = skeleton.Bind(bone);
        foreach (var collar in new[] { Bone.LeftCollar, Bone.RightCollar })
            KeepArmRests(collar);
        foreach (var thigh in new[] { Bone.LeftThigh, Bone.RightThigh })
        {
            rests[(int)thigh] = Limb.Rest(skeleton.Bind(thigh + 1) - skeleton.Bind(thigh), Vector3.UnitZ);
            rests[(int)thigh + 1] = Limb.Rest(skeleton.Bind(thigh + 2) - skeleton.Bind(thigh + 1), Vector3.UnitZ);
        }
        for (var bone = Bone.Tail1; bone <= Bone.Tail3; bone++)
            rests[(int)bone] = Limb.Rest(TailDirection(bone), Vector3.UnitX);
    }

    public Skeleton Skeleton => skeleton;

    /// <summary>Three rows for each bone that take a point of the bind pose to the world, for the graphics card.</summary>
    public ReadOnlySpan<Vector4> Rows => rows;

    /// <summary>A joint as seen from the figure: at its feet, unscaled.</summary>
    public Vector3 Position(Bone bone) => positions[(int)bone];

    public Quaternion Rotation(Bone bone) => rotations[(int)bone];

    /// <summary>To be called when the figure was put somewhere else at once, or its scarf would fly after it.</summary>
    public void HangTail() => tail.Reset();

    /// <param name="world">Takes the figure to the world; its scale is even.</param>
    /// <param name="wind">What blows into the scarf, the figure's own speed included.</param>
    /// <param name="seconds">Since the last time, for the scarf.</param>
    public void Solve(Pose pose, in Matrix4x4 world, Vector3 wind, float seconds)
    {
        var tipped = pose[Tip];
        tip = tipped == default ? Quaternion.Identity : Angles.ToRotation(tipped);
        upright = 1 - Math.Clamp(MathF.Max(FromUpright(tipped.X), FromUpright(tipped.Z)) / 25, 0, 1);
        pivot = pose[Hips] * skeleton.Leg + new Vector3(0, Skeleton.AnkleHeight, 0);
        lift = pose[Lift] * skeleton.Leg;

        SolveTrunk(pose);
        var rise = RiseFromFloor();
        var left = PlaceFoot(pose, LeftFoot, Bone.LeftThigh, rise);
        var right = PlaceFoot(pose, RightFoot, Bone.RightThigh, rise);
        var shift = new Vector3(0, rise - MathF.Max(left.Drop, right.Drop), 0);
        for (var bone = Bone.Hips; bone <= Bone.Head; bone++)
            positions[(int)bone] += shift;

        SolveLeg(pose, LeftKnee, LeftFootTurn, Bone.LeftThigh, left);
        SolveLeg(pose, RightKnee, RightFootTurn, Bone.RightThigh, right);
        SolveArm(pose, LeftHand, Bone.LeftCollar, -1);
        SolveArm(pose, RightHand, Bone.RightCollar, 1);
        for (var bone = Bone.Hips; bone < Bone.Tail1; bone++)
            Write(bone, rotations[(int)bone], positions[(int)bone], world);
        SolveTail(world, wind, seconds);
    }

    /// <summary>Whole turns leave a figure upright.</summary>
    private static float FromUpright(float degrees) => MathF.Abs(degrees - 360 * MathF.Round(degrees / 360));

    private void SolveTrunk(Pose pose)
    {
        var bend = pose[ChestTurn];
        Turn(Bone.Hips, tip * Angles.ToRotation(pose[HipsTurn]));
        positions[0] = pivot + lift + Vector3.Transform(new(0, HipsAboveJoints, 0), rotations[0]);
        Attach(Bone.Spine);
        Turn(Bone.Spine, rotations[(int)Bone.Hips] * Angles.ToRotation(bend * 0.30f));
        Attach(Bone.Chest);
        Turn(Bone.Chest, rotations[(int)Bone.Spine] * Angles.ToRotation(bend * 0.38f));
        Attach(Bone.UpperChest);
        Turn(Bone.UpperChest, rotations[(int)Bone.Chest] * Angles.ToRotation(bend * 0.32f));
        Turn(Bone.Head, tip * Angles.ToRotation(pose[HeadTurn]));
        Turn(Bone.Neck, Quaternion.Slerp(rotations[(int)Bone.UpperChest], rotations[(int)Bone.Head], 0.45f));
        Attach(Bone.Neck);
        Attach(Bone.Head);
    }

    /// <summary>How far hips, shoulders and head would be in the floor.</summary>
    private float RiseFromFloor()
    {
        var skull = positions[(int)Bone.Head] + Vector3.Transform(new(0, 0.10f, 0), rotations[(int)Bone.Head]);
        var hips = 0.115f - positions[(int)Bone.Hips].Y;
        var shoulders = 0.135f - positions[(int)Bone.UpperChest].Y;
        return MathF.Max(MathF.Max(0, hips), MathF.Max(shoulders, 0.125f - skull.Y));
    }

    private readonly record struct Foot(Vector3 Ankle, Quaternion Rotation, float Drop);

    private Foot PlaceFoot(Pose pose, Channel channel, Bone thigh, float rise)
    {
        var place = pose[channel];
        var turn = pose[channel + 2];
        var rotation = Angles.ToRotation(turn);

        // Near the floor the foot turns about its heel or its ball instead of its ankle.
        var isOnBall = turn.X > 0;
        var rollsOn = isOnBall ? skeleton.Bind(thigh + 3) - skeleton.Bind(thigh + 2) : Heel;
        var flat = Angles.ToRotation(new(0, turn.Y, 0));
        var roll = Vector3.Transform(rollsOn, flat) - Vector3.Transform(rollsOn, rotation);
        var ankle = place * skeleton.Leg + new Vector3(0, Skeleton.AnkleHeight, 0) + roll * Math.Clamp(1 - place.Y / 0.16f, 0, 1);

        ankle = pivot + lift + Vector3.Transform(ankle - pivot, tip) + new Vector3(0, rise, 0);
        rotation = Quaternion.Normalize(tip * rotation);
        var drop = DropToReach(ankle, thigh) * upright * (1 - Math.Clamp((place.Y + lift.Y - 0.01f) / 0.07f, 0, 1));

        var heel = Vector3.Transform(Heel, rotation).Y;
        var sole = Vector3.Transform(Sole, rotation).Y * (isOnBall ? 1 - upright : 1);
        ankle.Y = MathF.Max(MathF.Max(ankle.Y, -MathF.Min(heel, sole)), 0.06f);
        return new(ankle, rotation, drop);
    }

    /// <summary>How far the hips must come down before the leg reaches its foot.</summary>
    private float DropToReach(Vector3 ankle, Bone thigh)
    {
        var offset = skeleton.Bind(thigh) - skeleton.Bind(Bone.Hips);
        var joint = positions[0] + Vector3.Transform(offset, rotations[0]);
        var reach = skeleton.Leg * 0.992f;
        var across = new Vector2(joint.X - ankle.X, joint.Z - ankle.Z).LengthSquared();
        return MathF.Max(0, joint.Y - ankle.Y - MathF.Sqrt(MathF.Max(0.02f, reach * reach - across)));
    }

    private void SolveLeg(Pose pose, Channel knee, Channel footTurn, Bone thigh, Foot foot)
    {
        var (shin, ankle, toe) = (thigh + 1, thigh + 2, thigh + 3);
        Attach(thigh);
        var start = positions[(int)thigh];
        var target = foot.Ankle;
        var towards = Vector3.Transform(pose[knee], tip);
        var joint = Limb.Bend(start, ref target, skeleton.Thigh, skeleton.Shin, towards);
        joint.Y = MathF.Max(joint.Y, 0.07f);

        var side = Limb.Side(start, joint, target, towards);
        rotations[(int)thigh] = Limb.Turn(rests[(int)thigh], joint - start, side);
        rotations[(int)shin] = Limb.Turn(rests[(int)shin], target - joint, side);
        rotations[(int)ankle] = foot.Rotation;
        positions[(int)shin] = joint;
        positions[(int)ankle] = target;

        Attach(toe);
        var onFloor = upright * Math.Clamp((0.13f - positions[(int)toe].Y) / 0.05f, 0, 1);
        var bend = Math.Clamp(pose[footTurn].X * 0.9f, 0, 58) * onFloor;
        rotations[(int)toe] = foot.Rotation * Angles.ToRotation(new(-bend, 0, 0));
    }

    private void SolveArm(Pose pose, Channel hand, Bone collar, float side)
    {
        var (upper, fore, wrist) = (collar + 1, collar + 2, collar + 3);
        var reach = Vector3.Transform(pose[hand], tip);
        var towards = Vector3.Transform(pose[hand + 2], tip);

        Attach(collar);
        TurnCollar(collar, reach, side);
        Attach(upper);
        var start = positions[(int)upper];
        var target = start + reach * Skeleton.Arm;
        target.Y = MathF.Max(target.Y, 0.055f + 0.075f * Math.Clamp(-reach.Y, 0, 1));
        var joint = Limb.Bend(start, ref target, Skeleton.UpperArm, Skeleton.Forearm, towards);

        var bend = Limb.Side(start, joint, target, towards);
        rotations[(int)upper] = Limb.Turn(rests[(int)upper], joint - start, bend);
        rotations[(int)fore] = Limb.Turn(rests[(int)fore], target - joint, bend);
        rotations[(int)wrist] = rotations[(int)fore] * Wrist.ToRotation(pose[hand + 4], side);
        positions[(int)fore] = joint;
        positions[(int)wrist] = target;
    }

    /// <summary>The collar bone helps the arm to reach.</summary>
    private void TurnCollar(Bone collar, Vector3 reach, float side)
    {
        var chest = rotations[(int)Bone.UpperChest];
        var along = Vector3.Transform(new(side, 0, 0), chest);
        var up = Vector3.Transform(Vector3.UnitY, chest);
        var help = reach.Length() > 0.75f ? 0.62f : 0.3f;
        rotations[(int)collar] = Limb.Turn(rests[(int)collar], along + reach * help + up * 0.06f, up);
    }

    private void KeepArmRests(Bone collar)
    {
        var isLeft = collar == Bone.LeftCollar;
        var arm = isLeft ? Skeleton.LeftArmDirection : Skeleton.RightArmDirection;
        var side = isLeft ? -1 : 1;
        rests[(int)collar] = Limb.Rest(new(side, 0, 0), Vector3.UnitY);
        rests[(int)collar + 1] = rests[(int)collar + 2] = Limb.Rest(arm, new(side * 0.2f, 0, -1));
    }

    private void SolveTail(in Matrix4x4 world, Vector3 wind, float seconds)
    {
        var chest = rotations[(int)Bone.UpperChest];
        var head = positions[(int)Bone.Head] + Vector3.Transform(new(0, 0.12f, 0.03f), rotations[(int)Bone.Head]);
        var scale = Vector3.TransformNormal(Vector3.UnitY, world).Length();
        var right = Vector3.TransformNormal(Vector3.Transform(Vector3.UnitX, chest), world) / scale;
        var back = Vector3.TransformNormal(Vector3.Transform(-Vector3.UnitZ, chest), world) / scale;

        for (var bone = Bone.Tail1; bone <= Bone.Tail3; bone++)
        {
            Attach(bone);
            rotations[(int)bone] = chest;
        }
        var root = Vector3.Transform(positions[(int)Bone.Tail1], world);
        tail.Move(root, back, right, Vector3.Transform(head, world), world.Translation.Y, scale, wind, seconds);

        var size = Matrix4x4.CreateScale(scale);
        for (var i = 0; i < 3; i++)
        {
            var turn = Limb.Turn(rests[(int)Bone.Tail1 + i], tail[i + 1] - tail[i], right);
            Write(Bone.Tail1 + i, turn, tail[i] / scale, size);
        }
    }

    private Vector3 TailDirection(Bone bone) => bone == Bone.Tail3
        ? skeleton.Bind(bone) - skeleton.Bind(bone - 1)
        : skeleton.Bind(bone + 1) - skeleton.Bind(bone);

    private void Turn(Bone bone, Quaternion rotation) => rotations[(int)bone] = Quaternion.Normalize(rotation);

    /// <summary>Puts a bone where it hangs on its parent.</summary>
    private void Attach(Bone bone)
    {
        var parent = Skeleton.Parent(bone)!.Value;
        var offset = skeleton.Bind(bone) - skeleton.Bind(parent);
        positions[(int)bone] = positions[(int)parent] + Vector3.Transform(offset, rotations[(int)parent]);
    }

    private void Write(Bone bone, Quaternion rotation, Vector3 position, in Matrix4x4 world)
    {
        var matrix = Matrix4x4.CreateFromQuaternion(rotation);
        matrix.Translation = position - Vector3.Transform(skeleton.Bind(bone), rotation);
        matrix *= world;
        var row = (int)bone * 3;
        rows[row] = new(matrix.M11, matrix.M21, matrix.M31, matrix.M41);
        rows[row + 1] = new(matrix.M12, matrix.M22, matrix.M32, matrix.M42);
        rows[row + 2] = new(matrix.M13, matrix.M23, matrix.M33, matrix.M43);
    }
}
