using Arena.Engine.Scenes;

namespace Arena.Game.Units;

/// <summary>A dark spot on the ground below a unit. Skills that leave the ground switch its object off meanwhile.</summary>
public sealed class SimpleBlobShadow : Component
{
    public Transform? FollowBone { get; set; }

    /// <summary>Above the ground, and the lowest height that it goes to.</summary>
    public float Offset { get; set; } = 0.1f;

    public LayerMask GroundLayerMask { get; set; }
    public float RayDist { get; set; } = 5;
}
