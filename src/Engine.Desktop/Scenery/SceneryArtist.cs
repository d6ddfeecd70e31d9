namespace Arena.Engine.Desktop.Scenery;

/// <summary>Draws the place. Give the renderer <see cref="Things"/> first, then the shadows, then <see cref="Backdrop"/>.</summary>
public sealed class SceneryArtist
{
    public SceneryArtist(ShadowMask mask)
    {
        var place = new ShownPlace();
        var things = new SceneryThings(place);
        (Things, Shadows) = (things, things);
        Backdrop = new SceneryBackdrop(place, mask);
    }

    public IDrawPass Things { get; }
    public IShadowCaster Shadows { get; }
    public IDrawPass Backdrop { get; }
}
