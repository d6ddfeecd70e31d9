namespace Arena.Game.Units.Movement;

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
