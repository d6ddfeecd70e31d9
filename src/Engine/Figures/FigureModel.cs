using Arena.Engine.Animation;
using Arena.Engine.Drawing;
using Arena.Engine.Logging;

namespace Arena.Engine.Figures;

/// <summary>The meshes and the painted costume of one figure. Both are made in the background.</summary>
public sealed class FigureModel
{
    /// <param name="Share">Of the full figure's segments and small things.</param>
    /// <param name="Coarseness">Metres by which leaving out a ring may move the outline.</param>
    private readonly record struct Level(float Share, float Coarseness);

    private static readonly Level[] Levels =
    [
        new(1, 0),
        new(0.6f, 0.0072f),
        new(0.42f, 0.0100f),
        new(0.22f, 0.0150f),
        new(0.1f, 0.033f),
    ];

    private readonly Task<FigureMesh[]> _meshes;
    private readonly Task<PackedTexture> _costume;

    internal FigureModel(FigureSpec spec, ILogger logger, PaintedPictures? painted)
    {
        Spec = spec;
        _meshes = Make(logger, "shape", () => Array.ConvertAll(Levels, level => Build(spec, level)));
        _costume = Make(logger, "costume", () => new PackedTexture(
            painted is null ? Paint() : painted.Get(spec.Look, spec.Costume?.GetType() ?? typeof(CostumePainter), Paint)));
    }

    public FigureSpec Spec { get; }

    /// <summary>Done when the figure can be drawn; failed when it can't be made.</summary>
    public Task Ready => Task.WhenAll(_meshes, _costume);

    /// <summary>Null until it is painted.</summary>
    public PackedTexture? Costume => _costume.IsCompletedSuccessfully ? _costume.Result : null;

    /// <summary>Null until it is built.</summary>
    public FigureMesh? Mesh(FigureDetail detail) => _meshes.IsCompletedSuccessfully ? _meshes.Result[(int)detail] : null;

    /// <summary>A weapon in this figure's fist.</summary>
    public FigureMesh Held(WeaponShape weapon)
    {
        var skeleton = new Skeleton(Spec.Proportions);
        var mesher = new FigureMesher(skeleton);
        foreach (var tube in weapon.Build(Grip.Of(Spec, skeleton, detail: 0.45f))) mesher.Add(new(tube));
        return mesher.Finish();
    }

    private Texture Paint() => CostumePainter.Paint(Spec);

    private static FigureMesh Build(FigureSpec spec, Level level)
    {
        var figure = new FigureBuilder(spec, level.Share);
        var mesher = new FigureMesher(figure.Skeleton);
        foreach (var tube in figure.Tubes) mesher.Add(new(tube, level.Coarseness));
        mesher.RemoveBuried();
        var bodyIndexCount = mesher.IndexCount;
        if (spec.Weapon is { } weapon)
            foreach (var tube in weapon.Build(Grip.Of(spec, figure.Skeleton, level.Share))) mesher.Add(new(tube, level.Coarseness));
        return mesher.Finish() with { BodyIndexCount = bodyIndexCount };
    }

    private Task<T> Make<T>(ILogger logger, string what, Func<T> make) => Task.Run(() =>
    {
        try
        {
            return make();
        }
        catch (Exception error)
        {
            logger.Error($"The {what} of {Spec.Name} can't be made", error);
            throw;
        }
    });
}
