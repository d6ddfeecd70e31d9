using Raylib_cs;

namespace Arena.Engine.Desktop.Interface;

/// <summary>A place on a sheet. It is lost when the sheet is wiped for new pictures.</summary>
internal sealed class SheetPlace(Sheet sheet, int x, int y, PaintedPixels picture)
{
    public Sheet Sheet => sheet;
    public Vector2 Min { get; } = new(x, y);
    public Vector2 Size { get; } = new(picture.Width, picture.Height);

    /// <summary>The upper left corner of what is shown, counted from that of the picture.</summary>
    public Vector2 Corner { get; } = new(picture.CornerX, picture.CornerY);

    public bool IsLost { get; set; }
}

/// <summary>A large texture that takes many painted pictures, row by row, so that they are drawn in one go.</summary>
internal sealed unsafe class Sheet : IDisposable
{
    private const PixelFormat Format = PixelFormat.UncompressedR8G8B8A8;

    private readonly List<SheetPlace> _places = [];
    private readonly GpuTexture _texture;
    private int _x;
    private int _y;
    private int _rowHeight;

    public Sheet(int size)
    {
        Size = size;
        _texture = new(Rlgl.LoadTexture(null, size, size, Format, 1));
    }

    public int Size { get; }
    public uint Id => _texture.Id;

    /// <summary>Returns null when there is no room left.</summary>
    public SheetPlace? Add(PaintedPixels picture)
    {
        if (_x + picture.Width > Size)
        {
            _x = 0;
            _y += _rowHeight;
            _rowHeight = 0;
        }

        if (picture.Width > Size || _y + picture.Height > Size) return null;
        Rlgl.UpdateTexture(Id, _x, _y, picture.Width, picture.Height, Format, picture.First);
        var place = new SheetPlace(this, _x, _y, picture);
        _places.Add(place);
        _x += picture.Width;
        _rowHeight = Math.Max(_rowHeight, picture.Height);
        return place;
    }

    public void Wipe()
    {
        foreach (var place in _places) place.IsLost = true;
        _places.Clear();
        (_x, _y, _rowHeight) = (0, 0, 0);
    }

    public void Dispose()
    {
        Wipe();
        _texture.Dispose();
    }
}
