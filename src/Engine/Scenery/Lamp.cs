namespace Arena.Engine.Scenery;

/// <summary>A light that ends at a distance. It is baked into walls and floor.</summary>
public readonly record struct Lamp(Vector3 Position, float Reach, Vector3 Color);
