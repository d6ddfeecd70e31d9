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

        for (var i = 0; i < _rows.Length; i++) _rows[i] = Vector4.Lerp(_held[i], own[i], share);
    }
}
