/*
 * Draws what lies behind the solid things of a place: ground, houses, barriers, sky and halos, in
 * that order. SceneryArtist gives the same ShownPlace to this class and to SceneryThings, and from
 * it come the model, shaders, meshes, textures and border fade. The window pattern and the barrier
 * curtain are kept here. Without a model, Draw does nothing.
 */
using Arena.Engine.Maths;
using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Scenery;

/// <summary>Ground, houses, barriers and sky. The ground reads the mask, so put this after the pass that fills it.</summary>
internal sealed class SceneryBackdrop(ShownPlace place, ShadowMask mask) : IDrawPass
{
    /// <summary>Degrees a second by which the clouds move on.</summary>
    private const float CloudSpeed = 0.12f;

    /// <summary>The layers of the sky lie one over the other in the order in which they are drawn.</summary>
    private static readonly DrawState Layered = new(Culling.None, Depth.ReadOnly);

    private readonly GpuTexture _windows = new(WindowPattern.Draw());
    /// <summary>
    /// A quad one unit wide and high, standing on its lower edge. Its two triangles are listed
    /// again in reverse order, so that it shows from both sides even when back faces are culled.
    /// </summary>
    private readonly GpuMesh<Vector2> _curtain = new(
        [new(-0.5f, 0), new(0.5f, 0), new(0.5f, 1), new(-0.5f, 1)],
        [0, 1, 2, 0, 2, 3, 0, 2, 1, 0, 3, 2],
        new VertexField(2));

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        if (ShownPlace.ModelFor(drawing) is not { } model) return;
        // The plain ground shader serves only while all four components are exactly 1; as soon as
        // one is lower, the open ground takes over.
        DrawGround(view, model, place.Fade.Presence == Vector4.One ? place.Shaders.Ground : place.Shaders.OpenGround);
        DrawHouses(view, model, ShownPlace.PartSeenBy(view));
        DrawBarriers(view, drawing);
        DrawSky(view, model, (PlaceRenderer)drawing.Of<PlaceRenderer>()[^1]);
        DrawHalos(view, model);
        place.Tidy();
    }

    /// <summary>
    /// A usual frame may need neither the barrier nor the open ground, so both programs are used
    /// here once, before their first use could hold up play. The barrier needs no model, the ground
    /// does.
    /// </summary>
    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        SceneryShaders.Use(place.Shaders.Barrier, view);
        _curtain.Draw();
        if (ShownPlace.ModelFor(drawing) is { } model) DrawGround(view, model, place.Shaders.OpenGround);
    }

    private void DrawGround(in FrameView view, PlaceModel model, ShaderProgram shader)
    {
        var program = SceneryShaders.Use(shader, view);
        program.Set("shade", view.Atmosphere.Shade);
        program.Set("maskView", new Vector3(mask.Centre, 1 / ShadowMask.Width));
        // The mask has a slot of its own, as the texture in slot 0 changes between the two draws
        // below.
        program.Set("mask", 1, mask.Texture);

        // Asked for in every frame: it must not have to be loaded in the middle of a fight.
        var borderShadows = place.Textures[model.BorderShadows];
        if (shader == place.Shaders.OpenGround)
        {
            program.Set("borders", 2, borderShadows);
            // Spans the whole ground, belts included: a half width of 10 and a belt of 5 would
            // give 30.
            program.Set("width", 2 * (ArenaScenery.HalfWidth + ArenaScenery.BeltWidth));
            program.Set("presence", place.Fade.Presence);
        }

        program.Set("ground", 0, place.Textures[model.Ground]);
        place.Meshes.Draw(GroundMesh.Inner);
        program.Set("ground", 0, place.Textures[model.Belt]);
        place.Meshes.Draw(GroundMesh.Belt);
    }

    private void DrawHouses(in FrameView view, PlaceModel model, in SceneryView seen)
    {
        if (model.Houses.TriangleCount == 0) return;
        SceneryShaders.Use(place.Shaders.House, view).Set("windows", 0, _windows);
        place.Meshes.Draw(model.Houses, seen.Of(model.Houses));
    }

    private void DrawBarriers(in FrameView view, DrawingWorld drawing)
    {
        var barriers = drawing.Of<BarrierRenderer>();
        if (barriers.Count == 0) return;
        var program = SceneryShaders.Use(place.Shaders.Barrier, view);
        for (var i = 0; i < barriers.Count; i++)
        {
            var barrier = (BarrierRenderer)barriers[i];
            // A barrier isn't thinned out with its border; it is left out until the border is
            // fully back.
            if (place.Fade.Hides(barrier.Transform.Position)) continue;
            var visitor = barrier.Material.GetVector("_Position");
            program.Set("world", barrier.Transform.Matrix);
            program.Set("size", new Vector2(barrier.Width, barrier.Height));
            program.Set("height", barrier.Height);
            program.Set("strength", barrier.Strength);
            program.Set("closestDistance", barrier.Material.GetFloat("_ClosestDistance"));
            program.Set("visitor", new Vector3(visitor.X, visitor.Y, visitor.Z));
            _curtain.Draw();
        }
    }

    private void DrawHalos(in FrameView view, PlaceModel model)
    {
        if (model.Halos.TriangleCount == 0) return;
        var program = SceneryShaders.Use(place.Shaders.Halo, view, Layered);
        program.Set("right", view.Turn.Right());
        program.Set("up", view.Turn.Up());
        // Twice the sky's value, so the dots are finer here.
        program.Set("dotsPerPixel", 2 * ShownPlace.DotsOverHeight / view.Size.Y);
        // Halos are not sorted by what the view can see; only those in fading borders are left
        // out.
        place.Meshes.Draw(model.Halos, place.Fade.Without(SceneryGroups.All));
    }

    private void DrawSky(in FrameView view, PlaceModel model, PlaceRenderer renderer)
    {
        var program = SceneryShaders.Use(place.Shaders.Sky, view, Layered);
        program.Set("tint", renderer.Sky.GetColor(PlaceRenderer.TintColor).Rgb);
        program.Set("dotsPerPixel", ShownPlace.DotsOverHeight / view.Size.Y);
        program.Set("drift", Vector2.UnitX);
        place.Meshes.Draw(model.Sky, SceneryGroups.All.Without(SkyDome.CloudGroup));
        // The angle goes over as cosine and sine: after 250 seconds the clouds have turned by 30
        // degrees, which gives (0.87, 0.5).
        var (sin, cos) = MathF.SinCos(view.Time * CloudSpeed * Angles.ToRadians);
        program.Set("drift", new Vector2(cos, sin));
        place.Meshes.Draw(model.Sky, default(SceneryGroups).With(SkyDome.CloudGroup));
    }
}
