using System.Diagnostics;
using Arena.Engine.Logging;
using Arena.Engine.Loop;
using Raylib_cs;

namespace Arena.Engine.Desktop.Window;

/// <summary>The window that the game runs in. It turns the loop with real time and shows what the renderer draws.</summary>
public sealed class GameWindow : IDisposable
{
    // After a stall the game goes on from where it stood instead of leaping over it.
    private const float LongestFrame = 0.25f;

    /// <summary>While the window is minimised.</summary>
    private static readonly TimeSpan BetweenLooks = TimeSpan.FromMilliseconds(50);

    private readonly World _world;
    private readonly FrameBudget _budget;
    private readonly StillPicture _still;
    private readonly ScreenSaver _screenSaver = new();
    private long _frameStart;
    private int _frameRate;
    private string? _picture;

    public GameWindow(World world, WindowSettings settings)
    {
        _world = world;
        _still = new(world);
        Screen.Require();

        // A game that could not be put together has left its own.
        if (Raylib.IsWindowReady()) Raylib.CloseWindow();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow
            | (settings.HasVerticalSync ? ConfigFlags.VSyncHint : 0)
            | (settings.HasSmoothEdges ?? Screen.HasGraphicsCard ? ConfigFlags.Msaa4xHint : 0));
        GraphicsGuard.Watch(() => Raylib.InitWindow(settings.Width, settings.Height, settings.Title), () =>
        {
            world.Logger.Error("No window can be opened: the graphics driver doesn't offer OpenGL 3.3.");
            settings.Refused?.Invoke();
        });

        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window could be opened.");
        ScreenLoss.Watch(() =>
        {
            settings.Lost?.Invoke();
            world.Logger.Error("The screen is gone, and so the program ends.");
        });
        _budget = new(hasGraphicsCard: !OpenGl.IsSoftware);
        if (settings.FitsScreen) InitialSize.Apply(settings);
        Raylib.SetExitKey(KeyboardKey.Null);
        world.Loop.TargetFrameRate = settings.FrameRate;
        world.Loop.Add(LoopPhase.Draw, Draw);
        world.Input.Device = new DesktopInput();
        ReadSize();
    }

    /// <summary>Drawn at the end of each frame, the later on top. Only the <see cref="Renderer"/> covers the last frame.</summary>
    public List<Action> Layers { get; } = [];

    public LoadingTurns Turns { get; } = new(TimeProvider.System);

    /// <summary>Without it frames only advance the game: for robots, who play much faster so.</summary>
    public bool IsDrawing { get; set; } = true;

    /// <summary>Runs until the window is closed.</summary>
    public void Run()
    {
        do WaitForPlayer();
        while (RunFrame());
    }

    /// <summary>One frame of real time, or none and false when the player has closed the window.</summary>
    public bool RunFrame()
    {
        if (Raylib.WindowShouldClose() || _world.Loop.HasQuit) return false;

        // The window library measures drawn frames only.
        var seconds = _frameStart == 0 ? 0 : (float)Stopwatch.GetElapsedTime(_frameStart).TotalSeconds;
        _frameStart = Stopwatch.GetTimestamp();
        if (_world.Loop.KeepsScreenAwake) _screenSaver.Postpone();
        Step(Math.Min(seconds, LongestFrame));
        _world.Drawing.HasCastShadows = _budget.IsKept;
        return true;
    }

    /// <summary>Runs a number of frames of equal length, as fast as they can be drawn, and writes the last one as a picture.</summary>
    public void Run(int frames, string? picture = null)
    {
        _world.Loop.TargetFrameRate = 0;
        for (var left = frames; left > 0; left--)
        {
            if (left == 1) _picture = picture;
            Step(1 / 60f);
        }

        if (_picture is not null) throw new IOException($"The picture {_picture} was not written; the log says why.");
    }

    /// <summary>Writes what the window shows as a picture. Only before the frame is over.</summary>
    public static void SavePicture(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        var picture = WindowPicture.Read();
        var isSaved = Raylib.ExportImage(picture, path);
        Raylib.UnloadImage(picture);
        if (!isSaved) throw new IOException($"The picture could not be written to {path}.");
    }

    public void Dispose() => Raylib.CloseWindow();

    private void WaitForPlayer()
    {
        _world.Clock.IsPlayerAway = _world.Loop.WaitsForPlayer && !Raylib.IsWindowFocused();

        // Without a window manager nobody else gives the focus back.
        if (_world.Clock.IsPlayerAway && Raylib.IsMouseButtonPressed(MouseButton.Left)) Raylib.SetWindowFocused();

        _world.Mixer.IsPaused = _world.Clock.IsPlayerAway || Raylib.IsWindowMinimized();
        while (Raylib.IsWindowMinimized() && !Raylib.WindowShouldClose())
        {
            Thread.Sleep(BetweenLooks);
            Raylib.PollInputEvents();
        }
    }

    private void Step(float seconds)
    {
        Turns.BeginFrame();
        ReadSize();
        if (_frameRate != _world.Loop.TargetFrameRate) Raylib.SetTargetFPS(_frameRate = _world.Loop.TargetFrameRate);
        _world.Loop.Step(seconds);
    }

    private void Draw()
    {
        if (!IsDrawing) return;
        if (_frameRate > 0 && !_still.MustBeDrawn())
        {
            SkipPicture();
            return;
        }

        Raylib.BeginDrawing();
        try
        {
            foreach (var layer in Layers) _world.Guard(layer);
            _budget.Add(Stopwatch.GetElapsedTime(_frameStart));
            if (_picture is not null) SavePicture(_picture);
            _picture = null;
        }
        finally
        {
            // Whatever a layer does, the window has to go on hearing its player.
            Raylib.EndDrawing();
        }
    }

    /// <summary>Does the rest of what the end of a drawn frame does: lets its time pass, and listens to the player.</summary>
    private void SkipPicture()
    {
        var rest = TimeSpan.FromSeconds(1.0 / _frameRate) - Stopwatch.GetElapsedTime(_frameStart);
        if (rest > TimeSpan.Zero) Thread.Sleep(rest);
        Raylib.PollInputEvents();
    }

    private void ReadSize() => _world.Drawing.PictureSize = WindowPicture.Size;
}

public sealed record WindowSettings
{
    public string Title { get; init; } = "Arena";
    public int Width { get; init; } = 1280;
    public int Height { get; init; } = 720;

    /// <summary>Told when the computer's graphics can't do with any window. The program ends after it.</summary>
    public Action? Refused { get; init; }

    /// <summary>Told when the screen goes while the window is open: the last moment to save. The program ends after it.</summary>
    public Action? Lost { get; init; }

    /// <summary>On a screen too small for the size it gets smaller. Pictures keep theirs.</summary>
    public bool FitsScreen { get; init; }

    /// <summary>Frames a second; 0 means as many as possible.</summary>
    public int FrameRate { get; init; } = 60;

    public bool HasVerticalSync { get; init; } = true;

    /// <summary>Multisampling. If null, wherever there is a graphics card: it would halve the software renderer's frame rate.</summary>
    public bool? HasSmoothEdges { get; init; }
}
