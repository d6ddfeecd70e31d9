namespace Arena.Game.Cameras;

/// <summary>Switches a finisher's camera off again where something stands in its way.</summary>
public sealed class SafeFatalityCameraController : Component
{
    private const float AboveGround = 0.5f;

    private readonly Collider[] _colliders = new Collider[1];

    public required Transform SphereCenter { get; init; }
    public float SphereRadius { get; set; }
    public LayerMask ObstacleLayerMask { get; set; }

    protected override void OnEnabled()
    {
        if (HasObstacles(SphereCenter.Position)) Object.SetActive(false);
    }

    /// <summary>In a ball that rests half a metre above the point.</summary>
    private bool HasObstacles(Vector3 center) =>
        World.Physics.OverlapSphere(center + Vector3.UnitY * (SphereRadius + AboveGround), SphereRadius, ObstacleLayerMask, _colliders) > 0;
}
