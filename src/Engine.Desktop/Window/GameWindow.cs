using Arena.Engine.Drawing;
using Arena.Engine.Loop;
using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>The window that the game runs in. It turns the loop with real time and shows what the renderer draws.</summary>
public sealed class GameWindow : IDisposable
{
    private readonly World _world;

    public GameWindow(World world, WindowSettings settings)
    {
        _world = world;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | (settings.HasVerticalSync ? ConfigFlags.VSyncHint : 0));
        Raylib.InitWindow(settings.Width, settings.Height, settings.Title);

        // Without a display the library only warns, and the next call would end the process.
        if (!Raylib.IsWindowReady()) throw new InvalidOperationException("No window could be opened. Is there a screen, and OpenGL 3.3?");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(settings.FrameRate);
        world.Input.Device = new DesktopInput();
        ReadSize();
    }

    /// <summary>Drawn at the end of each frame, the later on top.</summary>
    public List<Action> Layers { get; } = [];

    /// <summary>Runs until the window is closed, or for a number of frames.</summary>
    public void Run(int frames = int.MaxValue)
    {
        _world.Loop.Add(LoopPhase.Draw, Draw);
        for (var frame = 0; frame < frames && !Raylib.WindowShouldClose(); frame++)
        {
            ReadSize();
            _world.Loop.Step(Raylib.GetFrameTime());
        }
    }

    /// <summary>Writes what the window shows as a picture.</summary>
    public static void SavePicture(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        Rlgl.DrawRenderBatchActive();
        var picture = Raylib.LoadImageFromScreen();
        Raylib.ExportImage(picture, path);
        Raylib.UnloadImage(picture);
    }

    public void Dispose() => Raylib.CloseWindow();

    private void Draw()
    {
        Raylib.BeginDrawing();
        foreach (var layer in Layers) layer();
        Raylib.EndDrawing();
    }

    private void ReadSize() => _world.Drawing.PictureSize = new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
}

public sealed record WindowSettings
{
    public string Title { get; init; } = "Arena";
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;
    public int FrameRate { get; init; } = 60;
    public bool HasVerticalSync { get; init; } = true;
}
