using Arena.Engine.Interface.Text;

namespace Arena.Engine.Desktop.Interface;

/// <summary>Keeps what was painted, and paints what is missing, all of a frame's at once on all processors.</summary>
internal sealed class PaintingRoom(FontBook fonts) : IDisposable
{
    private readonly Dictionary<SpriteKey, Painting> _sprites = [];
    private readonly Dictionary<TextKey, Painting> _texts = [];
    private readonly SheetBook _spriteSheets = new(6);

    // Texts come and go by the thousand. On sheets of their own they don't wipe what stays.
    private readonly SheetBook _textSheets = new(2);
    private readonly List<Painting> _missing = [];
    private readonly TextPainter _painter = new(fonts);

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
        var pictures = new PaintedPixels[_missing.Count];
        if (pictures.Length == 1) pictures[0] = _missing[0].Render();
        else Parallel.For(0, pictures.Length, i => pictures[i] = _missing[i].Render());
        for (var i = 0; i < pictures.Length; i++)
            _missing[i].Place = (_missing[i] is TextPainting ? _textSheets : _spriteSheets).Add(pictures[i]);
        _missing.Clear();
        Forget(_sprites);
        Forget(_texts);
        return true;
    }

    public void Dispose()
    {
        _spriteSheets.Dispose();
        _textSheets.Dispose();
    }

    private static void Forget<TKey>(Dictionary<TKey, Painting> paintings) where TKey : notnull
    {
        foreach (var (key, painting) in paintings)
            if (!painting.IsReady)
                paintings.Remove(key);
    }
}
