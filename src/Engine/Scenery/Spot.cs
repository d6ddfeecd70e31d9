namespace Arena.Engine.Scenery;

/// <summary>
/// Where a part stands, with x to the right, y up and z away from the middle of the place: its face looks to -z.
/// Parts are put together from <see cref="SceneryShapes"/>.
/// </summary>
public sealed record Spot
{
    private readonly Draft _draft;

    internal Spot(Draft draft) => _draft = draft;

    internal Draft Draft => _draft;
    internal Vector3 Origin { get; init; }
    internal Quaternion Turn { get; init; } = Quaternion.Identity;
    internal int Group { get; init; }
    internal Sway Sway { get; init; }

    /// <summary>Whether undersides may be seen although a part stands low.</summary>
    internal bool IsTilted { get; init; }

    /// <summary>A spot within this one.</summary>
    /// <param name="bearing">Turn about the upright in degrees.</param>
    public Spot At(float x, float y, float z, float bearing = 0) => this with
    {
        Origin = ToWorld(new(x, y, z)),
        Turn = Turn * Rotations.Euler(0, bearing, 0),
    };

    /// <summary>The same spot, leaning forward and sideways by degrees.</summary>
    public Spot Tilted(float pitch, float roll = 0) => this with { Turn = Turn * Rotations.Euler(pitch, 0, roll), IsTilted = true };

    /// <summary>What follows swings below or above a height at which it is held, by a share of the distance.</summary>
    public Spot Swinging(float heldAt, float perMetre) => this with { Sway = new(ToWorld(new(0, heldAt, 0)).Y, perMetre, 0, Phase) };

    /// <summary>What follows drifts to and fro as a whole, by metres.</summary>
    public Spot Drifting(float reach) => this with { Sway = new(0, 0, reach, Phase) };

    /// <summary>Whether it is so dark that lamps, signs and windows shine.</summary>
    public bool LampsAreLit => _draft.Sun.Daylight.LampsAreLit;

    /// <summary>A light that shines on everything up to its reach, while lamps are lit.</summary>
    public void Lamp(float x, float y, float z, float reach, Paint paint, float strength)
    {
        if (LampsAreLit) _draft.Lamps.Add(new(ToWorld(new(x, y, z)), reach, paint.Value * (strength * _draft.Sun.Daylight.LampLight)));
    }

    /// <summary>Printed dots around something that shines, while lamps are lit.</summary>
    public void Halo(float x, float y, float z, float radius, Paint paint)
    {
        if (!LampsAreLit) return;
        var (middle, color, mesh) = (ToWorld(new(x, y, z)), new Vector4(paint.Value, 1), _draft.Halos);
        mesh.Quad(Group, Corner(-1, -1), Corner(1, -1), Corner(1, 1), Corner(-1, 1));

        int Corner(float right, float up) => mesh.Add(middle, Vector3.Zero, color, new Vector2(right, up) * radius);
    }

    public Vector3 ToWorld(Vector3 point) => Origin + Vector3.Transform(point, Turn);

    /// <summary>Neighbours move apart, and the same thing always moves in the same way.</summary>
    private float Phase => Origin.X * 1.3f + Origin.Z * 0.9f;
}
