/*
 * Shows an arena world in a window that advances and draws only on request. Enter exchanges the
 * arena and empties the stage; Stand, Enliven, Play, Make and Put then place objects, which are
 * kept in one list until Clear destroys them. Step runs the world and counts the frames for Act,
 * while Draw shows the present state without advancing it, so a new moment needs Step before Draw.
 * Enter and Clear drop Act, so set it after them.
 */
using System.Diagnostics;
using Arena.Engine;
using Arena.Engine.Desktop;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Effects;
using Arena.Engine.Loop;
using Arena.Engine.Maths;
using Arena.Engine.Scenery;
using Arena.Game.Foundation.Objects;
using Raylib_cs;
using Transform = Arena.Engine.Scenes.Transform;

namespace Arena.Gallery;

/// <summary>A window on an arena with figures and effects in it, to look at things frame by frame.</summary>
internal sealed class Stage : IDisposable
{
    private readonly DesktopHost _host;
    private readonly PlaceLibrary _places = new();
    /// <summary>
    /// Holds what Clear destroys. The arena and the camera's stand are not in it, so they stay.
    /// </summary>
    private readonly List<SceneObject> _things = [];
    private SceneObject? _arena;
    private int _frame;

    public Stage(int width = 1280, int height = 720)
    {
        _host = new(World, HostSettings.Unpaced(width, height) with { Pictures = new(PaintedPictures.FolderFor("Arena"), World.Logger) });
        Window.Layers.Clear(); // frames are drawn when they are asked for
        World.Drawing.PictureSize = new(width, height);
        World.Loop.Add(LoopPhase.Pointer, () => Act?.Invoke(_frame));
        var stand = new SceneObject(World, "camera");
        Camera = stand.Add<Camera>();
        stand.SetActive(true);
    }

    public World World { get; } = new(new() { Seed = 7, Layers = ArenaLayers.CreateTable() });
    public GameWindow Window => _host.Window;
    public Renderer Renderer => _host.Renderer;
    public Camera Camera { get; }
    public Casting Casting { get; } = new();

    /// <summary>What the camera was last told to look at.</summary>
    public Vector3 Focus { get; private set; }

    /// <summary>Runs inside every frame, with its number from 0.</summary>
    public Action<int>? Act { get; set; }

    /// <summary>Takes the place of the arena before, with everybody in it. Returns how long its picture took to build.</summary>
    public TimeSpan Enter(ArenaScenery place)
    {
        _arena?.Destroy();
        var start = Stopwatch.GetTimestamp();
        // Blocks until the place is ready. Only this wait is measured, not the building of its
        // objects below.
        _places.Get(place).GetAwaiter().GetResult();
        var duration = Stopwatch.GetElapsedTime(start);
        _arena = ArenaTemplate.Of(place, _places).Build(World);
        _arena.SetActive(true);
        Clear();
        return duration;
    }

