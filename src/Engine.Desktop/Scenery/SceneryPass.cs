/*
 * Draws a whole place from the model of the last place renderer in the world: solid parts, ink,
 * ground, houses, barriers and sky. Only the main view, which has no target, moves the border fade
 * and changes the place; pictures within the picture use the state it left behind. Meshes and
 * textures are held in caches, which are tidied after each draw and emptied when the place
 * changes. DrawShadows adds the props to the shadow mask, and WarmUp uses the rarer programs ahead
 * of time.
 */
using Arena.Engine.Maths;
using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Scenery;

/// <summary>
/// Draws the place with its props and barriers: near things first, the sky last, so that little is painted twice.
/// The ground reads the mask, so put this after the pass that fills it.
/// </summary>
public sealed class SceneryPass(ShadowMask mask) : IDrawPass, IShadowCaster
{
    /// <summary>Printed dots over the height of the picture, for the sky and for what fades.</summary>
    private const float DotsOverHeight = 62;

    /// <summary>Degrees a second by which the clouds move on.</summary>
    private const float CloudSpeed = 0.12f;

    /// <summary>What hangs over the ground begins at this height.</summary>
    private const float HangingFrom = 4;

    /// <summary>The layers of the sky lie one over the other in the order in which they are drawn.</summary>
    private static readonly DrawState Layered = new(Culling.None, Depth.ReadOnly);

    private readonly SceneryShaders _shaders = new();
    private readonly SceneryMeshes _meshes = new();
    private readonly GpuCache<PackedTexture, GpuTexture> _textures = new(static texture => new(texture));
    private readonly GpuTexture _windows = new(WindowPattern.Texture);
    private readonly BorderFade _fade = new();
    /// <summary>
    /// Stands on its lower edge, one unit wide and high. The second six indices repeat both
    /// triangles the other way round, for the view from behind.
    /// </summary>
    private readonly GpuMesh<Vector2> _curtain = new(
        [new(-0.5f, 0), new(0.5f, 0), new(0.5f, 1), new(-0.5f, 1)],
        [0, 1, 2, 0, 2, 3, 0, 2, 1, 0, 3, 2],
        new VertexField(2));

    /// <summary>
    /// The place for which the caches were last emptied; null until the main view has drawn one.
    /// </summary>
    private PlaceModel? _shown;

    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        if (ModelOf(drawing) is not { } model) return;
        // Has to come before all drawing, or it would throw away what this frame has just loaded.
        if (view.Target is null && model != _shown) ChangeTo(model);

