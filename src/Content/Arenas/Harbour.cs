namespace Arena.Content.Arenas;

/// <summary>Harbour in the morning. Landmark: the red gantry crane over the ship.</summary>
public sealed class Harbour : ArenaScenery
{
    private const float SeaLevel = -2.2f;

    private static readonly Paint Red = 0xE0573A;
    private static readonly Paint White = 0xFFF8E6;
    private static readonly Paint Orange = 0xE9963A;
    private static readonly Paint Hull = 0x3F5C78;
    private static readonly Paint Cable = 0x4A4560;
    private static readonly Paint LampLight = 0xFFE0A0;

    // Containers in soft colours, so that costumes stay the brightest thing.
    private static readonly Paint Rust = 0xB9685A;
    private static readonly Paint Sea = 0x6FA8A6;
    private static readonly Paint Sand = 0xD3B27C;
    private static readonly Paint Slate = 0x74889F;

    public Harbour(Daylight light) : base("harbour", light)
    {
        Portrait = Viewpoint.Portrait(0, 1.2f, 14);
        Entrances =
        [
            new(Side.North, 5.5f, 2, "gangway"),
            new(Side.West, 3, 2.3f, "open container"),
            new(Side.East, -3, 2.3f, "open container", IsBarred: true),
            new(Side.South, -5, 3, "warehouse"),
            new(Side.South, 5, 3, "warehouse", IsBarred: true),
        ];
        var barrel = Wares.Barrel(0xD9533A, 0xF5E9D0);
        Props =
        [
            new(barrel, -8.6f, 9.8f),
            new(barrel, -7.8f, 10.4f),
            new(Wares.Crate, 9.6f, 8.6f, 11),
            new(Wares.Crate, 10.2f, 7.2f, -11),
            new(barrel, 4.6f, 6.3f, 23, IsBroken: true),
            new(Wares.FruitBox(0xF0913A, 0xD9483B), -10, -7, 69),
        ];
    }

    public override void PaintGround(GroundPaint ground)
    {
        ground.Fill(0xCFC8B6);
        ground.Slabs(4.8f, 4.8f, 0.05f, 0.03f);
        ground.Frame(0, 0, 15, 15, 0.22f, White, 0.85f);
        ground.Frame(0, 0, 6, 6, 0.16f, Orange, 0.9f);
        ground.Rectangle(0, 0, 2.6f, 0.5f, Orange, 0.9f);
        ground.Rectangle(0, 0, 0.5f, 2.6f, Orange, 0.9f);
        ground.Stripes(0, 11.2f, 24, 0.9f, 1.1f, Orange, 0.85f);

        // Crane rails.
        ground.Rectangle(0, 9.6f, 24, 0.16f, 0x8A8798);
        ground.Rectangle(0, -9.6f, 24, 0.16f, 0x8A8798);
        ground.Cracks(0.6f);
    }

    public override void Build(Kit kit)
    {
        kit.Border(Side.North, (border, width) => border.Fence(width, Slate, 0x9FB3B4));
        foreach (var side in (ReadOnlySpan<Side>)[Side.East, Side.South, Side.West])
            kit.Border(side, (border, width) =>
            {
                border.Box(0, 0, 0.3f, width, 0.8f, 0.5f, 0xB3ADA2);
                border.Box(0, 0.5f, 0.28f, width, 0.14f, 0.5f, Red, ink: false);
            });
        StackContainers(kit, Side.West, 3);
        StackContainers(kit, Side.East, -3);
        BuildWarehouse(kit);
        BuildSea(kit);
        if (kit.LampsAreLit) LightLamps(kit);
        foreach (var side in (ReadOnlySpan<Side>)[Side.East, Side.West, Side.South])
            for (var i = 0; i < 4; i++)
                kit.Far(side, i * 15 - 24, 20 + i % 2 * 7)
                    .House(new(12, 6 + i * 3 % 5, 8, 0xB9B2A8)
                    {
                        WindowPitch = 2, DarkBelow = kit.LampsAreLit ? 4 : 7, Foot = 0, HasInk = false,
                    });
    }

