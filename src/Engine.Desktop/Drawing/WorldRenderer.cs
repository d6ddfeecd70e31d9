using Arena.Engine.Desktop.Effects;
using Arena.Engine.Desktop.Figures;
using Arena.Engine.Desktop.Scenery;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Figures;
using Arena.Engine.Scenery;

namespace Arena.Engine.Desktop.Drawing;

/// <summary>
/// The passes of the whole world in the order that they need. The place comes first, though figures hide much of it: without a graphics
/// card it takes the longest to paint and the shortest to prepare.
/// </summary>
public static class WorldRenderer
{
    public static Renderer Create(World world, Wardrobe wardrobe, LoadingTurns turns)
    {
        var mask = new ShadowMask();
        var figures = new FigureArtist(wardrobe, turns);
        var scenery = new SceneryArtist(mask);
        var effects = new EffectsPass(world.Drawing);
        var handOver = new HandOver();
        return new(
            world, scenery.Things, new ShadowPass(mask, figures.Shadows, scenery.Shadows, effects), scenery.Backdrop, new ComicPanelPass(),
            handOver, figures.Bodies, handOver, figures.Ink, handOver, effects, new DebugLinesPass())
        {
            StudioPasses = [figures.Bodies, figures.Ink, effects],
            Turns = turns,
            LoadWorld = drawing => IsMade(drawing, wardrobe) && figures.LoadMissing(drawing),
            Preload = figures.Preload,
        };
    }

    /// <summary>Costumes and places are made in the background.</summary>
    private static bool IsMade(DrawingWorld drawing, Wardrobe wardrobe)
    {
        var figures = drawing.Of<FigureRenderer>();
        for (var i = 0; i < figures.Count; i++)
            if (!wardrobe.Get(((FigureRenderer)figures[i]).Figure).Ready.IsCompleted)
                return false;
        return drawing.Of<PlaceRenderer>() is not [.., PlaceRenderer { Model: null }];
    }
}
