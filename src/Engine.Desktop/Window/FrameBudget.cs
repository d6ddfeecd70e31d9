namespace Arena.Engine.Desktop.Window;

/// <summary>
/// Tells whether the machine can afford every detail, by the time that frames take to prepare: until they are handed over,
/// since what follows is mostly waiting for the screen.
/// </summary>
/// <param name="hasGraphicsCard">Every detail stays: its driver may wait for the screen in mid-frame, which would pass for work.</param>
public sealed class FrameBudget(bool hasGraphicsCard)
{
    /// <summary>Without a graphics card the whole frame takes some 4 ms more.</summary>
    private static readonly TimeSpan Most = TimeSpan.FromMilliseconds(11);

    /// <summary>So little that the details would fit in again.</summary>
    private static readonly TimeSpan Ample = TimeSpan.FromMilliseconds(7.5);

    /// <summary>Something was being loaded. That says nothing about the frames to come.</summary>
    private static readonly TimeSpan Stall = TimeSpan.FromMilliseconds(60);

    private const int FramesPerVerdict = 180;

    private TimeSpan _total;
    private int _frames;

    public bool IsKept { get; private set; } = true;

    public void Add(TimeSpan frame)
    {
        if (hasGraphicsCard || frame > Stall) return;
        _total += frame;
        if (++_frames < FramesPerVerdict) return;
        IsKept = _total / _frames < (IsKept ? Most : Ample);
        (_total, _frames) = (TimeSpan.Zero, 0);
    }
}