    /// <summary>Leaves the arena empty.</summary>
    public void Clear()
    {
        // Must go first, or the frame below would still call it.
        Act = null;
        foreach (var thing in _things) thing.Destroy();
        _things.Clear();
        // This frame is not counted: the next Step starts again at 0.
        World.Loop.StepFrames(1);
        _frame = 0;
    }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
        {
            World.Loop.StepFrames(1);
            // Raised after the frame, so Step(3) on a cleared stage calls Act with 0, 1 and 2.
            _frame++;
        }
    }

    public void Look(Vector3 from, Vector3 at, float fieldOfView = 36, float roll = 0, float nearPlane = 0.15f)
    {
        Focus = at;
        Camera.Transform.Position = from;
        // The roll stands on the right, so it turns the camera about its own axis and not the
        // world's. The two points must differ, or there is no direction to look in.
        Camera.Transform.Rotation = Rotations.Look(at - from) * Rotations.Euler(0, 0, roll);
        Camera.FieldOfView = fieldOfView;
        Camera.NearPlane = nearPlane;
    }

    /// <summary>For views from far away.</summary>
    public void ClearFog() => World.Drawing.Atmosphere = World.Drawing.Atmosphere with { MaximumFog = 0 };

    public Vector2 ToScreen(Vector3 point)
    {
        var pixel = Camera.ToScreen(point);
        return new(pixel.X, pixel.Y);
    }

    /// <summary>Somebody whose moves go as they are told.</summary>
    public PosedFigure Stand(FigureSpec figure, float x, float z, float bearing, string move = "light idle", float time = 0)
    {
        _host.Wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var thing = Add(figure.Name, new(x, 0, z));
        thing.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        var renderer = new FigureRenderer(figure);
        var posed = new PosedFigure(Casting, renderer);
        thing.Add(renderer);
        thing.Add(posed);
        thing.SetActive(true);
        posed.Play(move, time);
        // Solves half a second ahead, 30 times 1/60, without running a frame of the world, so the
        // frame number does not move.
        for (var i = 0; i < 30; i++) posed.Solve(1 / 60f);
        return posed;
    }

    /// <summary>Somebody who stays in one moment of a move.</summary>
    public void Freeze(FigureSpec figure, string move, float time, Vector3 position, float bearing) =>
        Stand(figure, position.X, position.Z, bearing, move, time).Speed = 0;

    /// <summary>Somebody who stands there alive, and runs if his place is moved.</summary>
    public SceneObject Enliven(FigureSpec figure, Vector3 position, float bearing = 0)
    {
        _host.Wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var skin = Casting.SkinOf(figure).Build(World);
        skin.Transform.Position = position;
        skin.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        // A template builds this object, not Add, so it has to be listed here for Clear to find
        // it.
        _things.Add(skin);
        skin.SetActive(true);
        return skin;
    }

    public EffectPlayer Play(EffectRecipe recipe, Vector3 at, Vector3? forward = null, Transform? home = null) =>
        Make<EffectPlayer>(at, player =>
    {
        player.Recipe = recipe;
        player.Home = home;
    }, forward);

    public T Make<T>(Vector3 at, Action<T>? setUp = null, Vector3? forward = null) where T : Component, new()
    {
        var component = new T();
        // Runs before the component joins an object, so the component becomes active with its
        // values in place.
        setUp?.Invoke(component);
        return Put(component, at, forward);
    }

    public T Put<T>(T component, Vector3 at, Vector3? forward = null) where T : Component
    {
        var thing = Add(typeof(T).Name, at);
        if (forward is { } direction) thing.Transform.Forward = direction;
        thing.Add(component);
        thing.SetActive(true);
        return component;
    }

    /// <summary>A frame as the player gets it, and how long it took in milliseconds.</summary>
    public double Draw(Action? overlay = null)
    {
        var start = Stopwatch.GetTimestamp();
        Raylib.BeginDrawing();
        Renderer.Draw();
        overlay?.Invoke();
        Raylib.EndDrawing();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public Image Picture() => Studio.Photograph(Renderer);

    /// <summary>
    /// Moves the world on by 15 frames, with Act called in each, before the picture is taken: a
    /// moment to be caught must lie that far ahead.
    /// </summary>
    public void Save(string path, Action? overlay = null)
    {
        // What the camera passed has faded by then.
        for (var frame = 0; frame < 15; frame++)
        {
            Step();
            Draw();
        }

        // Draws the last moment once more without a step. The file is written inside the overlay,
        // after the caller's part and before EndDrawing, so it holds that part too.
        Draw(() =>
        {
            overlay?.Invoke();
            GameWindow.SavePicture(path);
        });
        Console.WriteLine(path);
    }

    /// <summary>
    /// Paints the effects into a canvas of its own as the camera sees them, so the count changes
    /// with Look and needs no Draw.
    /// </summary>
    public int CountTriangles()
    {
        var canvas = new EffectCanvas();
        canvas.Begin(Camera.Transform.Position, Camera.Transform.Rotation, Camera.FieldOfView, Camera.PictureSize.Y, Vector3.UnitY);
        new EffectPainter().Paint(canvas, World.Drawing);
        return canvas.Triangles.Count;
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Lists the object for Clear and leaves it to the caller to add the components first and
    /// activate it last.
    /// </summary>
    private SceneObject Add(string name, Vector3 at)
    {
        var thing = new SceneObject(World, name);
        thing.Transform.Position = at;
        _things.Add(thing);
        return thing;
    }
}
