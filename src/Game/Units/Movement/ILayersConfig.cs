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

public interface IUnitMovementSettings : ILayersConfig
{
    MovementStats Stats { get; }
}

public sealed class UnitMovementSettings(MovementStats stats, LayerMask collisionLayer, LayerMask walkableLayer) : IUnitMovementSettings
{
    public UnitMovementSettings(MovementStats stats, ILayersConfig layers) : this(stats, layers.CollisionLayer, layers.WalkableLayer)
    {
    }

    public MovementStats Stats => stats;
    public LayerMask CollisionLayer => collisionLayer;
    public LayerMask WalkableLayer => walkableLayer;
}
