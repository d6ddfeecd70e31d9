namespace Arena.Engine.Navigation;

/// <summary>
/// Says where a scene is to be walked: a box around this object. What stands still in it when the scene starts
/// makes the ground and cuts it.
/// </summary>
public sealed class NavigationGround : Component
{
    /// <summary>Along the world's axes. Lower than the walls, or their tops are ground too.</summary>
    public Vector3 Size { get; set; } = new(34, 4, 34);

    protected override void OnEnabled() => World.Navigation.Enter(this);

    /// <summary>While the scene loads, so that the first path needs no longer than the others.</summary>
    protected override void OnStart() => _ = World.Navigation.Mesh;

    protected override void OnDisabled() => World.Navigation.Leave(this);
}
