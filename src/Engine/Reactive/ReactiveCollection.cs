using System.Collections;
using R3;

namespace Arena.Engine.Reactive;

public class ReactiveCollection<T> : IReactiveCollection<T>, IDisposable
{
    private readonly List<T> _items = [];
    private readonly Subject<CollectionItem<T>> _added = new();
    private readonly Subject<CollectionItem<T>> _removed = new();
    private readonly Subject<int> _cleared = new();

    public ReactiveCollection()
    {
        Added = _added.AsSystemObservable();
        Removed = _removed.AsSystemObservable();
        Cleared = _cleared.AsSystemObservable();
    }

    public ReactiveCollection(IEnumerable<T> items) : this() => _items.AddRange(items);

    public IObservable<CollectionItem<T>> Added { get; }
    public IObservable<CollectionItem<T>> Removed { get; }
    public IObservable<int> Cleared { get; }
    public int Count => _items.Count;

    public T this[int index]
    {
        get => _items[index];
        set
        {
            RemoveAt(index);
            Insert(index, value);
        }
    }

    public void Add(T item) => Insert(_items.Count, item);

    public void Insert(int index, T item)
    {
        _items.Insert(index, item);
        _added.OnNext(new(index, item));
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
        _removed.OnNext(new(index, item));
    }

    public void Clear()
    {
        var count = _items.Count;
        _items.Clear();
        _cleared.OnNext(count);
    }

    public List<T>.Enumerator GetEnumerator() => _items.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => _items.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => _items.GetEnumerator();

    public void Dispose()
    {
        _added.Dispose();
        _removed.Dispose();
        _cleared.Dispose();
        GC.SuppressFinalize(this);
    }
}
