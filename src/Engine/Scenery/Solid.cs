namespace Arena.Engine.Scenery;

/// <summary>A box that stands in the way.</summary>
/// <param name="Foot">Middle of its underside.</param>
/// <param name="Size">Width, height and depth before it is turned.</param>
/// <param name="Bearing">Turn about the upright in degrees.</param>
public readonly record struct Solid(Vector3 Foot, Vector3 Size, float Bearing);
