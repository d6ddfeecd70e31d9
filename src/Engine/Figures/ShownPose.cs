using Arena.Engine.Animation;

namespace Arena.Engine.Figures;

/// <summary>
/// The pose in which a figure is seen. A blow may hold it for some frames, place and all, while the figure itself goes on;
/// let go, it catches up within a few more.
/// </summary>
internal sealed class ShownPose
{
    private const int FramesToCatchUp = 4;

    private readonly Vector4[] _rows = new Vector4[BoneRows.Count];
    private readonly Vector4[] _held = new Vector4[BoneRows.Count];
    private bool _isHeld;
    private long _heldAt = -FramesToCatchUp;

    public ReadOnlySpan<Vector4> Rows => _rows;

    public void Hold(long frame)
    {
        if (!_isHeld) _rows.CopyTo(_held, 0);
        _isHeld = true;
        _heldAt = frame;
    }

    /// <summary>May be called as often in a frame as somebody asks.</summary>
    public void Follow(ReadOnlySpan<Vector4> own, long frame)
    {
        _isHeld = false;
        var share = (frame - _heldAt) / (float)FramesToCatchUp;
        if (share >= 1)
        {
            own.CopyTo(_rows);
            return;
        }

        CatchUp(own, share);
    }

    /// <summary>The figure turns as a whole. Straight from one place to another, its joints would meet in the middle.</summary>
    private void CatchUp(ReadOnlySpan<Vector4> own, float share)
    {
        var (from, to) = (BoneRows.MatrixOf(_held, Bone.Hips), BoneRows.MatrixOf(own, Bone.Hips));
        Matrix4x4.Invert(from, out var seenFrom);
        Matrix4x4.Invert(to, out var seenTo);
        var hips = Between(from, to, share);
        for (var bone = Bone.Hips; bone <= Bone.Tail3; bone++)
        {
            var pose = Matrix4x4.Lerp(BoneRows.MatrixOf(_held, bone) * seenFrom, BoneRows.MatrixOf(own, bone) * seenTo, share);
            BoneRows.Put(_rows, bone, pose * hips);
        }
    }

    private static Matrix4x4 Between(in Matrix4x4 from, in Matrix4x4 to, float share)
    {
        Matrix4x4.Decompose(from, out var fromScale, out var fromTurn, out var fromPlace);
        Matrix4x4.Decompose(to, out var toScale, out var toTurn, out var toPlace);
        var place = Matrix4x4.CreateScale(Vector3.Lerp(fromScale, toScale, share))
            * Matrix4x4.CreateFromQuaternion(Quaternion.Slerp(fromTurn, toTurn, share));
        place.Translation = Vector3.Lerp(fromPlace, toPlace, share);
        return place;
    }
}
