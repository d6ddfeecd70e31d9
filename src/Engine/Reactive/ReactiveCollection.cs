/*
 * A list that changes first and raises its event afterwards, so subscribers already see the new
 * state. Add and the index setter go through Insert and RemoveAt, which keeps the events in one
 * place. Clear raises a single count instead of one removal per item.
 */
using System.Collections;

namespace Arena.Engine.Reactive;

public class ReactiveCollection<T> : IReactiveCollection<T>, IDisposable
{
    private readonly List<T> _items = [];
    private readonly Delivery.Event<CollectionItem<T>> _added = new();
    private readonly Delivery.Event<CollectionItem<T>> _removed = new();
    private readonly Delivery.Event<int> _cleared = new();

    public ReactiveCollection()
    {
    }

    /// <summary>
    /// Fills the list directly, so Added is silent about these.
    /// </summary>
    public ReactiveCollection(IEnumerable<T> items) => _items.AddRange(items);

    public IObservable<CollectionItem<T>> Added => _added;
    public IObservable<CollectionItem<T>> Removed => _removed;
    public IObservable<int> Cleared => _cleared;
    public int Count => _items.Count;

    public T this[int index]
    {
        get => _items[index];
        set
        {
            // A replacement is heard as Removed, then Added, at the same index; in between, Count
            // is one lower.
            RemoveAt(index);
            Insert(index, value);
        }
    }

    public void Add(T item) => Insert(_items.Count, item);

    public void Insert(int index, T item)
    {
        _items.Insert(index, item);
        _added.Raise(new(index, item));
    }

    public bool Remove(T item)
    {
        var index = _items.IndexOf(item);
        if (index < 0) return false;
        RemoveAt(index);
        return true;
    }

    public void RemoveAt(int index)
    {
        var item = _items[index];
        _items.RemoveAt(index);
        _removed.Raise(new(index, item));
    }

    public void Clear()
    {
        var count = _items.Count;
        _items.Clear();
        // Clearing an empty list still raises, with 0.
        _cleared.Raise(count);
    }

    public List<T>.Enumerator GetEnumerator() => _items.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => _items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => _items.GetEnumerator();

    /// <summary>
    /// Ends the three event streams; the items stay in the list.
    /// </summary>
    public void Dispose()
    {
        _added.Dispose();
        _removed.Dispose();
        _cleared.Dispose();
        GC.SuppressFinalize(this);
    }
}
