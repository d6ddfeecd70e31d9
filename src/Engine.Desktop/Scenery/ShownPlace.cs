using Arena.Engine.Effects;
using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Scenery;

/// <summary>What the passes of a place share: its copies on the graphics card, and which of its borders are in the way.</summary>
internal sealed class ShownPlace
{
    /// <summary>Printed dots over the height of the picture, for the sky and for what fades.</summary>
    public const float DotsOverHeight = 62;

    private PlaceModel? _model;

    public SceneryShaders Shaders { get; } = new();
    public SceneryMeshes Meshes { get; } = new();
    public GpuCache<PackedTexture, GpuTexture> Textures { get; } = new(static texture => new(texture));
    public BorderFade Fade { get; } = new();

    /// <summary>Null where there is nothing to draw, as while a comic panel covers it.</summary>
    public static PlaceModel? ModelFor(DrawingWorld drawing) =>
        drawing.Of<PlaceRenderer>() is [.., PlaceRenderer place] && drawing.Of<ComicPanel>().Count == 0 ? place.Model : null;

    public static SceneryView PartSeenBy(in FrameView view) =>
        new(view.Eye, view.Turn, view.FieldOfView, view.Size.X / view.Size.Y);

    /// <summary>For the player's own view only: pictures within the picture don't decide which walls are in his way.</summary>
    public void Show(PlaceModel model, Camera camera)
    {
        Fade.Update(camera);
        if (model == _model) return;

        // The last arena makes room before the next one is loaded.
        _model = model;
        Meshes.Clear();
        Textures.Clear();
    }

    /// <summary>Once a picture.</summary>
    public void Tidy()
    {
        Meshes.Tidy();
        Textures.Tidy();
    }
}
