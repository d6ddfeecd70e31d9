using Arena.Engine.Drawing;
using Arena.Engine.Logging;

namespace Arena.Engine.Figures;

/// <summary>
/// Makes figures from their specs when they are first asked for, side by side in the background, and keeps them. Ask for a
/// level's cast before it begins; nobody has to wait.
/// </summary>
/// <param name="painted">Costumes of earlier starts. Without it, all are painted.</param>
public sealed class Wardrobe(ILogger logger, PaintedPictures? painted = null)
{
    private readonly Dictionary<FigureSpec, FigureModel> _models = new(ReferenceEqualityComparer.Instance);

    public FigureModel Get(FigureSpec figure)
    {
        if (!_models.TryGetValue(figure, out var model)) _models[figure] = model = new(figure, logger, painted);
        return model;
    }

    /// <summary>Done when all of them can be drawn.</summary>
    public Task Prepare(params IEnumerable<FigureSpec> figures) => Task.WhenAll(figures.Select(figure => Get(figure).Ready));
}
