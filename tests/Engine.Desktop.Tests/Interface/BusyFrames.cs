using Arena.Content.Interface;
using Arena.Engine.Interface;
using SkiaSharp;

namespace Arena.Engine.Desktop.Tests.Interface;

/// <summary>
/// Two rows of tiles that take longer to paint than a frame has. The upper row came a while ago. The lower one came in a frame that was
/// late already, so the next one, which is the last, begins to paint it. In the late frame a tile in the corner, in front of them all,
/// also turned from red to blue, and a large picture below it came back after another had taken its sheet.
/// </summary>
internal static class BusyFrames
{
    public const int Tiles = 3, TilePixels = 280;

    private const int TileUnits = TilePixels * 3 / 2;

    public static void Draw(string picture)
    {
        var world = new World();
        using var host = new DesktopHost(world, HostSettings.Unpaced() with { Fonts = Fonts.Sources });
        var canvas = InterfaceCanvas.Create(world);
        var rows = canvas.Object.Put("rows", Place.Fill());
        var corner = canvas.Object.Put("corner", Place.UpperLeft(1830, 0, 90, 90)).Add(new Image { Sprite = Tile(SKColors.Red, 0) });
        host.Interface!.PaintAhead(corner.Object, canvas);
        var large = canvas.Object.Put("large", Place.UpperLeft(1350, 300, 510, 510)).Add<Image>();
        var returning = LargePictures.Telltale("returning");
        ShowLarge(returning);
        ShowLarge(Tile(SKColors.Red, 20));
        AddRow(0);
        host.Window.Run(2 * Tiles);
        host.Window.Layers.Insert(0, () => Thread.Sleep(10));
        AddRow(1);
        corner.Sprite = Tile(SKColors.Blue, 0);
        large.Sprite = returning;
        host.Window.Run(2, picture);

        // It is painted in the background.
        void ShowLarge(Sprite sprite)
        {
            large.Sprite = sprite;
            host.Window.Run(2);
            Thread.Sleep(TimeSpan.FromSeconds(1));
            host.Window.Run(2);
        }

        void AddRow(int row)
        {
            for (var i = 0; i < Tiles; i++)
                rows.Put("tile", Place.UpperLeft(i * TileUnits, row * TileUnits, TileUnits, TileUnits))
                    .Add(new Image { Sprite = Tile(SKColors.Lime, 20) });
        }
    }

    private static Sprite Tile(SKColor color, int milliseconds) => new($"{Guid.NewGuid()}", new(90), (painter, size) =>
    {
        Thread.Sleep(milliseconds);
        Mosaic.Fill(painter, size, color);
    });
}
