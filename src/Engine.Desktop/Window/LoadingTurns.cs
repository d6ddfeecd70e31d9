namespace Arena.Engine.Desktop.Window;

/// <summary>
/// Spreads slow work that can wait, such as loading a film's figures: a frame gets one piece of it, and none if it is late already.
/// </summary>
public sealed class LoadingTurns(TimeProvider time)
{
    private static readonly TimeSpan Late = TimeSpan.FromMilliseconds(5);

    /// <summary>On a slow machine every frame is late.</summary>
    private const int MostRefusedFrames = 2;

    private long _frameStart;
    private bool _isTaken;
    private bool _wasRefused;
    private int _refusedFrames;

    /// <summary>Without it, all may load at once.</summary>
    public bool IsLimited { get; set; }

    /// <summary>How long this frame has taken so far.</summary>
    public TimeSpan Elapsed => time.GetElapsedTime(_frameStart);

    public bool IsLate => Elapsed > Late;

    public void BeginFrame()
    {
        _refusedFrames = _wasRefused ? _refusedFrames + 1 : 0;
        (_frameStart, _isTaken, _wasRefused) = (time.GetTimestamp(), false, false);
    }

    /// <summary>Returns whether the caller may do one piece of work now. If not, it asks again in the next frame.</summary>
    public bool TryTake()
    {
        if (!IsLimited) return true;
        if (_isTaken) return false;
        _wasRefused = IsLate && _refusedFrames < MostRefusedFrames;
        return _isTaken = !_wasRefused;
    }
}
