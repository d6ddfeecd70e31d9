namespace Arena.Engine.Cameras;

/// <summary>A level circle round something, at a height above its foot.</summary>
public readonly record struct Orbit(float Height, float Radius);
