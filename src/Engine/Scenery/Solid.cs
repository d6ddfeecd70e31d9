using System.Numerics;

namespace Arena.Engine.Scenery;

public enum SolidKind
{
    /// <summary>Stops everybody.</summary>
    Border,

    /// <summary>Stops the hero; enemies come in here.</summary>
    Gate,
}

/// <summary>A box that stands in the way.</summary>
/// <param name="Foot">Middle of its underside.</param>
/// <param name="Size">Width, height and depth before it is turned.</param>
/// <param name="Bearing">Turn about the upright in degrees.</param>
public readonly record struct Solid(SolidKind Kind, Vector3 Foot, Vector3 Size, float Bearing);
