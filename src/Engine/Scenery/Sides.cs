namespace Arena.Engine.Scenery;

public static class Sides
{
    public static ReadOnlySpan<Side> All => [Side.North, Side.East, Side.South, Side.West];

    /// <summary>Compass bearing of the way out, in degrees.</summary>
    public static float Bearing(this Side side) => (int)side * 90;

    public static Vector3 Outward(this Side side) => side switch
    {
        Side.North => Vector3.UnitZ,
        Side.East => Vector3.UnitX,
        Side.South => -Vector3.UnitZ,
        _ => -Vector3.UnitX,
    };

    /// <summary>A point of the ground: along the side to the right of who looks out, and outwards from its line.</summary>
    public static Vector3 Point(this Side side, float along, float outward = 0, float height = 0) =>
        Vector3.Transform(new Vector3(along, height, ArenaScenery.HalfWidth + outward), Rotations.Euler(0, side.Bearing(), 0));
}
