using System.Diagnostics;
using Arena.Engine.Interface.Text;
using Arena.Engine.Interface.Vectors;
using Arena.Engine.Logging;
using Arena.Engine.Loop;
using Arena.Engine.Maths;

namespace Arena.Engine.Desktop.Interface;

/// <summary>
/// Keeps what was painted, and paints what is missing, on all processors. While it may defer, no frame waits
/// for a slow sprite: one that nobody foresaw is painted in the background and appears when it is done.
/// </summary>
internal sealed class PaintingRoom(FontBook fonts, Clock clock, ILogger logger) : IDisposable
{
    private const float BatchPixels = 300 * 300;

    private static readonly Sprite Dot =
        new("white dot", new(4), (painter, size) => painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Color.White));

    private readonly Dictionary<SpriteKey, Painting> _sprites = [];
    private readonly Dictionary<TextKey, Painting> _texts = [];
    private readonly HashSet<Painting> _foreseen = [];
    private readonly List<Painting> _missing = [];
    private readonly TextPainter _painter = new(fonts);
    private readonly BackgroundPainters _painters = new();

    /// <summary>
    /// The last picture that was ordered ahead. They are painted one after the other, to leave the processors to the game.
    /// </summary>
    public Task? Ahead { get; private set; }

    /// <summary>Slow sprites are painted in the background. Otherwise the frame waits for them.</summary>
    public bool MayDefer { get; set; }

    public bool HasOrders => _missing.Count > 0;

    public SheetBook Sheets { get; } = new(clock);

    /// <summary>For everything that is of one colour.</summary>
    public Painting White => Order(Of(new SpriteKey(Dot, Dot.Size, 1)));

    public Painting Of(SpriteKey key)
    {
        if (!_sprites.TryGetValue(key, out var painting)) _sprites[key] = painting = new SpritePainting(key, logger);
        return painting;
    }

    public Painting Of(TextKey key, TextLayout text)
    {
        if (!_texts.TryGetValue(key, out var painting)) _texts[key] = painting = new TextPainting(key, text, _painter, logger);
        return painting;
    }

    /// <summary>Keeps its sheet from being freed.</summary>
    public void MarkUsed(Painting painting)
    {
        painting.LastUse = clock.UnscaledTime;
        painting.Place?.Sheet.LastUse = clock.UnscaledTime;
    }

    /// <summary>Has it put on a sheet, also again after its sheet was wiped or freed.</summary>
    public Painting Order(Painting painting)
    {
        MarkUsed(painting);
        if (painting.IsReady || _missing.Contains(painting)) return painting;
        if (MayDefer && painting is SpritePainting { IsPacked: false, IsSlow: true }) painting.PackSoon(_painters);
        else _missing.Add(painting);
        return painting;
    }

    /// <summary>Has it painted in the background and kept packed.</summary>
    public void OrderAhead(Painting painting)
    {
        if (_foreseen.Add(painting)) Ahead = (Ahead ?? Task.CompletedTask).ContinueWith(_ => painting.Pack(), TaskScheduler.Default);
    }

    public void ForgetAhead() => _foreseen.Clear();

    /// <summary>Paints what was ordered, in that order. Returns whether there was anything.</summary>
    /// <param name="deadline">A timestamp. What is left by then has to be ordered again; the first batch is always painted.</param>
    public bool Work(long deadline = long.MaxValue)
    {
        var done = 0;
        while (done < _missing.Count && (done == 0 || Stopwatch.GetTimestamp() < deadline))
        {
            var batch = BatchFrom(done);
            foreach (var (painting, picture) in batch.Zip(Fetch(batch)))
            {
                using (picture as IDisposable) painting.Place = Sheets.Add(picture);
                MarkUsed(painting);
            }

            done += batch.Count;
        }

        _missing.Clear();
        return done > 0;
    }

    /// <summary>All of it has to be ordered again.</summary>
    public void DropOrders() => _missing.Clear();

    /// <summary>Lets go of what was lost and is not needed any more.</summary>
    public void Tidy()
    {
        Forget(_sprites);
        Forget(_texts);
    }

    public void Dispose()
    {
        _painters.Dispose();
        Sheets.Dispose();
    }

    /// <summary>One picture for each processor, or fewer if they are large.</summary>
    private List<Painting> BatchFrom(int first)
    {
        var (count, pixels) = (0, 0f);
        while (first + count < _missing.Count && count < Environment.ProcessorCount && pixels < BatchPixels)
            pixels += _missing[first + count++].Pixels;
        return _missing.GetRange(first, count);
    }

    /// <summary>The thread pool helps if it is free. A parallel loop would wait for it while it builds an arena.</summary>
    private static IEnumerable<IPixels> Fetch(List<Painting> paintings)
    {
        var pictures = paintings.ConvertAll(painting => new Lazy<IPixels>(painting.Fetch));
        foreach (var (painting, picture) in paintings.Zip(pictures).Skip(1))
            if (!painting.IsPacked)
                Task.Run(() => picture.Value);
        return pictures.Select(picture => picture.Value);
    }

    private void Forget<TKey>(Dictionary<TKey, Painting> paintings) where TKey : notnull
    {
        foreach (var (key, painting) in paintings)
            if (!painting.IsReady && !painting.IsUnderway && !_foreseen.Contains(painting) && !MayComeBack(painting))
                paintings.Remove(key);
    }

    /// <summary>Of two large pictures that take turns on one sheet, neither is painted twice.</summary>
    private bool MayComeBack(Painting painting) => painting.IsPacked && clock.UnscaledTime - painting.LastUse < SheetBook.SecondsKept;
}
