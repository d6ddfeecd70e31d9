namespace Arena.Engine.Scenery;

/// <summary>The four sides of a place: north lies at +z, east at +x.</summary>
public enum Side
{
    North,
    East,
    South,
    West,
}
