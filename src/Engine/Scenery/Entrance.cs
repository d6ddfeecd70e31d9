namespace Arena.Engine.Scenery;

/// <summary>A gap in the border through which enemies come in. The hero never gets out there.</summary>
/// <param name="Along">Its middle, to the right of who looks out.</param>
/// <param name="IsBarred">Whether an energy barrier closes it from the start.</param>
public readonly record struct Entrance(Side Side, float Along, float Width, string Name, bool IsBarred = false)
{
    /// <summary>Fills the gap: it stops the hero at any time and lets enemies in.</summary>
    public Solid Gate => Border.Box(Side, Along, Width);

    /// <summary>A point of the ground in the middle of the gap, outwards from the border's line.</summary>
    public Vector3 Point(float outward = 0) => Side.Point(Along, outward);
}
