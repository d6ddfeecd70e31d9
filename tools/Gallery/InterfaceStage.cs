using Arena.Content.Interface;
using Arena.Engine;
using Arena.Engine.Desktop.Interface;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Interface;
using Arena.Engine.Scenes;

namespace Arena.Gallery;

/// <summary>A window with nothing but an interface in it.</summary>
internal sealed class InterfaceStage : IDisposable
{
    /// <summary>Enough for everything to come to rest and to be painted exactly.</summary>
    private const int SettlingFrames = 4;

    private readonly GameWindow _window;
    private readonly InterfaceRenderer _renderer;
    private readonly InterfaceCanvas _canvas;

    public InterfaceStage(int width = 1280, int height = 720)
    {
        _window = new(World, new() { Width = width, Height = height, HasVerticalSync = false, FrameRate = 0 });
        _renderer = new(World, new FontBook(Fonts.Sources));
        _canvas = InterfaceCanvas.Create(World);
        _window.Layers.Add(() => Raylib_cs.Raylib.ClearBackground(new(67, 40, 122, 255)));
        _window.Layers.Add(_renderer.Draw);
    }

    public World World { get; } = new();

    public SceneObject Show(Template template)
    {
        var shown = template.Build(World, _canvas.Object);
        shown.SetActive(true);
        return shown;
    }

    public void Save(string path)
    {
        _window.Run(SettlingFrames, path);
        Console.WriteLine(path);
    }

    public void Dispose()
    {
        _renderer.Dispose();
        _window.Dispose();
    }
}
