namespace Arena.Engine.Scenery;

/// <summary>
/// A fighting place: light, colours, what stands where. The ground is flat, at height 0, and nothing solid stands on it
/// except props. All data is there at once; only the picture takes time to build.
/// </summary>
/// <param name="name">The place without its time.</param>
public abstract class ArenaScenery(string name, Daylight light)
{
    /// <summary>The ground reaches this far from the middle, both ways.</summary>
    public const float HalfWidth = 12;

    /// <summary>Ground beyond the border, for the camera and for enemies on their way in.</summary>
    public const float BeltWidth = 5;

    /// <summary>At another time of day than usual it follows the place: "harbour, sunset".</summary>
    public string Name { get; } = light.Time is { } time ? $"{name}, {time}" : name;

    public Daylight Light => light;

    public Vector3 Start { get; protected init; } = new(0, 0, -7);
    public float StartBearing { get; protected init; }
    public Viewpoint Portrait { get; protected init; } = Viewpoint.Portrait(0, 1.2f, 0);

    public IReadOnlyList<Entrance> Entrances { get; protected init; } = [];
    public IReadOnlyList<PlacedProp> Props { get; protected init; } = [];

    /// <summary>Together with the gates of the entrances they close the ground on all sides.</summary>
    public IEnumerable<Solid> Walls
    {
        get
        {
            foreach (var side in Sides.All.ToArray())
                foreach (var (along, width) in Border.Stretches(side, Entrances))
                    yield return Border.Box(side, along, width);
        }
    }

    /// <summary>Lays the colours of the ground over each other, in metres.</summary>
    public abstract void PaintGround(GroundPaint ground);

    /// <summary>Puts up everything around the ground.</summary>
    public abstract void Build(Kit kit);

    public override string ToString() => Name;
}
