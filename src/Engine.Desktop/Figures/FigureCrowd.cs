using System.Runtime.InteropServices;
using Arena.Engine.Desktop.Window;
using Arena.Engine.Figures;

namespace Arena.Engine.Desktop.Figures;

/// <summary>The figures that one picture shows, near ones first, so that what they hide costs nothing.</summary>
internal sealed class FigureCrowd(Wardrobe wardrobe, LoadingTurns turns)
{
    private const float BodyHeight = 1.94f;

    // From the hips to the farthest tip of hat, scarf or weapon.
    private const float Reach = 1.4f;

    private readonly Dictionary<FigureSpec, GpuFigure> _figures = new(ReferenceEqualityComparer.Instance);
    private readonly List<Member> _members = [];

    public readonly record struct Member(FigureRenderer Renderer, GpuFigure Figure, FigureDetail Detail, float Distance, float Opacity)
    {
        public FigureTriangles Triangles { get; init; }
    }

    public List<Member> Members => _members;

    /// <summary>Those of the last picture's <see cref="Members"/>, until somebody else puts others there.</summary>
    public PosedFigures Posed { get; } = new();

    /// <summary>Any one that is on the graphics card.</summary>
    public GpuFigure? Sample => _figures.Values.FirstOrDefault();

    public void Gather(in FrameView view, DrawingWorld drawing)
    {
        _members.Clear();
        var renderers = drawing.Of<FigureRenderer>();
        for (var i = 0; i < renderers.Count; i++)
        {
            var renderer = (FigureRenderer)renderers[i];
            var opacity = renderer.Material.GetFloat(FigureRenderer.Opacity) * (renderer.Flat?.A ?? 1);
            if (view.Target is null) opacity *= renderer.Presence;
            if (!renderer.IsVisible || opacity <= 0) continue;
            var scale = renderer.Figure.Proportions.Scale;
            var place = Vector4.Transform(new Vector4(renderer.Middle, 1), view.ViewProjection);
            if (!IsInView(view, place, Reach * scale) || Find(renderer.Figure) is not { } figure) continue;
            var height = BodyHeight * scale * view.Zoom / MathF.Max(place.W, 0.1f) * view.Size.Y / 2;
            var detail = renderer.FixedDetail ?? (renderer.Flat is null ? DetailAt(height) : FigureDetail.Low);
            Insert(new(renderer, figure, detail, place.W, opacity));
        }

        Posed.Clear();
        foreach (ref var member in CollectionsMarshal.AsSpan(_members))
            member = member with { Triangles = Posed.Add(member.Figure, member.Renderer, member.Detail) };
        Posed.Load();
    }

    /// <summary>Puts these on the graphics card and takes all others off it, until they are drawn again.</summary>
    public void Preload(IReadOnlyList<FigureSpec> cast)
    {
        _members.Clear();
        foreach (var (spec, figure) in _figures)
        {
            if (cast.Contains(spec, ReferenceEqualityComparer.Instance)) continue;
            figure.Dispose();
            _figures.Remove(spec);
        }

        foreach (var spec in cast) Load(spec);
    }

    public bool LoadMissing(DrawingWorld drawing)
    {
        var renderers = drawing.Of<FigureRenderer>();
        for (var i = 0; i < renderers.Count; i++)
        {
            var spec = ((FigureRenderer)renderers[i]).Figure;

            // A figure that could not be made is left out.
            if (_figures.ContainsKey(spec) || !wardrobe.Get(spec).Ready.IsCompletedSuccessfully) continue;
            if (!turns.TryTake()) return false;
            Load(spec);
        }

        return true;
    }

    /// <summary>Null until its costume is painted, and while it waits for its turn.</summary>
    public GpuFigure? Find(FigureSpec spec)
    {
        if (_figures.TryGetValue(spec, out var known)) return known;
        return IsMade(wardrobe.Get(spec)) && turns.TryTake() ? Load(spec) : null;
    }

    private static bool IsMade(FigureModel model) => model.Costume is not null && model.Mesh(FigureDetail.Full) is not null;

    private GpuFigure? Load(FigureSpec spec)
    {
        if (_figures.TryGetValue(spec, out var known)) return known;
        var model = wardrobe.Get(spec);
        return IsMade(model) ? _figures[spec] = new(model, model.Costume!) : null;
    }

    private void Insert(in Member member)
    {
        var place = _members.Count;
        while (place > 0 && _members[place - 1].Distance > member.Distance) place--;
        _members.Insert(place, member);
    }

    private static bool IsInView(in FrameView view, Vector4 place, float radius)
    {
        var (up, right) = (view.Zoom, view.Zoom * view.Size.Y / view.Size.X);
        return place.W > -radius
            && MathF.Abs(place.X) < place.W + radius * MathF.Sqrt(1 + right * right)
            && MathF.Abs(place.Y) < place.W + radius * MathF.Sqrt(1 + up * up);
    }

    /// <param name="height">Of the body in pixels.</param>
    private static FigureDetail DetailAt(float height) => height switch
    {
        > 480 => FigureDetail.Full,
        > 250 => FigureDetail.High,
        > 175 => FigureDetail.Medium,
        _ => FigureDetail.Low,
    };
}
