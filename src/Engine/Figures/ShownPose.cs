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
    /// <param name="hips">Their joint in the bind pose.</param>
    public void Follow(ReadOnlySpan<Vector4> own, Vector3 hips, long frame)
    {
        _isHeld = false;
        var share = (frame - _heldAt) / (float)FramesToCatchUp;
        if (share >= 1)
        {
            own.CopyTo(_rows);
            return;
        }

        CatchUp(own, hips, share);
    }

    /// <summary>
    /// The figure turns as a whole, about its hips. Straight from one place to another, its joints would meet in the middle.
    /// </summary>
    private void CatchUp(ReadOnlySpan<Vector4> own, Vector3 hips, float share)
    {
        var (from, to) = (BoneRows.MatrixOf(_held, Bone.Hips), BoneRows.MatrixOf(own, Bone.Hips));
        Matrix4x4.Decompose(from, out _, out var fromTurn, out _);
        Matrix4x4.Decompose(to, out _, out var toTurn, out _);
        var (fromPlace, toPlace) = (Vector3.Transform(hips, from), Vector3.Transform(hips, to));
        var (turn, place) = (Quaternion.Slerp(fromTurn, toTurn, share), Vector3.Lerp(fromPlace, toPlace, share));
        var (onwards, back) = (Move(fromPlace, fromTurn), Move(toPlace, toTurn));
        for (var bone = Bone.Hips; bone <= Bone.Tail3; bone++)
            BoneRows.Put(_rows, bone, Matrix4x4.Lerp(BoneRows.MatrixOf(_held, bone) * onwards, BoneRows.MatrixOf(own, bone) * back, share));

        Matrix4x4 Move(Vector3 joint, Quaternion turned) =>
            Matrix4x4.CreateTranslation(-joint) * Matrix4x4.CreateFromQuaternion(turn * Quaternion.Conjugate(turned))
            * Matrix4x4.CreateTranslation(place);
    }
}
