using Arena.Engine.Loop;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// Finds painted pictures a place on the graphics card. Small ones share sheets, which are filled one after the other. A sheet that
/// nothing shows any more is wiped and filled anew; when all are in use the first is, and what is still needed of it is painted again.
/// So a game may show as many different texts as it likes.
/// A large picture has a sheet of its own, which is freed soon after the picture was last shown.
/// </summary>
internal sealed class SheetBook(Clock clock) : IDisposable
{
    public const double SecondsKept = 1;

    /// <summary>Longer, since a window that comes back has many small pictures.</summary>
    private const double SharedSecondsKept = 2;

    private const int SharedWidth = 1024, SharedHeight = 512;
    private const int MostShared = 32;
    private const int LargestSharedPicture = 300 * 300;

    /// <summary>How many times as large as its picture a sheet may be that is taken over.</summary>
    private const int MostSpareRoom = 3;

    private readonly List<Sheet> _shared = [];
    private readonly List<Sheet> _single = [];
    private int _open = -1;

    public SheetPlace Add(IPixels picture)
    {
        if (picture.Width * picture.Height > LargestSharedPicture || picture.Width > SharedWidth || picture.Height > SharedHeight)
            return AddSingle(picture.Width, picture.Height).Add(picture)!;
        return (_open < 0 ? null : _shared[_open].Add(picture)) ?? OpenNext().Add(picture)!;
    }

    /// <summary>
    /// Frees large pictures that are no longer shown, except for the largest, or the latest of those: otherwise a flash would be
    /// unpacked and uploaded anew for each hit.
    /// </summary>
    public void ReleaseUnused()
    {
        _single.Sort(static (one, other) => (one.Area, one.LastUse).CompareTo((other.Area, other.LastUse)));
        var hasSpare = false;
        for (var i = _single.Count - 1; i >= 0; i--)
        {
            if (!IsIdle(_single[i])) continue;
            if (hasSpare)
            {
                _single[i].Dispose();
                _single.RemoveAt(i);
            }

            hasSpare = true;
        }
    }

    /// <summary>All places are lost.</summary>
    public void Clear()
    {
        foreach (var sheet in _shared.Concat(_single)) sheet.Dispose();
        _shared.Clear();
        _single.Clear();
        _open = -1;
    }

    public void Dispose() => Clear();

    /// <summary>Its sides are odd: a software renderer compiles other shaders where one is a power of two.</summary>
    private Sheet AddSingle(int width, int height)
    {
        // Fresh memory for a whole window can cost ten milliseconds, so a sheet that this frame doesn't show is taken over.
        var sheet = _single.Where(sheet => sheet.LastUse < clock.UnscaledTime && sheet.Size.X >= width && sheet.Size.Y >= height)
            .MinBy(sheet => sheet.Area);
        if (sheet is null || sheet.Area > MostSpareRoom * width * height) _single.Add(sheet = new(width | 1, height | 1));
        else sheet.Wipe();
        return sheet;
    }

    private bool IsIdle(Sheet sheet) => clock.UnscaledTime - sheet.LastUse >= SecondsKept;

    private Sheet OpenNext()
    {
        var idle = _shared.FindIndex(sheet => clock.UnscaledTime - sheet.LastUse >= SharedSecondsKept);
        _open = idle >= 0 ? idle : _shared.Count < MostShared ? _shared.Count : (_open + 1) % MostShared;
        if (_open == _shared.Count) _shared.Add(new(SharedWidth, SharedHeight));
        else _shared[_open].Wipe();
        return _shared[_open];
    }
}
