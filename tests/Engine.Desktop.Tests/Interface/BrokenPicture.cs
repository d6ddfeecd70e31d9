using Arena.Content.Interface;
using Arena.Engine.Interface;

namespace Arena.Engine.Desktop.Tests.Interface;

/// <summary>On the left a picture with a mistake in its painter, on the right a good one.</summary>
internal static class BrokenPicture
{
    public static void Draw(string picture)
    {
        var world = new World();
        using var host = new DesktopHost(world, HostSettings.Unpaced(640, 360) with { Fonts = Fonts.Sources });
        var canvas = InterfaceCanvas.Create(world).Object;
        var broken = new Sprite("broken", new(90), (_, _) => throw new InvalidOperationException("A mistake in this picture."));
        canvas.Put("broken", Place.UpperLeft(0, 0, 300, 300)).Add(new Image { Sprite = broken });
        canvas.Put("good", Place.UpperLeft(300, 0, 300, 300)).Add(new Image { Sprite = LargePictures.Telltale("good") });
        host.Window.Run(3, picture);
    }
}
