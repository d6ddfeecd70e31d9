namespace Arena.Engine.Reactive;

/// <summary>A list that tells what is added, removed and cleared. Nothing is replayed to late subscribers.</summary>
public interface IReadOnlyReactiveCollection<T> : IReadOnlyList<T>
{
    IObservable<CollectionItem<T>> Added { get; }
    IObservable<CollectionItem<T>> Removed { get; }

    /// <summary>Raised when everything was removed at once; <see cref="Removed"/> is silent then.</summary>
    IObservable<int> Cleared { get; }
}

public interface IReactiveCollection<T> : IReadOnlyReactiveCollection<T>
{
    new T this[int index] { get; set; }
    void Add(T item);
    void Insert(int index, T item);
    bool Remove(T item);
    void RemoveAt(int index);
    void Clear();
}

public readonly record struct CollectionItem<T>(int Index, T Value);
