namespace Arena.Game.Cameras;

/// <summary>Switches a finisher's camera off again where something stands in its way.</summary>
public sealed class SafeFatalityCameraController : Component
{
    private const float AboveGround = 0.5f;

    private readonly Collider[] _colliders = new Collider[1];

    public required Transform SphereCenter { get; init; }
    public float SphereRadius { get; set; }
    public LayerMask ObstacleLayerMask { get; set; }

    /// <summary>In a ball that rests half a metre above the point.</summary>
    public bool HasObstacles()
    {
        var center = SphereCenter.Position + Vector3.UnitY * (SphereRadius + AboveGround);
        return World.Physics.OverlapSphere(center, SphereRadius, ObstacleLayerMask, _colliders) > 0;
    }

    protected override void OnEnabled()
    {
        if (HasObstacles()) Object.SetActive(false);
    }
}
