namespace Arena.Content.Arenas;

/// <summary>Rooftop at dusk. Landmark: the old water tank before the sinking sun.</summary>
public sealed class Rooftop : ArenaScenery
{
    private static readonly Paint Brick = 0xA9524C;
    private static readonly Paint Cap = 0xF0D9B0;
    private static readonly Paint Teal = 0x3E8E8A;
    private static readonly Paint Iron = 0x5B4A5E;
    private static readonly Paint Chalk = 0xF7EBD0;
    private static readonly Paint LampLight = 0xFFD08A;

    public Rooftop(Daylight light) : base("rooftop", light)
    {
        Portrait = Viewpoint.Portrait(0, 1.2f, -5);
        Entrances =
        [
            new(Side.North, -8.4f, 1.8f, "stair house"),
            new(Side.East, -3.5f, 1.8f, "plank bridge"),
            new(Side.South, 4.5f, 2.4f, "goods lift", IsBarred: true),
            new(Side.West, -5, 1.6f, "fire ladder", IsBarred: true),
            new(Side.West, 6.5f, 1.6f, "neighbour's door"),
        ];
        var barrel = Wares.Barrel(0x4E7FA8, 0xE9D9B4);
        Props =
        [
            new(Wares.Crate, 6.2f, 9.6f, 11),
            new(Wares.Crate, 7.3f, 9.9f, -17),
            new(barrel, -9.8f, 5),
            new(barrel, -3.1f, 10.4f),
            new(Wares.Crate, 4.6f, 6.3f, 29, IsBroken: true),
            new(Wares.FruitBox(0xF0913A, 0xD9483B), -9.9f, -6, 80),
        ];
    }

    public override void PaintGround(GroundPaint ground)
    {
        ground.Fill(0xCFA98F);
        ground.Slabs(2.4f, 2.4f, 0.045f, 0.045f);
        ground.Ring(10.4f, 0.52f, 0xF2C14E, 0.95f);
        ground.Ring(9.44f, 0.12f, Chalk, 0.9f);
        ground.Disc(0, 0, 1.6f, 0xE0664A, 0.85f);
        ground.Ring(1.6f, 0.1f, Chalk, 0.9f);
        ground.Spokes(8, 8.2f, 9, 0.34f, Chalk, 0.9f);
        ground.Cracks();
    }

    public override void Build(Kit kit)
    {
        kit.Borders((border, width) => border.Parapet(width, Brick, Cap));
        BuildNorth(kit);
        BuildEast(kit);
        BuildSouth(kit);
        BuildWest(kit);
        if (kit.LampsAreLit) LightLamps(kit);
        kit.Skyline(new(28, -6, 7.5f, 1.3f), 0x7C5A86, 0x96607E, 0x5E5A8C, 0xA8667A, 0x6A6F9E, 0xB97468);
    }

    /// <summary>Somebody has hung up bulbs for a party, and the billboard colours the ground.</summary>
    private static void LightLamps(Kit kit)
    {
        kit.On(Side.North, -8.4f, 0.3f).WallLamp(0, 2.62f, -0.15f, LampLight);
        kit.On(Side.West, 6.5f, 0.3f).WallLamp(0, 2.62f, -0.15f, LampLight);
        kit.On(Side.South, 4.5f, 0.3f).WallLamp(0, 2.75f, 0.25f, LampLight);
        kit.On(Side.North, 0, 0.9f).Bulbs(new(-6, 3.1f, 0), new(1, 3.6f, 1), 0.6f, 9, LampLight, 0xFF8A6A);
        kit.On(Side.East, 0, 0.9f).Bulbs(new(-6.5f, 3, 0), new(8, 3, 0), 0.9f, 14, LampLight, 0x7FD8D0);
        kit.On(Side.North, 8.8f, 0).Lamp(0, 3, -2.5f, 9, 0xFF7A6A, 1.7f);
        kit.On(Side.South, -1.6f, 1.4f).Beacon(0, 3.4f, 0);
        kit.On(Side.North, 2.6f, 3.4f).Beacon(0, 6.2f, 0);
        kit.At(0, 0).Lamp(0, 7, 0, 19, 0xF2C6B0, 0.6f);
    }

