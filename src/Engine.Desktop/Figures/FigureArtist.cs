using Arena.Engine.Desktop.Window;
using Arena.Engine.Figures;

namespace Arena.Engine.Desktop.Figures;

/// <summary>Draws all figures. Give the renderer <see cref="Shadows"/> first, then <see cref="Bodies"/>, then <see cref="Ink"/>.</summary>
public sealed class FigureArtist
{
    private readonly FigureCrowd _crowd;

    public FigureArtist(Wardrobe wardrobe, LoadingTurns turns)
    {
        _crowd = new(wardrobe, turns);
        Bodies = new FigureBodies(_crowd);
        Shadows = new FigureShadows(_crowd);
        Ink = new FigureInk(_crowd);
    }

    public IDrawPass Bodies { get; }
    public IShadowCaster Shadows { get; }
    public IDrawPass Ink { get; }

    public void Preload(IReadOnlyList<FigureSpec> cast) => _crowd.Preload(cast);

    /// <summary>Puts a world's figures on the graphics card, each in its turn. Returns whether all are there.</summary>
    public bool LoadMissing(DrawingWorld drawing) => _crowd.LoadMissing(drawing);
}
