using Arena.Content.Interface;
using Arena.Engine;
using Arena.Engine.Desktop.Interface;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Interface;
using Arena.Game.Foundation.Localization;
using Arena.Rehearsal;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>A window with nothing but an interface in it.</summary>
internal sealed class InterfaceStage : IDisposable
{
    /// <summary>Enough for everything to come to rest and to be painted exactly.</summary>
    public const int SettlingFrames = 30;

    private readonly GameWindow _window;
    private readonly InterfaceRenderer _renderer;
    private readonly LanguageCode _language;
    private InterfaceCanvas? _canvas;

    public InterfaceStage(int width = 1280, int height = 720, string? backdrop = null, LanguageCode language = LanguageCode.English,
        World? world = null)
    {
        World = world ?? new();
        _window = new(World, new() { Width = width, Height = height, HasVerticalSync = false, FrameRate = 0 });
        _renderer = new(World, new FontBook(Fonts.Sources));
        _language = language;
        _window.Layers.Add(() => Raylib.ClearBackground(new(67, 40, 122, 255)));
        if (backdrop is not null)
        {
            var picture = Raylib.LoadTexture(backdrop);
            _window.Layers.Add(() => Raylib.DrawTexture(picture, 0, 0, Color.White));
        }

        _window.Layers.Add(_renderer.Draw);
    }

    public World World { get; }
    public BattleScene Scene { get; private set; } = null!;

    public void Clear()
    {
        _canvas ??= InterfaceCanvas.Create(World);
        while (_canvas.Object.ChildCount > 0) _canvas.Object.GetChild(0).Destroy();
        Scene = new(World, _canvas, _language);
    }

    public void Save(string path, int frames = SettlingFrames)
    {
        _window.Run(frames, path);
        Console.WriteLine(path);
    }

    public void Dispose()
    {
        _renderer.Dispose();
        _window.Dispose();
    }
}
