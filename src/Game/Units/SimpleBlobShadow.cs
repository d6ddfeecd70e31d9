namespace Arena.Game.Units;

/// <summary>A dark spot on the ground below a unit. Skills that leave the ground switch its object off meanwhile.</summary>
public sealed class SimpleBlobShadow : Component, ILateUpdate
{
    private DrawnComponent? _shadow;

    public Transform? FollowBone { get; set; }

    /// <summary>Above the ground, and the lowest height that it goes to.</summary>
    public float Offset { get; set; } = 0.1f;

    public LayerMask GroundLayerMask { get; set; }
    public float RayDist { get; set; } = 5;

    public void LateUpdate(float deltaTime)
    {
        if (!FollowBone.IsAlive()) return;
        var above = FollowBone.Position;
        var height = Transform.Position.Y;
        if (World.Physics.Ray(above, -Vector3.UnitY, RayDist, GroundLayerMask, out var ground))
        {
            if (_shadow is not null) _shadow.IsEnabled = true;
            height = ground.Point.Y + Offset;
        }

        Transform.Position = new(above.X, MathF.Max(height, Offset), above.Z);
    }

    protected override void OnStart() => _shadow = Object.Get<DrawnComponent>();
}