    private static void BuildNorth(Kit kit)
    {
        StairHouse(kit.On(Side.North, -8.4f, 0.3f), 0xD98A4E);
        kit.On(Side.North, 2.6f, 3.4f).WaterTank(0xB87345, Iron, Teal, 1.9f, 1.75f);
        kit.On(Side.North, 8.8f, 3.2f).Billboard(6, 2.3f, 2.6f, 0xF7E6C0, Iron, 0xE8503A, 0xF7A531, 0x2E9C98, 0x34406E);
        kit.On(Side.North, -1.2f, 1.5f).Vent(1.3f);
        kit.On(Side.North, -0.3f, 1.8f).Vent(0.9f);
        kit.On(Side.North, -5, 1.6f).Vent(1.5f);
    }

    private static void BuildEast(Kit kit)
    {
        var bridge = kit.On(Side.East, -3.5f, 3);
        for (var i = -1; i <= 1; i++) bridge.Box(i * 0.55f, -0.02f, 0, 0.5f, 0.07f, 6, i == 0 ? SceneryColors.Wood : 0xB67C44);
        kit.On(Side.East, 2.6f, 1.8f).AirUnit();
        kit.On(Side.East, 5, 1.8f).AirUnit();
        kit.On(Side.East, -8, 2.6f).WaterTank(0x9C6A5C, Iron, 0x8C4A50, 1.2f, 1);
        kit.On(Side.East, 9, 2.2f).WashingLine(4.6f, 2.7f, Iron, 0xE8CDB4, 0xC98C8A, 0x8A86A8, 0xE8CDB4);
    }

    private static void BuildSouth(Kit kit)
    {
        var lift = kit.On(Side.South, 4.5f, 0.3f);
        lift.Box(0, 0, 2, 4.6f, 3.3f, 3.4f, 0x9B6A86);
        lift.Box(0, 3.3f, 2, 5.1f, 0.2f, 3.9f, Cap);
        lift.Shutter(0, 0.28f, 2.4f, 2.4f, Teal, open: 0.72f);
        lift.Box(0, 0, 0.3f, 2.4f, 1.75f, 0.06f, 0x2A2140, ink: false);
        foreach (var along in (ReadOnlySpan<float>)[-7.5f, -6, -4.5f]) kit.On(Side.South, along, 1.8f).Chimney(2.2f, Brick, Cap);
        kit.On(Side.South, -1.6f, 1.4f).Antenna(3.4f);
        kit.On(Side.South, -0.4f, 1.9f).Antenna(2.6f);
        kit.On(Side.South, 9.4f, 1.6f).Dish(0.9f, 0xD8C4C0);
    }

    private static void BuildWest(Kit kit)
    {
        StairHouse(kit.On(Side.West, 6.5f, 0.3f), 0xB8706A);
        kit.On(Side.West, 0.5f, 1.7f).AirUnit(0x7F93A8);
        kit.On(Side.West, 10.4f, 1.1f).Planter(2.6f, 0x8A5A58, 0x5E8A6C);
        kit.On(Side.West, -9, 2).WashingLine(4, 2.6f, Iron, 0x8A86A8, 0xE8CDB4, 0xB9787C);

        // The hand rails of the fire ladder.
        var ladder = kit.On(Side.West, -5, 0.5f);
        foreach (var x in (ReadOnlySpan<float>)[-0.6f, 0.6f])
        {
            ladder.Beam(new(x, -0.5f, 0), new(x, 1.5f, 0), 0.09f, SceneryColors.Brass);
            ladder.Beam(new(x, 1.46f, 0), new(x, 1.46f, 0.8f), 0.09f, SceneryColors.Brass);
        }
    }

    private static void StairHouse(Spot spot, Paint wall)
    {
        spot.Box(0, 0, 1.9f, 4.4f, 2.9f, 3.4f, wall);
        spot.Box(0, 2.9f, 1.9f, 4.9f, 0.2f, 3.9f, Cap);
        spot.Doorway(0, 0.18f, 1.4f, 2.15f, Teal);
        spot.Box(0, 2.42f, 0, 1.9f, 0.1f, 0.5f, Cap);
    }
}
