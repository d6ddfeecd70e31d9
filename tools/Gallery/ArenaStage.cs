using System.Numerics;
using Arena.Content.Arenas;
using Arena.Content.Cast;
using Arena.Content.Moves;
using Arena.Engine;
using Arena.Engine.Animation;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Figures;
using Arena.Engine.Maths;
using Arena.Engine.Physics;
using Arena.Engine.Scenery;
using Arena.Engine.Scenes;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>A window on an arena, with figures standing in it.</summary>
internal sealed class ArenaStage : IDisposable
{
    private const int Width = 1280;
    private const int Height = 720;

    private readonly World _world = new(new() { Layers = ArenaLayers.CreateTable() });
    private readonly GameWindow _window;
    private readonly Wardrobe _wardrobe;
    private readonly Renderer _renderer;
    private readonly MoveLibrary _moves = new();
    private readonly PlaceLibrary _library = new();
    private readonly Camera _camera;
    private SceneObject? _arena;

    public ArenaStage()
    {
        _window = new(_world, new() { Width = Width, Height = Height, HasVerticalSync = false, FrameRate = 0 });
        _wardrobe = new(_world.Logger);
        _renderer = WorldRenderer.Create(_world, _wardrobe);
        var stand = new SceneObject(_world, "camera");
        _camera = stand.Add<Camera>();
        stand.SetActive(true);
    }

    public World World => _world;

    /// <summary>Takes the place of the arena before, with everybody in it. Answers how long its picture took to build.</summary>
    public TimeSpan Enter(Place place)
    {
        _arena?.Destroy();
        var start = System.Diagnostics.Stopwatch.GetTimestamp();
        _library.Get(place).GetAwaiter().GetResult();
        var duration = System.Diagnostics.Stopwatch.GetElapsedTime(start);
        _arena = ArenaTemplate.Of(place, _library).Build(_world);
        _arena.SetActive(true);
        _world.Loop.StepFrames(2);
        return duration;
    }

    /// <summary>For views from far away.</summary>
    public void ClearFog() => _world.Drawing.Atmosphere = _world.Drawing.Atmosphere with { MaximumFog = 0 };

    public void Look(Vector3 from, Vector3 to, float fieldOfView, float nearPlane = 0.15f)
    {
        _camera.Transform.Position = from;
        _camera.Transform.LookAt(to);
        _camera.FieldOfView = fieldOfView;
        _camera.NearPlane = nearPlane;
    }

    /// <summary>Puts a figure into the arena, at a moment of a move.</summary>
    public void Stand(FigureSpec figure, string move, float time, Vector3 position, float bearing)
    {
        var pose = new Pose();
        _moves.Get(move).Sample(time, pose);
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var stand = new SceneObject(_arena!, figure.Name);
        stand.Transform.Position = position;
        stand.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        stand.Transform.LocalScale = new(figure.Proportions.Scale);
        var rig = new Rig(new(figure.Proportions));
        for (var frame = 0; frame < 60; frame++) rig.Solve(pose, stand.Transform.Matrix, stand.Transform.Forward * -3, 1 / 60f);
        var renderer = new FigureRenderer(figure);
        renderer.Hold(rig.RowsAt(stand.Transform.Matrix));
        stand.Add(renderer);
    }

    /// <summary>Puts a figure into the world that stands there alive.</summary>
    public SceneObject Enliven(FigureSpec figure, Vector3 position, float bearing)
    {
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var skin = new Casting(_moves).SkinOf(figure).Build(_world);
        skin.Transform.Position = position;
        skin.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        skin.SetActive(true);
        return skin;
    }

    /// <summary>A frame as the player gets it, and how long it took in milliseconds.</summary>
    public double Draw(Action? overlay = null)
    {
        var start = System.Diagnostics.Stopwatch.GetTimestamp();
        Raylib.BeginDrawing();
        _renderer.Draw();
        overlay?.Invoke();
        Raylib.EndDrawing();
        return System.Diagnostics.Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public void Step(int frames) => _world.Loop.StepFrames(frames);

    public Vector2 ToScreen(Vector3 point)
    {
        var pixel = _camera.ToScreen(point);
        return new(pixel.X, pixel.Y);
    }

    public void Save(string path, Action? overlay = null)
    {
        // What the camera passed has faded by then.
        for (var frame = 0; frame < 15; frame++)
        {
            _world.Loop.StepFrames(1);
            Draw();
        }

        Draw(() =>
        {
            overlay?.Invoke();
            GameWindow.SavePicture(path);
        });
        Console.WriteLine(path);
    }

    public void Dispose() => _window.Dispose();
}
