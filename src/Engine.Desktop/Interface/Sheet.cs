using Raylib_cs;

namespace Arena.Engine.Desktop.Interface;

/// <summary>A place on a sheet. It is lost when the sheet is wiped or freed.</summary>
internal sealed class SheetPlace(Sheet sheet, int x, int y, IPixels picture)
{
    public Sheet Sheet => sheet;
    public Vector2 Min { get; } = new(x, y);
    public Vector2 Size { get; } = new(picture.Width, picture.Height);

    /// <summary>The upper left corner of what is shown, counted from that of the picture.</summary>
    public Vector2 Corner { get; } = picture.Corner;

    public bool IsLost { get; set; }
}

/// <summary>A texture that takes painted pictures, in rows of like height, so that they are drawn in one go.</summary>
internal sealed unsafe class Sheet(int width, int height) : IDisposable
{
    private readonly List<SheetPlace> _places = [];
    private readonly List<Row> _rows = [];
    private readonly GpuTexture _texture = new(Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1));

    public Vector2 Size { get; } = new(width, height);
    public int Area => width * height;
    public uint Id => _texture.Id;

    /// <summary>When one of its pictures was last needed, in real seconds.</summary>
    public double LastUse { get; set; }

    /// <summary>Returns null when there is no room left.</summary>
    public SheetPlace? Add(IPixels picture)
    {
        if (FindRow(picture) is not { } row) return null;
        using (var pixels = picture.Open()) _texture.Write(pixels, row.Filled, row.Top, picture.Width, picture.Height);
        var place = new SheetPlace(this, row.Filled, row.Top, picture);
        _places.Add(place);
        row.Filled += picture.Width;
        return place;
    }

    public void Wipe()
    {
        foreach (var place in _places) place.IsLost = true;
        _places.Clear();
        _rows.Clear();
    }

    public void Dispose()
    {
        Wipe();
        _texture.Dispose();
    }

    /// <summary>The shortest row that fits, or a new one if that is much too tall and the sheet has room.</summary>
    private Row? FindRow(IPixels picture)
    {
        var best = _rows.Where(row => row.Height >= picture.Height && row.Filled + picture.Width <= width).MinBy(row => row.Height);
        var top = _rows.Count == 0 ? 0 : _rows[^1].Top + _rows[^1].Height;
        if (best?.Height <= picture.Height * 3 / 2 || picture.Width > width || top + picture.Height > height) return best;

        // With some headroom, since the next text of the same size may have a taller letter.
        _rows.Add(new(top, Math.Min(picture.Height * 9 / 8, height - top)));
        return _rows[^1];
    }

    private sealed class Row(int top, int height)
    {
        public int Top => top;
        public int Height => height;
        public int Filled { get; set; }
    }
}
