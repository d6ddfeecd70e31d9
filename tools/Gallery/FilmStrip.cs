/*
 * Collects pictures into a grid on one image held in memory. The constructor fixes the size of the
 * sheet, Add fills the cells from left to right and top to bottom, and Save writes the result.
 * Write and Fill draw anywhere on the sheet, as for a chart in the footer.
 */
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>Pictures side by side on one sheet, each with a few words.</summary>
internal sealed class FilmStrip
{
    private const int Gap = 6;
    private static readonly Color Paper = new(255, 240, 207, 255);
    private static readonly Color Dark = new(20, 10, 28, 255);

    private readonly int _columns;
    private readonly int _width;
    private readonly int _height;
    private Image _sheet;
    private int _count;

    public FilmStrip(int columns, int rows, int width, int height, int footer = 0)
    {
        (_columns, _width, _height) = (columns, width, height);
        // Each cell brings its own gap, and one more closes the edge: two rows of 300 end at 618.
        // The sheet's height builds on this value.
        FooterTop = rows * (height + Gap) + Gap;
        _sheet = Raylib.GenImageColor(columns * (width + Gap) + Gap, FooterTop + footer, Dark);
    }

    /// <summary>Free room for a chart begins here.</summary>
    public int FooterTop { get; }

    /// <summary>Takes the picture over; it may be larger than a cell.</summary>
    public void Add(Image picture, string text)
    {
        // The running count gives the cell. With four columns of 400 by 300, the sixth picture
        // goes to column 1, row 1, at 412 and 312. Callers must add no more pictures than columns
        // times rows.
        var left = Gap + _count % _columns * (_width + Gap);
        var top = Gap + _count / _columns * (_height + Gap);
        _count++;
        // Stretches to the cell without keeping proportions, so pictures should have the cell's
        // shape.
        Raylib.ImageResize(ref picture, _width, _height);
        Raylib.ImageDraw(ref _sheet, picture, new(0, 0, _width, _height), new(left, top, _width, _height), Color.White);
        Raylib.UnloadImage(picture);
        // A dark bar sized to the caption, 7 pixels wider on each side, keeps the words readable
        // over any picture.
        Raylib.ImageDrawRectangle(ref _sheet, left, top, Raylib.MeasureText(text, 20) + 14, 26, Dark);
        Write(text, left + 7, top + 4, 20);
    }

    /// <summary>
    /// Places are in pixels of the whole sheet, not of a cell.
    /// </summary>
    public void Write(string text, int left, int top, int size) => Raylib.ImageDrawText(ref _sheet, text, left, top, size, Paper);

    public void Fill(int left, int top, int width, int height, Color color) =>
        Raylib.ImageDrawRectangle(ref _sheet, left, top, width, height, color);

    public void Save(string path) => Studio.Save(_sheet, path);
}
