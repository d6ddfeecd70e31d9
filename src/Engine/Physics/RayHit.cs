namespace Arena.Engine.Physics;

public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider.Object;
}

/// <summary>Whether a query finds triggers too.</summary>
public enum Triggers
{
    Ignore,
    Include,
}
