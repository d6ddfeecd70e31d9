namespace Arena.Engine.Collections;

/// <summary>
/// A list that may change while somebody goes through it: <see cref="Items"/> is never written again,
/// a change makes a new one. For lists that are read every frame and changed seldom.
/// </summary>
public sealed class SharedList<T>
{
    public T[] Items { get; private set; } = [];

    public int Count => Items.Length;

    public void Add(T item) => Items = [.. Items, item];

    public bool Remove(T item)
    {
        var index = Array.IndexOf(Items, item);
        if (index < 0) return false;
        Items = [.. Items.AsSpan(0, index), .. Items.AsSpan(index + 1)];
        return true;
    }

    public void Clear() => Items = [];
}