        // Pictures within the picture don't decide which walls are in the player's way.
        if (view.Target is null) _fade.Update(view.Eye, view.Time);
        var seen = new SceneryView(view.Eye, view.Turn, view.FieldOfView, view.Size.X / view.Size.Y);
        DrawSolid(view, drawing, model, seen);
        DrawInk(view, drawing, model, seen);
        DrawGround(view, model);
        DrawHouses(view, model, seen);
        DrawBarriers(view, drawing);
        DrawSky(view, model, (PlaceRenderer)drawing.Of<PlaceRenderer>()[^1]);
        // Tidied last, when the frame has asked for all that it needs.
        _meshes.Tidy();
        _textures.Tidy();
    }

    /// <summary>
    /// Goes through the programs that many frames do without, so that their first use doesn't fall
    /// in the middle of play: fading borders, hanging parts, fading props and the barrier. The
    /// presence of 0.5 stands for any value between 0 and 1.
    /// </summary>
    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        if (ModelOf(drawing) is not { } model) return;
        foreach (var side in Sides.All) DrawFading(view, model, side, presence: 0.5f);
        foreach (var coat in (SceneryCoat[])[_shaders.Solid, _shaders.Ink])
            foreach (var program in (ShaderProgram[])[coat.Hanging, coat.FadingLoose])
            {
                SceneryShaders.Use(program, view, coat.State);
                _meshes.Draw(model.Solid);
            }

        SceneryShaders.Use(_shaders.Barrier, view);
        _curtain.Draw();
    }

    public void DrawShadows(ShadowMask shadows, DrawingWorld drawing)
    {
        if (ModelOf(drawing) is not { } model) return;
        _shaders.Shadow.Use(ShadowMask.Flat);
        var props = drawing.Of<PropRenderer>();
        for (var i = 0; i < props.Count; i++)
        {
            var prop = (PropRenderer)props[i];
            if (!prop.HasShadow) continue;
            // The prop's own matrix comes first, then the projection of the mask; the other order
            // would place the shadow wrongly.
            _shaders.Shadow.Set("projection", prop.Transform.Matrix * shadows.Projection);
            _meshes.Draw(prop.ModelIn(model.Light).Ink);
        }
    }

    /// <summary>
    /// The last place in the list counts. Null means that there is nothing to draw, and the callers
    /// return at once.
    /// </summary>
    private static PlaceModel? ModelOf(DrawingWorld drawing)
    {
        var places = drawing.Of<PlaceRenderer>();
        return places.Count > 0 ? ((PlaceRenderer)places[^1]).Model : null;
    }

    /// <summary>The last arena makes room before the next one is loaded.</summary>
    private void ChangeTo(PlaceModel model)
    {
        _shown = model;
        _meshes.Clear();
        _textures.Clear();
    }

    private void DrawSolid(in FrameView view, DrawingWorld drawing, PlaceModel model, in SceneryView seen)
    {
        DrawPlace(view, drawing, model.Solid, seen, _shaders.Solid);
        DrawProps(view, drawing, model, _shaders.Solid, static prop => prop.Solid);
        // A border at 1 was drawn by DrawPlace with the rest, and one at 0 is not drawn at all.
        // Those in between are drawn here with dots: 0.1 seconds after the camera has passed, half
        // of the fade's 0.2 seconds, presence is 0.5. They get no ink.
        foreach (var side in Sides.All)
            if (_fade.PresenceOf(side) is > 0 and < 1 and var presence)
                DrawFading(view, model, side, presence);
    }

    /// <summary>Up among lanterns and beams the eye looks through them.</summary>
    private void DrawPlace(in FrameView view, DrawingWorld drawing, SceneryMesh mesh, in SceneryView seen, SceneryCoat coat)
    {
        // What the view can see, less the borders that are not fully there.
        var groups = _fade.Without(seen.Of(mesh));
        // Thinning out needs the main view, an eye higher than 4, the middle group in sight and
        // somebody whom the camera follows. If one of these is missing, the middle is drawn like
        // the rest.
        if (view.Target is null && view.Eye.Y > HangingFrom && groups.Has(SceneryGroups.Middle) && drawing.LiveCamera?.Followed is { } hero)
        {
            var program = SceneryShaders.Use(coat.Hanging, view, coat.State);
            program.Set("dotsPerPixel", 2 * DotsOverHeight / view.Size.Y);
            // From the eye to a point one unit above the hero's position: with the hero at the
            // origin and the eye at (0, 10, -8) it is (0, -9, 8).
            program.Set("toHero", hero.Position + Vector3.UnitY - view.Eye);
            _meshes.Draw(mesh, default(SceneryGroups).With(SceneryGroups.Middle));
            // Drawn a second time with the usual program, the middle would fill its own holes.
            groups = groups.Without(SceneryGroups.Middle);
        }

        SceneryShaders.Use(coat.Usual, view, coat.State);
        _meshes.Draw(mesh, groups);
    }

    private void DrawFading(in FrameView view, PlaceModel model, Side side, float presence)
    {
        var program = SceneryShaders.Use(_shaders.Fading, view);
        SetDots(program, view, presence);
        _meshes.Draw(model.Solid, default(SceneryGroups).With(SceneryGroups.BorderOf(side)));
    }

    private void DrawInk(in FrameView view, DrawingWorld drawing, PlaceModel model, in SceneryView seen)
    {
        DrawPlace(view, drawing, model.Ink, seen, _shaders.Ink);
        DrawProps(view, drawing, model, _shaders.Ink, static prop => prop.Ink);
    }

    /// <summary>
    /// Draws one coat of the props; part chooses the solid mesh or the ink. Props in a fading
    /// border are left out at once, while a prop's own presence thins it out gradually, though only
    /// in the main view: pictures within the picture show it whole.
    /// </summary>
    private void DrawProps(
        in FrameView view, DrawingWorld drawing, PlaceModel model, SceneryCoat coat, Func<PropModel, SceneryMesh> part)
    {
        ShaderProgram? used = null;
        var props = drawing.Of<PropRenderer>();
        for (var i = 0; i < props.Count; i++)
        {
            var prop = (PropRenderer)props[i];
            if (_fade.Hides(prop.Transform.Position)) continue;
            var presence = view.Target is null ? prop.Presence : 1;
            var program = presence < 1 ? coat.FadingLoose : coat.Loose;
            // Neighbours in the list often share a program, so it is set up only when it differs
            // from the last one. The first prop drawn sets it up in any case, as used starts at
            // null.
            if (program != used) SceneryShaders.Use(program, view, coat.State);
            used = program;
            if (presence < 1) SetDots(program, view, presence);
            program.Set("world", prop.Transform.Matrix);
            _meshes.Draw(part(prop.ModelIn(model.Light)));
        }
    }

    private static void SetDots(ShaderProgram program, in FrameView view, float presence)
    {
        // Dots for each pixel of height: in a view 1080 pixels high it is 124 / 1080, about 0.115,
        // or one dot to nearly 9 pixels.
        program.Set("dotsPerPixel", 2 * DotsOverHeight / view.Size.Y);
        program.Set("presence", presence);
    }

    private void DrawGround(in FrameView view, PlaceModel model)
    {
        var program = SceneryShaders.Use(_shaders.Ground, view);
        program.Set("shade", view.Atmosphere.Shade);
        program.Set("maskView", new Vector3(mask.Centre, 1 / ShadowMask.Width));
        // Slot 1 holds the mask for both draws, while slot 0 changes from the inner ground to the
        // belt.
        program.Set("mask", 1, mask.Texture);
        program.Set("ground", 0, _textures[model.Ground]);
        _meshes.Draw(GroundMesh.Inner);
        program.Set("ground", 0, _textures[model.Belt]);
        _meshes.Draw(GroundMesh.Belt);
    }

    private void DrawHouses(in FrameView view, PlaceModel model, in SceneryView seen)
    {
        if (model.Houses.TriangleCount == 0) return;
        SceneryShaders.Use(_shaders.House, view).Set("windows", 0, _windows);
        // The border fade has no say here: houses are chosen only by what the view can see.
        _meshes.Draw(model.Houses, seen.Of(model.Houses));
    }

    private void DrawBarriers(in FrameView view, DrawingWorld drawing)
    {
        var barriers = drawing.Of<BarrierRenderer>();
        if (barriers.Count == 0) return;
        var program = SceneryShaders.Use(_shaders.Barrier, view);
        for (var i = 0; i < barriers.Count; i++)
        {
            var barrier = (BarrierRenderer)barriers[i];
            // Barriers know no half presence: one in a fading border is missing until the border
            // is whole again.
            if (_fade.Hides(barrier.Transform.Position)) continue;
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

    private void DrawSky(in FrameView view, PlaceModel model, PlaceRenderer place)
    {
        // Nothing here writes depth, so the layers don't hide each other, and the clouds, drawn
        // last, lie on top.
        var program = SceneryShaders.Use(_shaders.Sky, view, Layered);
        program.Set("tint", place.Sky.GetColor(PlaceRenderer.TintColor).Rgb);
        program.Set("dotsPerPixel", DotsOverHeight / view.Size.Y);
        // A turn by no degrees: all layers but the clouds stand still.
        program.Set("drift", Vector2.UnitX);
        _meshes.Draw(model.Sky, SceneryGroups.All.Without(SkyDome.CloudGroup));
        // At 0.12 degrees a second a full round takes 3000 seconds. After 750 seconds the angle is
        // 90 degrees and the drift (0, 1).
        var (sin, cos) = MathF.SinCos(view.Time * CloudSpeed * Angles.ToRadians);
        program.Set("drift", new Vector2(cos, sin));
        _meshes.Draw(model.Sky, default(SceneryGroups).With(SkyDome.CloudGroup));
    }
}
