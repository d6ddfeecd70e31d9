namespace Arena.Engine.Scenes;

/// <summary>Decides what an object collides with and which queries find it. Named by the world's <see cref="LayerTable"/>.</summary>
public readonly record struct Layer(int Index)
{
    public LayerMask Mask => new(1 << Index);
}

/// <summary>A set of layers.</summary>
public readonly record struct LayerMask(int Bits)
{
    public static readonly LayerMask None = new(0);
    public static readonly LayerMask All = new(-1);

    public bool Contains(Layer layer) => (Bits & (1 << layer.Index)) != 0;

    public static LayerMask operator |(LayerMask one, LayerMask other) => new(one.Bits | other.Bits);
    public static LayerMask operator &(LayerMask one, LayerMask other) => new(one.Bits & other.Bits);
    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
    public static implicit operator LayerMask(Layer layer) => layer.Mask;
}
