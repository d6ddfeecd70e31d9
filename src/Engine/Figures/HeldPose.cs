using System.Numerics;

namespace Arena.Engine.Figures;

/// <summary>
/// A blow may hold what is seen of a figure for some frames, place and all, while the figure itself goes on.
/// Let go, it catches up within a few more.
/// </summary>
internal sealed class HeldPose
{
    private const int FramesToCatchUp = 4;

    private readonly Vector4[] _rows = new Vector4[BoneRows.Count];
    private long _letGoAt = -FramesToCatchUp;

    public bool IsHeld { get; private set; }

    public void Hold(ReadOnlySpan<Vector4> own, long frame)
    {
        Show(own, frame, _rows);
        IsHeld = true;
    }

    public void LetGo(long frame)
    {
        IsHeld = false;
        _letGoAt = frame;
    }

    public void Show(ReadOnlySpan<Vector4> own, long frame, Span<Vector4> into)
    {
        var share = IsHeld ? 0 : (frame - _letGoAt + 1f) / FramesToCatchUp;
        if (share >= 1) own.CopyTo(into);
        else
            for (var i = 0; i < into.Length; i++) into[i] = Vector4.Lerp(_rows[i], own[i], share);
    }
}
