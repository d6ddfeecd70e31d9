namespace Arena.Engine.Scenery;

/// <summary>
/// Puts up a place. First say where, then what: <c>kit.On(Side.North, 2.6f, 3.4f).Tank(...)</c>.
/// The same place always comes out the same.
/// </summary>
public sealed class Kit
{
    private readonly ArenaScenery _place;
    private readonly Draft _draft;

    internal Kit(ArenaScenery place, Draft draft)
    {
        _place = place;
        _draft = draft;
    }

    public RandomSource Random => _draft.Random;

    /// <summary>Whether it is so dark that lamps, signs and windows shine.</summary>
    public bool LampsAreLit => _draft.Sun.Daylight.LampsAreLit;

    /// <summary>On the ground.</summary>
    /// <param name="bearing">Turn about the upright in degrees, here and below.</param>
    public Spot At(float x, float z, float bearing = 0, float height = 0) => new(_draft)
    {
        Origin = new(x, height, z),
        Turn = Rotations.Euler(0, bearing, 0),
        Group = SceneryGroups.Middle,
    };

    /// <summary>On the border of a side: along it to the right of who looks out, and outwards from its line.</summary>
    public Spot On(Side side, float along = 0, float outward = 0, float bearing = 0, float height = 0) => new(_draft)
    {
        Origin = side.Point(along, outward, height),
        Turn = Rotations.Euler(0, side.Bearing() + bearing, 0),
        Group = SceneryGroups.BorderOf(side),
    };

    /// <summary>The same for what stays in the picture when the camera stands beyond the border.</summary>
    public Spot Far(Side side, float along = 0, float outward = 0, float bearing = 0, float height = 0) =>
        On(side, along, outward, bearing, height) with { Group = SceneryGroups.FarOf(side) };

    /// <summary>Fills a side between its entrances, and the corner at its right end. The part is told how wide it must be.</summary>
    public void Border(Side side, Action<Spot, float> part)
    {
        const float narrowest = 0.3f;
        const float corner = 0.5f;
        foreach (var (along, width) in Scenery.Border.Stretches(side, _place.Entrances))
        {
            if (width < narrowest) continue;
            var beyond = along + width / 2 < ArenaScenery.HalfWidth ? 0 : corner;
            part(On(side, along + beyond / 2), width + beyond);
        }
    }

    public void Borders(Action<Spot, float> part)
    {
        foreach (var side in Sides.All) Border(side, part);
    }

    /// <summary>Rings of houses all around, the nearest with ink.</summary>
    public void Skyline(Skyline skyline, params ReadOnlySpan<Paint> colors)
    {
        for (var ring = 0; ring < skyline.Rings; ring++)
        {
            for (var i = 0; i < skyline.HousesPerRing; i++)
            {
                var bearing = (i + Random.Value * 0.5f) / skyline.HousesPerRing * 360 + ring * 7.5f;
                var distance = skyline.Distance + ring * skyline.RingDistance + Random.Value * 6;
                var width = 6 + Random.Value * 5;
                var top = skyline.Lowest + Random.Value * (skyline.Highest - skyline.Lowest) + ring * 4.5f;
                var color = colors[Random.Range(0, colors.Length)];
                var side = (Side)((int)MathF.Round(bearing / 90) % 4);
                var spot = new Spot(_draft)
                {
                    Origin = Angles.DirectionOf(bearing) * distance,
                    Turn = Rotations.Euler(0, bearing, 0),
                    Group = SceneryGroups.FarOf(side),
                };
                spot.House(new(width, top, width, color) { WindowPitch = skyline.WindowPitch, DarkBelow = 2.8f, HasInk = ring == 0 });
                if (Random.Range(0, 3) == 0) spot.Box(0, top + 0.5f, 0, 2, 2, 2, color.Darker(0.1f), ink: false);
            }
        }
    }
}

/// <summary>How a city stands around a place.</summary>
public readonly record struct Skyline(float Distance, float Lowest, float Highest, float WindowPitch)
{
    public int Rings { get; init; } = 3;
    public int HousesPerRing { get; init; } = 22;
    public float RingDistance { get; init; } = 17;
}
