using Arena.Content.Interface;
using Arena.Engine.Interface;
using Arena.Engine.Interface.Vectors;
using Arena.Engine.Scenes;
using Raylib_cs;
using Color = Arena.Engine.Maths.Color;
using Image = Arena.Engine.Interface.Image;

namespace Arena.Engine.Desktop.Tests.Interface;

/// <summary>Things of the interface along the edges of the picture, each at a place of its own.</summary>
internal static class InterfaceLandmarks
{
    private static readonly Sprite Dot =
        new("dot", new(90), (painter, size) => painter.Fill(Shapes.Circle(size.X / 2, size.Y / 2, size.X / 2), Color.White));

    public static void Draw(string picture)
    {
        var world = new World();
        using var host = new DesktopHost(world, HostSettings.Unpaced(640, 360) with { Fonts = Fonts.Sources });
        Build(world);

        // Whatever is drawn by the window's library afterwards must look as ever.
        host.Window.Layers.Add(() => Raylib.DrawRectangle(10, 330, 20, 20, Raylib_cs.Color.Magenta));
        host.Window.Run(3, picture);
    }

    private static void Build(World world)
    {
        var canvas = InterfaceCanvas.Create(world).Object;
        Show(canvas, Place.UpperLeft(30, 30, 90, 90), Dot).Color = new(1, 0, 0);
        Show(canvas, Place.UpperLeft(150, 30, 90, 90), Dot)
            .Object.Add<Shadow>(shadow => (shadow.Color, shadow.Distance) = (new(0, 0, 1), new(0, -60)));

        var half = Show(canvas, Place.UpperLeft(270, 30, 90, 90), Sprite.Plain);
        (half.Color, half.Fill, half.FillAmount) = (new(0, 1, 0), FillKind.FromLeft, 0.5f);

        var area = canvas.Put("area", Place.UpperLeft(390, 30, 90, 90));
        var content = Show(area, Place.Left(0, 180, 90), Sprite.Plain);
        area.Add<ScrollArea>(made => made.Content = content.Rectangle);

        var grey = Show(canvas, Place.UpperLeft(540, 30, 90, 90), Dot);
        (grey.Color, grey.Material) =
            (Color.White, new Engine.Interface.GraphicMaterial((Engine.Interface.GraphicMaterial.Progress, 0.5f)));
    }

    private static Image Show(SceneObject parent, Place place, Sprite sprite) =>
        parent.Put("landmark", place).Add<Image>(image => image.Sprite = sprite);
}