    private static void LightLamps(Kit kit)
    {
        kit.On(Side.North, -11, 1.2f, -35).Floodlights(5, Slate, LampLight);
        kit.On(Side.North, 11, 1.2f, 35).Floodlights(5, Slate, LampLight);
        foreach (var along in (ReadOnlySpan<float>)[-5, 5]) kit.On(Side.South, along, 0.3f).WallLamp(0, 3.2f, 0, LampLight);
        kit.At(0, 0).Lamp(0, 7, 0, 19, LampLight, 0.3f);
    }

    /// <summary>Two high, around the open one through which enemies come.</summary>
    private static void StackContainers(Kit kit, Side side, float open)
    {
        kit.On(side, open, 3.3f).OpenContainer(Rust, 2.5f, 2.6f, 5.8f);
        kit.On(side, open + 5.2f, 2.2f).Container(Sea);
        kit.On(side, open + 4.9f, 2.2f, 1.7f).Container(Sand, 2.5f);
        kit.On(side, open - 5.2f, 2.2f).Container(Slate);
        kit.On(side, open - 0.8f, 2.3f, -1.1f).Container(Sea, 2.62f);
    }

    private static void BuildWarehouse(Kit kit)
    {
        kit.On(Side.South, 0, 0.5f).Wall(24, 5.5f, 0xC7A98E, 0xA98678, White);
        foreach (var along in (ReadOnlySpan<float>)[-5, 5])
        {
            var gate = kit.On(Side.South, along, 0.3f);
            gate.Shutter(0, 0, 3.2f, 3, Sea, open: 0.8f);
            gate.Box(0, 0, 0.02f, 3, 2.4f, 0.1f, 0x3A3450, ink: false);
        }

        var front = kit.On(Side.South, 0, 0.4f);
        front.LineSign(0, 3.4f, 0, 3.4f, 1.2f, White, Red, 0x3F6C8C, kit.LampsAreLit);
        foreach (var x in (ReadOnlySpan<float>)[-9.6f, -5, 5, 9.6f]) front.Window(x, 3.7f, 0, 2.2f, 0.8f, 0x6F8FA0, White, lit: LampLight);
    }

    private void BuildSea(Kit kit)
    {
        var sea = kit.Far(Side.North, 0, 45, height: SeaLevel);
        sea.Box(0, -0.2f, 0, 190, 0.2f, 80, 0x7CC0BE, ink: false);
        for (var i = 0; i < 9; i++)
        {
            var wave = sea.At(i * 37 % 90 - 45, 0, i * 7 - 30);
            wave.Drifting(1.6f).Box(0, 0.01f, 0, 9 + i, 0.02f, 0.5f, 0xC9EBDD, ink: false);
        }

        if (Light.Time is not null) BuildGlitter(kit);
        Ship(kit.Far(Side.North, -18, 30, height: SeaLevel));
        GantryCrane(kit.Far(Side.North, 2, 42, height: -2));
        Lighthouse(kit.Far(Side.North, 34, 50, height: -2));
        kit.Far(Side.North, -7, 24, 20, height: 9).Gull(0.7f);
        kit.Far(Side.North, -4.5f, 27, -15, height: 10.5f).Gull(0.7f);
        kit.Far(Side.North, 13, 22, 5, height: 8).Gull(0.6f);
        foreach (var along in (ReadOnlySpan<float>)[-9, -3, 2, 10])
        {
            var bollard = kit.On(Side.North, along, 1.6f);
            bollard.Drum(0, 0, 0, 0.22f, 0.5f, Cable, 8);
            bollard.Drum(0, 0.5f, 0, 0.34f, 0.16f, Cable, 8);
        }
    }

    /// <summary>A low sun or the moon lies broken on the water below it.</summary>
    private void BuildGlitter(Kit kit)
    {
        for (var i = 0; i < 12; i++)
        {
            var distance = 26 + i * 5;
            var along = Light.Sky.Disc.X * distance + i * 5 % 3 - 1;
            var wave = kit.Far(Side.North, along, distance - HalfWidth, height: SeaLevel);
            wave.Drifting(0.8f).Box(0, 0.04f, 0, 2.5f + i * 4 % 5, 0.02f, 0.7f, Light.Sky.DiscPaint, ink: false, glow: true);
        }
    }

