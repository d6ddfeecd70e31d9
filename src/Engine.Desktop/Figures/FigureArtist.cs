using Arena.Engine.Figures;

namespace Arena.Engine.Desktop.Figures;

/// <summary>Draws all figures. Give the renderer <see cref="Bodies"/> first, then the shadows, then <see cref="Ink"/>.</summary>
public sealed class FigureArtist
{
    public FigureArtist(Wardrobe wardrobe)
    {
        var crowd = new FigureCrowd(wardrobe);
        Bodies = new FigureBodies(crowd);
        Shadows = new FigureShadows(crowd);
        Ink = new FigureInk(crowd);
    }

    public IDrawPass Bodies { get; }
    public IShadowCaster Shadows { get; }
    public IDrawPass Ink { get; }
}
