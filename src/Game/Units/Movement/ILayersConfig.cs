namespace Arena.Game.Units.Movement;

public interface ILayersConfig
{
    LayerMask CollisionLayer { get; }

    /// <summary>The layers that a unit can stand on.</summary>
    LayerMask WalkableLayer { get; }
}

public sealed class LayersConfig : ILayersConfig
{
    public LayerMask CollisionLayer { get; set; }
    public LayerMask WalkableLayer { get; set; }
}
