using Arena.Engine.Interface.Text;
using Arena.Engine.Interface.Vectors;
using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Keeps what was painted, and paints what is missing, all of a frame's at once on all processors.</summary>
internal sealed class PaintingRoom(FontBook fonts) : IDisposable
{
    private static readonly Sprite Dot =
        new("white dot", new(4), (painter, size) => painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Color.White));

    private readonly Dictionary<SpriteKey, Painting> _sprites = [];
    private readonly Dictionary<TextKey, Painting> _texts = [];
    private readonly SheetBook _sheets = new();
    private readonly List<Painting> _missing = [];
    private readonly TextPainter _painter = new(fonts);

    /// <summary>For everything that is of one colour.</summary>
    public Painting White => Of(new SpriteKey(Dot, Dot.Size, 1));

    public Painting Of(SpriteKey key)
    {
        if (!_sprites.TryGetValue(key, out var painting)) _sprites[key] = painting = new SpritePainting(key);
        return Order(painting);
    }

    public Painting Of(TextKey key, TextLayout text)
    {
        if (!_texts.TryGetValue(key, out var painting)) _texts[key] = painting = new TextPainting(key, text, _painter);
        return Order(painting);
    }

    /// <summary>Has it painted again if its sheet was wiped.</summary>
    public Painting Order(Painting painting)
    {
        if (!painting.IsReady && !_missing.Contains(painting)) _missing.Add(painting);
        return painting;
    }

    /// <summary>Paints what was ordered. Answers whether there was anything.</summary>
    public bool Work()
    {
        if (_missing.Count == 0) return false;
        var pictures = Render(_missing);
        for (var i = 0; i < pictures.Length; i++) _missing[i].Place = _sheets.Add(pictures[i]);
        _missing.Clear();
        return true;
    }

    /// <summary>Lets go of what was lost and is not needed any more.</summary>
    public void Tidy()
    {
        Forget(_sprites);
        Forget(_texts);
    }

    public void Dispose() => _sheets.Dispose();

    private static PaintedPixels[] Render(List<Painting> paintings)
    {
        var pictures = new PaintedPixels[paintings.Count];
        if (pictures.Length == 1) pictures[0] = paintings[0].Render();
        else Parallel.For(0, pictures.Length, i => pictures[i] = paintings[i].Render());
        return pictures;
    }

    private static void Forget<TKey>(Dictionary<TKey, Painting> paintings) where TKey : notnull
    {
        foreach (var (key, painting) in paintings)
            if (!painting.IsReady)
                paintings.Remove(key);
    }
}
