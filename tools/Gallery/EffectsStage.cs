using System.Numerics;
using Arena.Engine;
using Arena.Engine.Desktop.Drawing;
using Arena.Engine.Desktop.Effects;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Drawing;
using Arena.Engine.Effects;
using Arena.Engine.Scenes;
using Raylib_cs;

namespace Arena.Gallery;

/// <summary>A place to look at effects, frame by frame.</summary>
internal sealed class EffectsStage : IDisposable
{
    private readonly GameWindow _window;
    private readonly Renderer _renderer;

    public EffectsStage(int width, int height)
    {
        World = new(new() { Seed = 7 });
        _window = new(World, new() { Width = width, Height = height, HasVerticalSync = false, FrameRate = 0 });
        World.Drawing.PictureSize = new(width, height);
        var mask = new ShadowMask();
        var effects = new EffectsPass();
        _renderer = new(World, new ShadowPass(mask, effects), new TestFloor(mask), effects);
        Camera = Make<Camera>("camera");
    }

    public World World { get; }
    public Camera Camera { get; }

    public void Look(Vector3 from, Vector3 at, float fieldOfView = 36)
    {
        Camera.Transform.Position = from;
        Camera.Transform.LookAt(at);
        Camera.FieldOfView = fieldOfView;
    }

    public T Make<T>(string name, Action<T>? setUp = null, Vector3 at = default, Vector3? forward = null) where T : Component, new()
    {
        var thing = new SceneObject(World, name);
        thing.Transform.Position = at;
        if (forward is { } direction) thing.Transform.Forward = direction;
        var component = thing.Add(setUp);
        thing.SetActive(true);
        return component;
    }

    public EffectPlayer Play(EffectRecipe recipe, Vector3 at, Vector3? forward = null) =>
        Make<EffectPlayer>(recipe.Name, player => player.Recipe = recipe, at, forward);

    public void Step() => World.Loop.StepFrames(1);

    public Image Picture()
    {
        Raylib.BeginDrawing();
        _renderer.Draw();
        Rlgl.DrawRenderBatchActive();
        var picture = Raylib.LoadImageFromScreen();
        Raylib.EndDrawing();
        Raylib.ImageFormat(ref picture, PixelFormat.UncompressedR8G8B8);
        return picture;
    }

    public void Dispose() => _window.Dispose();
}
