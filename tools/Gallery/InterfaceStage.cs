/*
 * Runs the game's interface in a desktop window and saves pictures of it. Callers go through
 * Clear, then fill Scene, then Save, and repeat this for each picture; before the first Clear,
 * Scene is null. The world, the window and the canvas are kept between pictures.
 */
using Arena.Content.Interface;
using Arena.Engine;
using Arena.Engine.Desktop;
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

    private readonly DesktopHost _host;
    private readonly LanguageCode _language;
    private InterfaceCanvas? _canvas;

    public InterfaceStage(int width = 1280, int height = 720, string? backdrop = null, LanguageCode language = LanguageCode.English,
        World? world = null)
    {
        World = world ?? new();
        _host = new(World, HostSettings.Unpaced(width, height) with { Fonts = Fonts.Sources });
        _language = language;
        // Has to follow the host, since Raylib loads textures only once a window is open. Without
        // a backdrop the empty texture draws nothing and the plain colour remains.
        var picture = backdrop is null ? default : Raylib.LoadTexture(backdrop);
        var layers = _host.Window.Layers;
        // Inserted right before the interface's layer, so the clearing and the backdrop come under
        // it.
        layers.Insert(layers.IndexOf(_host.Interface!.Draw), () =>
        {
            Raylib.ClearBackground(new(67, 40, 122, 255));
            Raylib.DrawTexture(picture, 0, 0, Color.White);
        });
    }

    public World World { get; }
    public Renderer Renderer => _host.Renderer;
    public BattleScene Scene { get; private set; } = null!;

    public void Clear()
    {
        _canvas ??= InterfaceCanvas.Create(World);
        while (_canvas.Object.ChildCount > 0) _canvas.Object.GetChild(0).Destroy();
        Scene = new(World, _canvas, _language);
    }

    public void Save(string path, int frames = SettlingFrames)
    {
        // Runs one frame fewer than asked, because the last one is run with the path: 6 means 5
        // and then 1.
        for (var frame = 1; frame < frames; frame++)
        {
            _host.Window.Run(1);
            _host.Interface!.Album!.TakeAll();
        }

        _host.Window.Run(1, path);
        Console.WriteLine(path);
    }

    public void Dispose() => _host.Dispose();
}
