using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>Pulls a limb long and its end large for a frame or two, so that a blow is felt.</summary>
/// <param name="Root">A forearm or a shin.</param>
/// <param name="Length">Of the limb, 1 is its own.</param>
/// <param name="End">Size of the fist or the foot, 1 is its own.</param>
public readonly record struct LimbStretch(Bone Root, float Length, float End)
{
    internal void Apply(Skeleton skeleton, Span<Vector4> rows)
    {
        if (Length == 1 && End == 1) return;
        var last = Root is Bone.LeftShin or Bone.RightShin ? Root + 2 : Root + 1;
        var from = BoneRows.Apply(rows, Root, skeleton.Bind(Root));
        var joint = BoneRows.Apply(rows, Root + 1, skeleton.Bind(Root + 1));
        var along = Vector3.Normalize(joint - from);
        var pull = Longer(along, Length - 1, from);
        var moved = Vector3.Transform(joint, pull);
        var grow = Matrix4x4.CreateTranslation(moved - joint) * Matrix4x4.CreateScale(End, End, End, moved);
        BoneRows.Then(rows, Root, pull);
        for (var bone = Root + 1; bone <= last; bone++) BoneRows.Then(rows, bone, grow);
    }

    /// <summary>Longer along a direction, measured from a point.</summary>
    private static Matrix4x4 Longer(Vector3 along, float share, Vector3 from)
    {
        var (x, y, z) = (along * along.X * share, along * along.Y * share, along * along.Z * share);
        var longer = new Matrix4x4(1 + x.X, x.Y, x.Z, 0, y.X, 1 + y.Y, y.Z, 0, z.X, z.Y, 1 + z.Z, 0, 0, 0, 0, 1);
        return Matrix4x4.CreateTranslation(-from) * longer * Matrix4x4.CreateTranslation(from);
    }
}
