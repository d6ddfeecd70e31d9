namespace Arena.Engine.Physics;

/// <summary>
/// Which layers bump into each other; at first all do. Triggers and queries don't ask it:
/// a unit that passes through others can still be hit.
/// </summary>
public sealed class CollisionMatrix
{
    private readonly LayerMask[] _masks = new LayerMask[LayerTable.MaximumCount];

    public CollisionMatrix() => Array.Fill(_masks, LayerMask.All);

    /// <summary>Counts the changes.</summary>
    internal int Version { get; private set; }

    public LayerMask MaskOf(Layer layer) => _masks[layer.Index];

    public bool Collides(Layer one, Layer other) => _masks[one.Index].Contains(other);

    public void Set(Layer layer, LayerMask others, bool collides)
    {
        Version++;
        for (var i = 0; i < _masks.Length; i++)
        {
            var other = new Layer(i);
            if (!others.Contains(other)) continue;
            _masks[i] = With(_masks[i], layer, collides);
            _masks[layer.Index] = With(_masks[layer.Index], other, collides);
        }
    }

    private static LayerMask With(LayerMask mask, Layer layer, bool collides) => collides ? mask | layer : mask & ~layer.Mask;
}
