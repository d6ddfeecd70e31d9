namespace Arena.Engine.Desktop.Gpu;

/// <summary>Copies on the graphics card of what is being drawn. A copy that nobody asked for during some seconds makes room.</summary>
/// <param name="framesKept">How long that is.</param>
public sealed class GpuCache<TSource, TCopy>(Func<TSource, TCopy> load, int framesKept = 300)
    where TSource : class
    where TCopy : class, IDisposable
{
    private readonly Dictionary<TSource, Entry> _entries = [];
    private readonly List<TSource> _forgotten = [];
    private int _frame;

    public TCopy this[TSource source]
    {
        get
        {
            if (!_entries.TryGetValue(source, out var entry)) _entries[source] = entry = new(load(source));
            entry.LastFrame = _frame;
            return entry.Copy;
        }
    }

    /// <summary>Returns null when there is no copy yet.</summary>
    public TCopy? Find(TSource source) => _entries.ContainsKey(source) ? this[source] : null;

    public void Forget(TSource source)
    {
        if (_entries.Remove(source, out var entry)) entry.Copy.Dispose();
    }

    /// <summary>Once a frame.</summary>
    public void Tidy()
    {
        _frame++;
        foreach (var (source, entry) in _entries)
            if (_frame - entry.LastFrame > framesKept)
                _forgotten.Add(source);
        foreach (var source in _forgotten) Forget(source);
        _forgotten.Clear();
    }

    public void Clear()
    {
        foreach (var entry in _entries.Values) entry.Copy.Dispose();
        _entries.Clear();
    }

    private sealed class Entry(TCopy copy)
    {
        public TCopy Copy => copy;
        public int LastFrame { get; set; }
    }
}
