using System.Numerics;
using Arena.Content.Arenas;
using Arena.Engine;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Scenery;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Physics;
using Arena.Engine.Scenery;
using Arena.Engine.Scenes;

namespace Arena.Gallery;

/// <summary>Writes pictures of arenas: as the player sees them, with the lobby's camera, and from above.</summary>
public static class ArenaGallery
{
    public static int Run(string[] args)
    {
        var world = new World(new() { Layers = ArenaLayers.CreateTable() });
        using var window = new GameWindow(world, new() { HasVerticalSync = false, FrameRate = 0 });
        var mask = new ShadowMask();
        var scenery = new SceneryPass(mask);
        var renderer = new Renderer(world, new ShadowPass(mask, scenery), scenery);
        window.Layers.Add(renderer.Draw);
        var camera = new SceneObject(world, "camera");
        var lens = camera.Add<Camera>(static lens => lens.FieldOfView = 48);
        camera.SetActive(true);
        var library = new PlaceLibrary();
        var places = args.Length == 0 || args[0] == "all" ? ArenaList.All : [ArenaList.Named(args[0])];
        foreach (var place in places)
        {
            var watch = System.Diagnostics.Stopwatch.StartNew();
            library.Get(place).Wait();
            Console.WriteLine($"{place}: built in {watch.ElapsedMilliseconds} ms");
            var arena = ArenaTemplate.Of(place, library).Build(world);
            arena.SetActive(true);
            foreach (var turn in (ReadOnlySpan<int>)[0, 120, 240])
            {
                var rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, turn * MathF.PI / 180);
                camera.Transform.Position = Vector3.Transform(new(2, 2.25f, -3.9f), rotation);
                camera.Transform.LookAt(Vector3.Transform(new(0.1f, 1.05f, 1.6f), rotation));
                window.Run(3);
                GameWindow.SavePicture($"out/{place}-{turn}.png");
            }

            arena.Destroy();
        }

        return 0;
    }
}
