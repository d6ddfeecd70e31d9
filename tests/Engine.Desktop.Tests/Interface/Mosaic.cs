using System.Numerics;
using Arena.Content.Interface;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Vectors;
using Arena.Engine.Maths;
using SkiaSharp;

namespace Arena.Engine.Desktop.Tests.Interface;

/// <summary>Tiles of many sizes, each in its own colour. Behind them new pictures come and go until the first sheet is wiped.</summary>
internal static class Mosaic
{
    private const int Columns = 16, Rows = 9, Cell = 40;
    private const int UnitsPerPixel = 3;

    /// <summary>Just small enough to share a sheet. About 100 of them fill all sheets.</summary>
    private const int FillerSize = 280, Fillers = 200;

    /// <summary>In pixels.</summary>
    public static IEnumerable<(SKRectI Area, SKColor Color)> Tiles => Enumerable.Range(0, Columns * Rows).Select(i => (
        SKRectI.Create(i % Columns * Cell, i / Columns * Cell, 4 + i * 7 % 37, 4 + i * 11 % 36),
        new SKColor((byte)i, (byte)(255 - i), 128)));

    public static void Draw(string picture)
    {
        var world = new World();
        using var host = new DesktopHost(world, HostSettings.Unpaced(Columns * Cell, Rows * Cell) with { Fonts = Fonts.Sources });
        var canvas = InterfaceCanvas.Create(world).Object;
        var filler = Show(SKRectI.Create(FillerSize, FillerSize), SKColors.Black);
        foreach (var (area, color) in Tiles) Show(area, color);
        for (var i = 0; i < Fillers; i++)
        {
            filler.Sprite = Solid($"filler {i}", SKColors.Black);
            host.Window.Run(1);
        }

        host.Window.Run(1, picture);

        Image Show(SKRectI area, SKColor color) => canvas
            .Put("tile", Place.UpperLeft(
                area.Left * UnitsPerPixel, area.Top * UnitsPerPixel, area.Width * UnitsPerPixel, area.Height * UnitsPerPixel))
            .Add(new Image { Sprite = Solid($"{color}", color) });
    }

    public static void Fill(IPainter painter, Vector2 size, SKColor color) =>
        painter.Fill(Shapes.Box(0, 0, size.X, size.Y), new Color(color.Red / 255f, color.Green / 255f, color.Blue / 255f));

    private static Sprite Solid(string name, SKColor color) => new(name, new(90), (painter, size) => Fill(painter, size, color));
}
