using Arena.Content.Interface;
using Arena.Engine.Drawing;
using Arena.Engine.Interface;
using SkiaSharp;

namespace Arena.Engine.Desktop.Tests.Interface;

/// <summary>The first frame of a page that hides everything behind it, on a machine that is late already.</summary>
internal static class LatePage
{
    public static readonly SKColor Color = SKColors.Lime;

    public static void Draw(string picture)
    {
        var world = new World();
        using var host = new DesktopHost(world, HostSettings.Unpaced(640, 360) with { Fonts = Fonts.Sources });
        var canvas = InterfaceCanvas.Create(world);
        var dot = canvas.Object.Put("dot", Place.UpperLeft(0, 0, 9, 9)).Add(new Image { Sprite = LargePictures.Telltale("dot") });
        host.Interface!.PaintAhead(dot.Object, canvas);
        host.Window.Run(3);

        host.Window.Layers.Insert(0, () => Thread.Sleep(10));
        var page = canvas.Object.Put("page", Place.Fill());
        page.Add(new Image { Sprite = new("page", new(90), (painter, size) => Mosaic.Fill(painter, size, Color)) });
        page.Add<WorldCover>();
        host.Window.Run(1, picture);
    }
}
