/*
 * Holds one world with the rooftop, a camera and whatever figures and effects a scene adds, and
 * advances it frame by frame. The constructor loads the place and hooks Act into the loop. A scene
 * then calls Clear, sets Act, aims with Look, adds things and alternates Step with Picture or
 * Draw. Things added through Stand, Run, Play, Make and Put are remembered in one list, so that
 * Clear can remove them while the rooftop and camera stay.
 */
using System.Numerics;
using Arena.Content.Arenas;
using Arena.Content.Cast;
using Arena.Engine;
using Arena.Engine.Animation;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Effects;
using Arena.Engine.Figures;
using Arena.Engine.Loop;
using Arena.Engine.Maths;
using Arena.Engine.Physics;
using Arena.Engine.Scenery;
using Arena.Engine.Scenes;
using Raylib_cs;
using Transform = Arena.Engine.Scenes.Transform;

namespace Arena.Gallery;

/// <summary>The rooftop with some figures, to look at effects frame by frame.</summary>
internal sealed class EffectsStage : IDisposable
{
    private readonly GameWindow _window;
    private readonly Wardrobe _wardrobe;
    private readonly Renderer _renderer;
    private readonly Casting _casting = new(new());
    /// <summary>
    /// What Clear destroys. Anything added to the world without entering this list outlives the
    /// scene.
    /// </summary>
    private readonly List<SceneObject> _things = [];
    private int _frame;

    public EffectsStage(int width, int height)
    {
        // Neither vertical sync nor a frame rate holds the window back, as time here is counted in
        // steps, not by the clock.
        _window = new(World, new() { Width = width, Height = height, HasVerticalSync = false, FrameRate = 0 });
        World.Drawing.PictureSize = new(width, height);
        _wardrobe = new(World.Logger);
        _renderer = WorldRenderer.Create(World, _wardrobe);
        // Registered once. The callback looks up Act and the frame number when it runs, so a new
        // Act takes effect without being registered again.
        World.Loop.Add(LoopPhase.Pointer, () => Act?.Invoke(_frame));

        var places = new PlaceLibrary();
        var rooftop = ArenaList.Named("rooftop");
        // Blocks until the rooftop is loaded, because the template on the next line builds from
        // the same library.
        places.Get(rooftop).GetAwaiter().GetResult();
        ArenaTemplate.Of(rooftop, places).Build(World).SetActive(true);
        var stand = new SceneObject(World, "camera");
        Camera = stand.Add<Camera>();
        stand.SetActive(true);
    }

    public World World { get; } = new(new() { Seed = 7, Layers = ArenaLayers.CreateTable() });
    public Camera Camera { get; }

    /// <summary>Runs inside every frame, with its number from 0.</summary>
    public Action<int>? Act { get; set; }

    public void Clear()
    {
        // Act goes first, so that the one frame stepped below does not run the old scene's
        // callback. The counter is reset after that frame, which makes the next Step frame 0
        // again.
        Act = null;
        foreach (var thing in _things) thing.Destroy();
        _things.Clear();
        World.Loop.StepFrames(1);
        _frame = 0;
    }

    public void Step()
    {
        World.Loop.StepFrames(1);
        // Counted after the frame has run, so Act sees 0 in the first Step after Clear.
        _frame++;
    }

    public void Look(Vector3 from, Vector3 at, float fieldOfView = 36, float roll = 0)
    {
        Camera.Transform.Position = from;
        // The viewing direction is the difference of the two points, so they must not coincide.
        // The roll is a separate turn about z, in the units that Euler takes.
        Camera.Transform.Rotation = Rotations.Look(at - from) * Rotations.Euler(0, 0, roll);
        Camera.FieldOfView = fieldOfView;
    }

    public PosedFigure Stand(FigureSpec figure, float x, float z, float bearing, string move = "light idle", float time = 0)
    {
        // The costume must be ready before its renderer is made, so this waits for it.
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var thing = Add(figure.Name, new(x, 0, z));
        thing.Transform.Rotation = Rotations.Euler(0, bearing, 0);
        var renderer = new FigureRenderer(figure);
        var posed = new PosedFigure(_casting, renderer);
        thing.Add(renderer);
        thing.Add(posed);
        thing.SetActive(true);
        posed.Play(move, time);
        // Half a second of solving, 30 steps of a sixtieth, lets the body settle into the move
        // before anyone takes a picture.
        for (var i = 0; i < 30; i++) posed.Solve(1 / 60f);
        return posed;
    }

    /// <summary>Somebody who runs by himself, if his place is moved.</summary>
    public Animator Run(FigureSpec figure, Vector3 at)
    {
        _wardrobe.Prepare(figure).GetAwaiter().GetResult();
        var skin = _casting.SkinOf(figure).Build(World);
        skin.Transform.Position = at;
        // The skin is built by its own template and not by Add, so it has to be entered in the
        // list by hand or Clear would miss it.
        _things.Add(skin);
        var animator = skin.Require<Animator>();
        animator.Parameters.SetFloat(AnimatorNames.MovementSpeed, 1);
        skin.SetActive(true);
        return animator;
    }

    /// <summary>
    /// Recipe and home are set through Make, before the player joins an active object.
    /// </summary>
    public EffectPlayer Play(EffectRecipe recipe, Vector3 at, Vector3? forward = null, Transform? home = null) => Make<EffectPlayer>(at, player =>
    {
        player.Recipe = recipe;
        player.Home = home;
    }, forward);

    public T Make<T>(Vector3 at, Action<T>? setUp = null, Vector3? forward = null) where T : Component, new()
    {
        var component = new T();
        // Runs before the component is attached and the object activated, so the component starts
        // with its values in place.
        setUp?.Invoke(component);
        return Put(component, at, forward);
    }

    public T Put<T>(T component, Vector3 at, Vector3? forward = null) where T : Component
    {
        var thing = Add(typeof(T).Name, at);
        // Without a direction the object keeps its initial rotation.
        if (forward is { } direction) thing.Transform.Forward = direction;
        thing.Add(component);
        thing.SetActive(true);
        return component;
    }

    public void Draw()
    {
        Raylib.BeginDrawing();
        _renderer.Draw();
        Raylib.EndDrawing();
    }

    public Image Picture() => Studio.Photograph(_renderer);

    public int CountTriangles()
    {
        var canvas = new EffectCanvas();
        // Paints the effects into a canvas of its own, with the camera's present view and picture
        // height, and counts the result. Nothing reaches the window.
        canvas.Begin(Camera.Transform.Position, Camera.Transform.Rotation, Camera.FieldOfView, Camera.PictureSize.Y, Vector3.UnitY);
        new EffectPainter().Paint(canvas, World.Drawing);
        return canvas.Triangles.Count;
    }

    public void Dispose() => _window.Dispose();

    private SceneObject Add(string name, Vector3 at)
    {
        var thing = new SceneObject(World, name);
        thing.Transform.Position = at;
        _things.Add(thing);
        return thing;
    }
}
