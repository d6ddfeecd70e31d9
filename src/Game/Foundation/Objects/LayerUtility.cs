namespace Arena.Game.Foundation.Objects;

public static class LayerUtility
{
    /// <summary>The highest layer of a mask. An empty mask gives the last layer there can be.</summary>
    public static Layer ToLayer(this LayerMask mask) =>
        new(mask.Bits <= 0 ? LayerTable.MaximumCount - 1 : BitOperations.Log2((uint)mask.Bits));
}
