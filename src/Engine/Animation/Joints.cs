namespace Arena.Engine.Animation;

/// <summary>Where the bones of one figure are and how they are turned, as seen from its feet at scale 1.</summary>
internal sealed class Joints
{
    public Joints(Skeleton skeleton)
    {
        Skeleton = skeleton;
        Array.Fill(Rotations, Quaternion.Identity);
        for (var bone = Bone.Hips; bone <= Bone.Tail3; bone++) Positions[(int)bone] = skeleton.Bind(bone);
    }

    public Skeleton Skeleton { get; }
    public Vector3[] Positions { get; } = new Vector3[Skeleton.BoneCount];
    public Quaternion[] Rotations { get; } = new Quaternion[Skeleton.BoneCount];

    public ref Vector3 Position(Bone bone) => ref Positions[(int)bone];
    public ref Quaternion Rotation(Bone bone) => ref Rotations[(int)bone];

    /// <summary>Where a bone hangs on its parent.</summary>
    public Vector3 Hang(Bone bone)
    {
        var parent = Skeleton.Parent(bone)!.Value;
        var offset = Skeleton.Bind(bone) - Skeleton.Bind(parent);
        return Position(parent) + Vector3.Transform(offset, Rotation(parent));
    }

    /// <summary>A point that moves with a bone, given from that bone's joint.</summary>
    public Vector3 Point(Bone bone, Vector3 offset) => Position(bone) + Vector3.Transform(offset, Rotation(bone));
}
