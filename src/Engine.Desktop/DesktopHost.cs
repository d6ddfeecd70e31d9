using Arena.Engine.Desktop.Audio;
using Arena.Engine.Desktop.Interface;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Figures;
using Arena.Engine.Interface.Text;
using Arena.Engine.Platform;

namespace Arena.Engine.Desktop;

/// <summary>Gives a world everything that it needs of a desktop: window, renderers, sound device and platform.</summary>
public sealed class DesktopHost : IDisposable
{
    private readonly SoundDevice? _sound;

    public DesktopHost(World world, HostSettings settings)
    {
        World = world;
        Window = new(world, settings.Window);
        Pictures = settings.Pictures;
        Opening = settings.Opening;
        Opening?.Show();

        Platform = new DesktopPlatform(world.Logger);
        Wardrobe = new(world.Logger, Pictures);
        Window.Turns.IsLimited = settings.PaintsAhead;
        Renderer = WorldRenderer.Create(world, Wardrobe, Window.Turns);
        Window.Layers.Add(Renderer.Draw);
        if (settings.Fonts is { } fonts)
        {
            var album = new PhotoAlbum(Renderer, world, Pictures);
            Interface = new(world, new FontBook([.. fonts]), Renderer.FindPicture) { Album = album, Turns = Window.Turns };
            Window.Layers.InsertRange(0, [Interface.Paint, Renderer.MakePictures, album.TakeNext]);
            Window.Layers.Add(Interface.Draw);
            if (settings.PaintsAhead) world.Interface.AheadPainter = Interface;
        }

        if (Opening is not null) Window.Layers.Add(Opening.Keep);
        if (settings.HasSound) _sound = new(world.Mixer, world.Logger);
    }

    public World World { get; }
    public GameWindow Window { get; }
    public IPlatform Platform { get; }
    public PaintedPictures? Pictures { get; }
    public OpeningPicture? Opening { get; }
    public Wardrobe Wardrobe { get; }
    public Renderer Renderer { get; }

    /// <summary>Null without fonts.</summary>
    public InterfaceRenderer? Interface { get; }

    public void Dispose()
    {
        _sound?.Dispose();
        Interface?.Dispose();
        Window.Dispose();
    }
}

public sealed record HostSettings
{
    public WindowSettings Window { get; init; } = new();

    /// <summary>Without them no interface is drawn.</summary>
    public IEnumerable<FontSource>? Fonts { get; init; }

    /// <summary>Keeps painted pictures between runs.</summary>
    public PaintedPictures? Pictures { get; init; }

    /// <summary>Fills the window while the rest is being made.</summary>
    public OpeningPicture? Opening { get; init; }

    public bool HasSound { get; init; } = true;

    /// <summary>Without it every frame waits until all that it shows is painted and loaded.</summary>
    public bool PaintsAhead { get; init; } = true;

    /// <summary>For pictures and measurements: silent, and as fast as frames can be drawn.</summary>
    public static HostSettings Unpaced(int width = 1280, int height = 720) => new()
    {
        Window = new() { Width = width, Height = height, HasVerticalSync = false, FrameRate = 0, HasSmoothEdges = false },
        HasSound = false,
        PaintsAhead = false,
    };
}
