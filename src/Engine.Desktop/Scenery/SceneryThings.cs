using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Scenery;

/// <summary>What stands and hangs in the place, with its ink. Before the backdrop, so that little is painted twice.</summary>
internal sealed class SceneryThings(ShownPlace place) : IDrawPass, IShadowCaster
{
    public void Draw(in FrameView view, DrawingWorld drawing)
    {
        if (ShownPlace.ModelFor(drawing) is not { } model) return;
        if (view.Target is null && drawing.MainCamera is { } camera) place.Show(model, camera);
        var seen = ShownPlace.PartSeenBy(view);
        DrawSolid(view, drawing, model, seen);
        DrawInk(view, drawing, model, seen);
    }

    public void WarmUp(in FrameView view, DrawingWorld drawing)
    {
        if (ShownPlace.ModelFor(drawing) is not { } model) return;
        foreach (var side in Sides.All) DrawFading(view, model, side, presence: 0.5f);
        foreach (var coat in (SceneryCoat[])[place.Shaders.Solid, place.Shaders.Ink])
            foreach (var program in (ShaderProgram[])[coat.Hanging, coat.FadingLoose])
            {
                SceneryShaders.Use(program, view, coat.State);
                place.Meshes.Draw(model.Solid);
            }
    }

    public void DrawShadows(ShadowMask shadows, DrawingWorld drawing)
    {
        if (ShownPlace.ModelFor(drawing) is not { } model) return;
        place.Shaders.Shadow.Use(ShadowMask.Flat);
        var props = drawing.Of<PropRenderer>();
        for (var i = 0; i < props.Count; i++)
        {
            var prop = (PropRenderer)props[i];
            if (!prop.HasShadow) continue;
            place.Shaders.Shadow.Set("projection", prop.Transform.Matrix * shadows.Projection);
            place.Meshes.Draw(prop.ModelIn(model.Light).Ink);
        }
    }

    private void DrawSolid(in FrameView view, DrawingWorld drawing, PlaceModel model, in SceneryView seen)
    {
        DrawPlace(view, drawing, model.Solid, seen, place.Shaders.Solid);
        DrawProps(view, drawing, model, place.Shaders.Solid, static prop => prop.Solid);
        foreach (var side in Sides.All)
            if (place.Fade.PresenceOf(side) is > 0 and < 1 and var presence)
                DrawFading(view, model, side, presence);
    }

    private void DrawPlace(in FrameView view, DrawingWorld drawing, SceneryMesh mesh, in SceneryView seen, SceneryCoat coat)
    {
        var groups = place.Fade.Without(seen.Of(mesh));
        var isHeroBelow = view.Target is null && SceneryView.IsAmongHanging(view.Eye);
        if (isHeroBelow && groups.Has(SceneryGroups.Middle) && drawing.LiveCamera?.Followed is { } hero)
        {
            var program = SceneryShaders.Use(coat.Hanging, view, coat.State);
            program.Set("dotsPerPixel", 2 * ShownPlace.DotsOverHeight / view.Size.Y);
            program.Set("toHero", hero.Position + Vector3.UnitY - view.Eye);
            place.Meshes.Draw(mesh, default(SceneryGroups).With(SceneryGroups.Middle));
            groups = groups.Without(SceneryGroups.Middle);
        }

        SceneryShaders.Use(coat.Usual, view, coat.State);
        place.Meshes.Draw(mesh, groups);
    }

    private void DrawFading(in FrameView view, PlaceModel model, Side side, float presence)
    {
        var program = SceneryShaders.Use(place.Shaders.Fading, view);
        SetDots(program, view, presence);
        place.Meshes.Draw(model.Solid, default(SceneryGroups).With(SceneryGroups.BorderOf(side)));
    }

    private void DrawInk(in FrameView view, DrawingWorld drawing, PlaceModel model, in SceneryView seen)
    {
        DrawPlace(view, drawing, model.Ink, seen, place.Shaders.Ink);
        DrawProps(view, drawing, model, place.Shaders.Ink, static prop => prop.Ink);
    }

    private void DrawProps(
        in FrameView view, DrawingWorld drawing, PlaceModel model, SceneryCoat coat, Func<PropModel, SceneryMesh> part)
    {
        ShaderProgram? used = null;
        var props = drawing.Of<PropRenderer>();
        for (var i = 0; i < props.Count; i++)
        {
            var prop = (PropRenderer)props[i];
            if (place.Fade.Hides(prop.Transform.Position)) continue;
            var presence = view.Target is null ? prop.Presence : 1;
            var program = presence < 1 ? coat.FadingLoose : coat.Loose;
            if (program != used) SceneryShaders.Use(program, view, coat.State);
            used = program;
            if (presence < 1) SetDots(program, view, presence);
            program.Set("world", prop.Transform.Matrix);
            place.Meshes.Draw(part(prop.ModelIn(model.Light)));
        }
    }

    private static void SetDots(ShaderProgram program, in FrameView view, float presence)
    {
        program.Set("dotsPerPixel", 2 * ShownPlace.DotsOverHeight / view.Size.Y);
        program.Set("presence", presence);
    }
}