    private static void Ship(Spot spot)
    {
        spot.Box(0, 0, 0, 30, 5, 7, Hull, top: 1.06f);
        spot.Box(0, 0, 0, 30.2f, 1, 7.2f, 0xB9524A, ink: false);
        spot.Box(0, 4.1f, -3.72f, 31, 0.25f, 0.1f, White, ink: false);
        spot.Box(-10, 5, 0, 6, 5.5f, 6, White);
        spot.Box(-10, 8.6f, -3.05f, 5.2f, 0.9f, 0.1f, spot.LampsAreLit ? LampLight : 0x4A6A84, ink: false, spot.LampsAreLit);
        spot.Box(-10, 10.5f, 0, 2, 2.6f, 2.4f, Red);
        Paint[] load = [Sand, Sea, Rust, Slate, Sea, Sand, Rust, Sand];
        for (var stack = 0; stack < 5; stack++)
            for (var i = 0; i < 3 - (stack + 1) % 3; i++)
                spot.Box(stack * 3.9f - 4.6f, 5 + i * 1.7f, 0, 3.7f, 1.6f, 5.6f, load[(stack * 3 + i) % load.Length]);
        spot.Box(14.5f, 5, 0, 2.4f, 1.1f, 5, Hull, top: 1.1f);
        spot.Box(14, 6, 0, 0.25f, 4, 0.25f, White);
        if (!spot.LampsAreLit) return;
        for (var i = 0; i < 7; i++) spot.Box(i * 2.6f - 4.5f, 2.6f, -3.66f, 0.5f, 0.5f, 0.1f, LampLight, ink: false, glow: true);
        spot.Beacon(14, 10, 0, 0.4f);
    }

    private static void GantryCrane(Spot spot)
    {
        foreach (var z in (ReadOnlySpan<float>)[-3, 4])
        {
            spot.Box(-3.5f, 0, z, 0.7f, 15, 0.7f, Red);
            spot.Box(3.5f, 0, z, 0.7f, 15, 0.7f, Red);
            spot.Box(0, 7.5f, z, 7.6f, 0.7f, 0.6f, Red);
            spot.Beam(new(-3.5f, 8, z), new(3.5f, 14.5f, z), 0.35f, Red);
        }

        spot.Box(0, 15, 0.5f, 8.4f, 1.1f, 8.6f, Red);
        spot.Box(-9, 16.1f, 0, 34, 1, 1.4f, Red);
        spot.Box(2.5f, 17.1f, 0, 0.8f, 5.5f, 0.8f, Red);
        spot.Beam(new(2.5f, 22.4f, 0), new(-24, 17.2f, 0), 0.22f, Cable);
        spot.Beam(new(2.5f, 22.4f, 0), new(7.6f, 17.2f, 0), 0.22f, Cable);
        spot.Box(-3, 13.6f, -0.4f, 2.2f, 1.8f, 2, White);
        var load = spot.Swinging(16, 0.05f);
        load.Box(-14, 9, 0, 0.12f, 7, 0.12f, Cable, ink: false);
        load.Box(-14, 7, 0, 5, 2.2f, 2.3f, Sand);
        if (!spot.LampsAreLit) return;
        foreach (var x in (ReadOnlySpan<float>)[-22, -14.5f, -7, 7])
        {
            spot.Box(x, 15.8f, -0.8f, 0.9f, 0.3f, 0.3f, LampLight, ink: false, glow: true);
            spot.Halo(x, 15.8f, -1, 2, LampLight);
        }

        spot.Beacon(2.5f, 22.6f, 0, 0.5f);
    }

    private static void Lighthouse(Spot spot)
    {
        spot.Drum(0, 0, 0, 2.2f, 13, White, 10, top: 0.7f);
        spot.Drum(0, 5, 0, 2.05f, 2.6f, Red, 10, top: 0.92f);
        spot.Drum(0, 13, 0, 1.2f, 2, 0xFFE9A0, 8, glow: spot.LampsAreLit);
        spot.Halo(0, 14, 0, 6, 0xFFE9A0);
        spot.Drum(0, 15, 0, 1.7f, 1.2f, Red, 8, top: 0.05f);
    }
}
