namespace Arena.Engine.Scenes;

/// <summary>The names of the layers, in the order of their numbers. The first one is what objects get by default.</summary>
public sealed class LayerTable
{
    public const int MaximumCount = 32;

    private readonly string[] _names;

    public LayerTable(params string[] names)
    {
        if (names.Length is 0 or > MaximumCount)
            throw new ArgumentException($"There can be 1 to {MaximumCount} layers, not {names.Length}.");
        _names = names;
    }

    public Layer this[string name]
    {
        get
        {
            var index = Array.IndexOf(_names, name);
            return index >= 0
                ? new(index)
                : throw new KeyNotFoundException($"There is no layer '{name}'. Known are: {string.Join(", ", _names)}.");
        }
    }

    public string NameOf(Layer layer) => _names[layer.Index];

    public LayerMask Mask(params ReadOnlySpan<string> names)
    {
        var mask = LayerMask.None;
        foreach (var name in names) mask |= this[name].Mask;
        return mask;
    }
}
