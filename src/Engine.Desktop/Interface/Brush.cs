namespace Arena.Engine.Desktop.Interface;

/// <summary>Lays parts of a surface into the batch.</summary>
internal readonly ref struct Brush(InterfaceBatch batch, in Standing standing, in Surface surface, in DrawingState state, uint color)
{
    private readonly Standing _standing = standing;
    private readonly Surface _surface = surface;
    private readonly DrawingState _state = state;

    /// <summary>Width in pixels of the soft edge at a cut.</summary>
    private const float Softness = 1;

    public void Fill(Vector2 size, Image image)
    {
        var amount = image.ShownAmount;
        if (image.Fill == FillKind.AroundRest) Around(size / 2, amount, 1);
        else if (amount <= 0) return;
        else if (amount >= 1) Whole();
        else if (image.Fill == FillKind.Around) Around(size / 2, 0, amount);
        else Cut(size, image, amount);
    }

    public void Whole() => Quad(_surface.Min, new(_surface.Max.X, _surface.Min.Y), _surface.Max, new(_surface.Min.X, _surface.Max.Y));

    /// <summary>A line from one place to another, soft along both sides.</summary>
    public void Line(Vector2 from, Vector2 to, float width)
    {
        var way = to - from;
        if (way == Vector2.Zero) return;
        var side = Vector2.Normalize(new(-way.Y, way.X));
        var (core, rim) = (side * (width / 2), side * (Softness / _standing.Scale));
        Quad(from - core, from + core, to + core, to - core);
        Quad(from + core, from + core + rim, to + core + rim, to + core, isFading: true);
        Quad(from - core, from - core - rim, to - core - rim, to - core, isFading: true);
    }

    private void Cut(Vector2 size, Image image, float amount)
    {
        var (min, max) = (_surface.Min, _surface.Max);
        var soft = Softness / _standing.Scale;
        if (image.Fill == FillKind.FromBelow)
        {
            var y = size.Y * (1 - amount);
            Quad(new(min.X, y), new(max.X, y), max, new(min.X, max.Y));
            return;
        }

        var isFromLeft = image.Fill == FillKind.FromLeft;
        var middle = size.X * (isFromLeft ? amount : 1 - amount);
        var lean = image.FillSlant;
        var upper = Math.Clamp(middle + lean * (size.Y / 2 - min.Y), min.X, max.X);
        var lower = Math.Clamp(middle + lean * (size.Y / 2 - max.Y), min.X, max.X);
        var (start, way) = isFromLeft ? (min.X, soft) : (max.X, -soft);
        Quad(new(start, min.Y), new(upper, min.Y), new(lower, max.Y), new(start, max.Y));
        Quad(new(upper, min.Y), new(upper + way, min.Y), new(lower + way, max.Y), new(lower, max.Y), isFading: true);
    }

    /// <summary>Slices of at most an eighth, each reaching to the edge of the surface.</summary>
    private void Around(Vector2 center, float from, float to)
    {
        const float slice = 1 / 8f;
        while (from < to)
        {
            var next = Math.Min(to, (MathF.Floor(from / slice + 0.001f) + 1) * slice);
            Quad(center, OnEdge(center, from), OnEdge(center, next), center);
            from = next;
        }
    }

    private Vector2 OnEdge(Vector2 center, float turn)
    {
        var (sine, cosine) = MathF.SinCos(turn * MathF.Tau);
        var half = _surface.Max - center;
        var direction = new Vector2(sine, -cosine);
        var reach = Math.Min(half.X / Math.Max(MathF.Abs(sine), 1e-5f), half.Y / Math.Max(MathF.Abs(cosine), 1e-5f));
        return center + direction * reach;
    }

    /// <param name="isFading">The second and third corner are clear.</param>
    private void Quad(Vector2 first, Vector2 second, Vector2 third, Vector2 fourth, bool isFading = false)
    {
        var corners = batch.Add(_state);
        corners[0] = At(first, color);
        corners[1] = At(second, isFading ? 0 : color);
        corners[2] = At(third, isFading ? 0 : color);
        corners[3] = At(fourth, color);
    }

    private InterfaceVertex At(Vector2 units, uint tint) => new(_standing.At(units), _surface.TextureAt(units), tint);
}
