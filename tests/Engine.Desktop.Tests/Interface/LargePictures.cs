using Arena.Content.Interface;
using Arena.Engine.Interface;
using Arena.Engine.Scenes;
using SkiaSharp;

namespace Arena.Engine.Desktop.Tests.Interface;

/// <summary>
/// Three pictures with sheets of their own, whose colour tells whether they had to be painted again. On the left one that was hidden
/// while others came and went, in the middle one that flashes up now and then, on the right one whose new size takes for ever to paint.
/// </summary>
internal static class LargePictures
{
    public static readonly SKColor PaintedOnce = SKColors.Lime, PaintedAgain = SKColors.Blue;

    private const int LongerThanKept = 70;

    public static void Draw(string picture)
    {
        var world = new World();
        using var host = new DesktopHost(world, HostSettings.Unpaced(640, 360) with { Fonts = Fonts.Sources });
        var canvas = InterfaceCanvas.Create(world).Object;
        var dot = canvas.Put("dot", Place.UpperLeft(0, 0, 9, 9)).Add(new Image { Sprite = Telltale("dot") }).Object;
        var flash = Show(Place.UpperLeft(0, 0, 1260, 1080), Telltale("flash"));
        var returning = Show(Place.UpperLeft(-630, 0, 1260, 1080), Telltale("returning"));
        var slow = Show(Place.UpperLeft(1260, 0, 1260, 1080), Telltale("slow", beforeRepainting: () => Thread.Sleep(Timeout.Infinite)));
        var other = Show(Place.UpperLeft(0, 0, 1260, 1080), Telltale("other"));

        // The spare room holds one of them: the one that was shown last.
        foreach (var hidden in (SceneObject[])[returning, other, flash])
        {
            host.Window.Run(3);
            hidden.SetActive(false);
        }

        host.Window.Run(LongerThanKept);
        returning.SetActive(true);
        flash.SetActive(true);
        other.SetActive(true);
        host.Window.Run(3);

        // From now on large pictures are painted in the background. The spare room goes to one that is hidden later.
        host.Interface!.PaintAhead(dot, canvas.Require<InterfaceCanvas>());
        slow.Rectangle().Width += 30;
        host.Window.Run(5);
        other.SetActive(false);
        host.Window.Run(LongerThanKept, picture);

        SceneObject Show(Place place, Sprite sprite) => canvas.Put(sprite.Name, place).Add(new Image { Sprite = sprite }).Object;
    }

    public static Sprite Telltale(string name, Action? beforeRepainting = null)
    {
        var paintings = 0;
        return new(name, new(90), (painter, size) =>
        {
            if (paintings++ > 0) beforeRepainting?.Invoke();
            Mosaic.Fill(painter, size, paintings == 1 ? PaintedOnce : PaintedAgain);
        });
    }
}
