namespace Arena.Game.Units.Movement;

public interface ILayersConfig
{
    LayerMask CollisionLayer { get; }

    /// <summary>What carries a unit.</summary>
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

public sealed class UnitMovementSettings(MovementStats stats, ILayersConfig layers) : IUnitMovementSettings
{
    public MovementStats Stats => stats;
    public LayerMask CollisionLayer { get; } = layers.CollisionLayer;
    public LayerMask WalkableLayer { get; } = layers.WalkableLayer;
}
