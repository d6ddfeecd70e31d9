namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// Sheets that are filled one after the other. When the last one is full the first is wiped, and what is still needed of it
/// is painted again. So a game may show as many different texts as it likes.
/// </summary>
internal sealed class SheetBook : IDisposable
{
    private const int SmallestSheet = 2048;
    private const int SheetCount = 4;

    private readonly Sheet?[] _sheets = new Sheet?[SheetCount];
    private int _open;

    public SheetPlace Add(PaintedPixels picture)
    {
        if (_sheets[_open]?.Add(picture) is { } place) return place;
        if (_sheets[_open] is not null) _open = (_open + 1) % SheetCount;
        return Clear(_open, Math.Max(picture.Width, picture.Height)).Add(picture)!;
    }

    /// <summary>Makes the next sheet now, which takes several frames' time, instead of when the open one is full.</summary>
    public void Reserve() => _sheets[(_open + 1) % SheetCount] ??= new(SmallestSheet);

    public void Dispose()
    {
        for (var i = 0; i < SheetCount; i++)
        {
            _sheets[i]?.Dispose();
            _sheets[i] = null;
        }
    }

    private Sheet Clear(int index, int atLeast)
    {
        if (_sheets[index] is { } sheet && sheet.Size >= atLeast)
        {
            sheet.Wipe();
            return sheet;
        }

        _sheets[index]?.Dispose();
        var size = SmallestSheet;
        while (size < atLeast) size *= 2;
        return _sheets[index] = new(size);
    }
}
