using System.Numerics;

namespace Arena.Engine.Figures;

/// <summary>
/// The pose in which a figure is seen. A blow may hold it for some frames, place and all, while the figure itself goes on;
/// let go, it catches up within a few more.
/// </summary>
internal sealed class ShownPose
{
    private const int FramesToCatchUp = 4;

    private readonly Vector4[] _rows = new Vector4[BoneRows.Count];
    private long _heldAt = -FramesToCatchUp;

    public ReadOnlySpan<Vector4> Rows => _rows;

    public void Hold(long frame) => _heldAt = frame;

    public void Follow(ReadOnlySpan<Vector4> own, long frame)
    {
        var left = _heldAt + FramesToCatchUp - frame;
        if (left <= 0)
        {
            own.CopyTo(_rows);
            return;
        }

        for (var i = 0; i < _rows.Length; i++) _rows[i] = Vector4.Lerp(_rows[i], own[i], 1f / (left + 1));
    }
}
