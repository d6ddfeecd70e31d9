using Arena.Engine.Desktop.Window;
using Arena.Engine.Figures;
using Arena.Engine.Interface.Films;
using Raylib_cs;
using Color = Arena.Engine.Maths.Color;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>Draws what each camera sees, pass by pass: first the cameras that fill a picture, then the window's.</summary>
public sealed class Renderer(World world, params IDrawPass[] passes)
{
    /// <summary>Windows that follow each other show films of their own, so a closed one's soon make room.</summary>
    private readonly GpuCache<PictureTarget, RenderTarget> _pictures =
        new(static target => new(target.Width, target.Height), framesKept: 60);

    /// <summary>The passes for cameras that have a <see cref="Camera.Studio"/>.</summary>
    public IDrawPass[] StudioPasses { get; init; } = [];

    public LoadingTurns Turns { get; init; } = new(TimeProvider.System);

    /// <summary>Loads what a world needs, as far as it is given turns, and returns whether all of it can be drawn.</summary>
    public Func<DrawingWorld, bool> LoadWorld { get; init; } = static _ => true;

    /// <summary>Puts a level's figures on the graphics card in place of all others, which come back when they are drawn.</summary>
    public Action<IReadOnlyList<FigureSpec>> Preload { get; init; } = static _ => { };

    /// <summary>What a camera drew into its target, lowest row first. Null while it waits for its first turn.</summary>
    public GpuTexture? FindPicture(PictureTarget target) => _pictures.Find(target)?.Texture;

    /// <summary>Does this frame's share of the loading for a photo or a film, and returns whether it can be drawn.</summary>
    public bool GetReady(World shown, PictureTarget target) => LoadWorld(shown.Drawing) && GetPicture(target) is not null;

    /// <summary>Lets the world's own cameras have their turn before photos, which nobody is watching.</summary>
    public void MakePictures()
    {
        var cameras = world.Drawing.Cameras;
        for (var i = 0; i < cameras.Count; i++)
            if (cameras[i].Target is { } target)
                GetReady(world, target);
    }

    public void Draw()
    {
        var drawing = world.Drawing;
        Rlgl.DrawRenderBatchActive();
        _pictures.Tidy();
        DrawTargets(world);
        DrawFilms(drawing);
        if (drawing.MainCamera is { } main && drawing.Of<WorldCover>().Count == 0) Draw(main, null);
        else
        {
            ShowWindow(drawing);
            Clear(Color.Black);
        }

        ReadyForTwoDimensions(drawing);
    }

    /// <summary>Draws a picture that is never shown, so that the arena is loaded and all shaders are compiled in time.</summary>
    public void WarmUp()
    {
        var drawing = world.Drawing;
        if (drawing.MainCamera is { } main)
        {
            Draw(main, null);
            foreach (var pass in passes) pass.WarmUp(FrameView.Of(main, drawing, (float)world.Clock.Time), drawing);
        }

        // A software renderer compiles each shader anew for drawing into a picture.
        using var picture = new RenderTarget(1, 1);
        var view = new FrameView(Matrix4x4.Identity, Vector3.Zero, Quaternion.Identity, 60, Vector2.One, drawing.Atmosphere, 0)
        {
            Target = picture,
        };
        view.Show();
        Clear(Color.Black);
        foreach (var pass in StudioPasses) pass.WarmUp(view, drawing);
        ReadyForTwoDimensions(drawing);
        OpenGl.ReleaseCompiler();
    }

    /// <summary>Fills the targets of another world's cameras.</summary>
    public void DrawPictures(World other)
    {
        Rlgl.DrawRenderBatchActive();
        DrawTargets(other);
        ReadyForTwoDimensions(world.Drawing);
    }

    /// <summary>Frees a target's picture now, instead of a second after it was last drawn or shown.</summary>
    public void Forget(PictureTarget target) => _pictures.Forget(target);

    private void DrawTargets(World shown)
    {
        var cameras = shown.Drawing.Cameras;
        for (var i = 0; i < cameras.Count; i++)
            if (cameras[i].Target is { } target && GetPicture(target) is { } picture)
                Draw(cameras[i], picture);
    }

    private void DrawFilms(DrawingWorld drawing)
    {
        var players = drawing.Of<VideoPlayer>();
        for (var i = 0; i < players.Count; i++)
        {
            var player = (VideoPlayer)players[i];
            if (player.FindDueFrame() is not { } camera || !GetReady(camera.World, camera.Target!)) continue;
            Draw(camera, _pictures[camera.Target!]);
            player.OnFrameDrawn();
        }
    }

    private void Draw(Camera camera, RenderTarget? target)
    {
        var drawing = camera.World.Drawing;
        var view = FrameView.Of(camera, drawing, (float)camera.World.Clock.Time) with { Target = target };
        view.Show();
        Clear(camera.Studio is null ? view.Atmosphere.Fog.WithAlpha(1) : Color.Black.WithAlpha(0));
        foreach (var pass in camera.Studio is null ? passes : StudioPasses) Draw(pass, view, drawing);
    }

    /// <summary>A pass that fails must not take the others away, nor the interface, which comes after them.</summary>
    private void Draw(IDrawPass pass, in FrameView view, DrawingWorld drawing)
    {
        try
        {
            pass.Draw(view, drawing);
        }
        catch (Exception error)
        {
            world.Report(pass.GetType().Name, error);
            view.Show();
        }
    }

    private static void ShowWindow(DrawingWorld drawing) =>
        RenderTarget.End((int)drawing.PictureSize.X, (int)drawing.PictureSize.Y);

    private static void Clear(Color ground)
    {
        default(DrawState).Apply();
        Rlgl.ClearColor((byte)(ground.R * 255), (byte)(ground.G * 255), (byte)(ground.B * 255), (byte)(ground.A * 255));
        OpenGl.Clear();
    }

    /// <summary>Leaves things as the library's own 2D drawing expects them.</summary>
    private static void ReadyForTwoDimensions(DrawingWorld drawing)
    {
        Rlgl.ActiveTextureSlot(0);
        Rlgl.DisableShader();
        DrawState.TwoDimensions.Apply();
        ShowWindow(drawing);
    }

    /// <summary>A new one has to wait for a turn.</summary>
    private RenderTarget? GetPicture(PictureTarget target) => _pictures.Find(target) ?? (Turns.TryTake() ? _pictures[target] : null);
}
