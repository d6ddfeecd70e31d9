namespace Arena.Engine.Scenery;

/// <summary>A thing that stands loose on the ground and breaks when it is hit.</summary>
/// <param name="Size">Of the box that stops who runs into it.</param>
/// <param name="Whole">Builds it around the spot's origin.</param>
/// <param name="Remains">What is left: flat, so that nobody stumbles and everybody sees it.</param>
public sealed record Prop(string Name, Vector3 Size, Action<Spot> Whole, Action<Spot> Remains);

/// <summary>A prop at its place.</summary>
/// <param name="Bearing">Turn about the upright in degrees.</param>
public readonly record struct PlacedProp(Prop Prop, float X, float Z, float Bearing = 0, bool IsBroken = false)
{
    public Vector3 Position => new(X, 0, Z);
}
