namespace Arena.Content.Arenas;

/// <summary>Building site high above the city, at noon. Landmark: the yellow tower crane.</summary>
public sealed class Site : ArenaScenery
{
    private static readonly Paint Yellow = 0xF5B92E;
    private static readonly Paint Orange = 0xEE7A3A;
    private static readonly Paint Oxide = 0xA8564A;
    private static readonly Paint Steel = 0x7C8CA0;
    private static readonly Paint Plywood = 0xD8B47E;
    private static readonly Paint Ivory = 0xF6EBD2;
    private static readonly Paint Chalk = 0x5C86A8;
    private static readonly Paint Glass = 0x3D5670;
    private static readonly Paint Cable = 0x4A4560;
    private static readonly Paint LampLight = 0xFFE6B0;

    public Site(Daylight light) : base("site", light)
    {
        Portrait = Viewpoint.Portrait(0, 1.2f, 26);
        Entrances =
        [
            new(Side.West, 2, 2.2f, "hoist"),
            new(Side.North, -6, 2, "gangway of the crane"),
            new(Side.East, 1, 2, "scaffold stairs", IsBarred: true),
            new(Side.South, 5, 2, "stair core"),
            new(Side.South, -6, 2, "site hut", IsBarred: true),
        ];
        var barrel = Wares.Barrel(Orange, Ivory);
        Props =
        [
            new(barrel, 9.8f, 9.6f),
            new(barrel, 9, 10.3f),
            new(Wares.Crate, -9.8f, 9, 17),
            new(Wares.Crate, 2.6f, 10.5f, 6),
            new(barrel, 4.6f, 6.3f, 23, IsBroken: true),
            new(Wares.FruitBox(0xF0913A, 0xD9483B), -10, -5, 80),
        ];
    }

    public override void PaintGround(GroundPaint ground)
    {
        ground.Fill(0xD5C9B2);
        ground.Slabs(8, 8, 0.05f, 0.03f);
        ground.Frame(0, 0, 21.6f, 21.6f, 0.16f, Orange, 0.85f);
        ground.Ring(4.4f, 0.18f, Chalk, 0.75f);
        ground.Rectangle(0, 0, 0.14f, 12, Chalk, 0.75f);
        ground.Rectangle(0, 0, 12, 0.14f, Chalk, 0.75f);
        Board(-7, 5, 3, 1.5f);
        Board(7.5f, -5, 1.5f, 3);
        ground.Cracks(0.5f);

        void Board(float x, float z, float width, float depth)
        {
            ground.Rectangle(x, z, width, depth, Plywood);
            ground.Frame(x, z, width, depth, 0.05f, 0x9A7650);
        }
    }

    public override void Build(Kit kit)
    {
        kit.Borders((border, width) => border.Fence(width, Yellow, Orange));
        BuildFrame(kit, Side.East);
        BuildFrame(kit, Side.West);
        BuildEast(kit);
        BuildSouth(kit);
        Hoist(kit.On(Side.West, 2, 1.7f));
        TowerCrane(kit.Far(Side.North, 5.5f, 22, height: -36));
        kit.On(Side.North, -6, 3).Box(0, -0.05f, 0, 1.8f, 0.08f, 6, Plywood);

        if (kit.LampsAreLit) LightLamps(kit);
        kit.Skyline(new(34, -14, -1, 1.6f), 0x8FB3C9, 0xA9B9C4, 0xC2B8B0, 0x7FA3C0, 0xB3A6B4);
        Tower(Side.North, -14, 11);
        Tower(Side.East, -5, 14);
        Tower(Side.West, 4, 17);

        void Tower(Side side, float along, float top) =>
            kit.Far(side, along, 36).House(new(8, top, 8, 0x86A9C4) { WindowPitch = 1.6f, DarkBelow = kit.LampsAreLit ? 3 : 60 });
    }

    private static void LightLamps(Kit kit)
    {
        kit.On(Side.North, 10.8f, 1.2f, 35).Floodlights(4.4f, Yellow, LampLight);
        kit.On(Side.North, -10.8f, 1.2f, -35).Floodlights(4.4f, Yellow, LampLight);
        kit.On(Side.South, 10.8f, 1.2f, 35).Floodlights(4.4f, Yellow, LampLight);
        kit.On(Side.South, -6, 0.3f).WallLamp(0, 2.4f, 0.2f, LampLight);
        kit.On(Side.South, 5, 0.3f).WallLamp(0, 2.85f, 0.1f, LampLight);
        foreach (var side in (ReadOnlySpan<Side>)[Side.East, Side.West])
            kit.On(side, 0, 3.1f).Bulbs(new(-11, 4.1f, 0), new(11, 4.1f, 0), 0.25f, 12, LampLight);
        kit.At(0, 0).Lamp(0, 7, 0, 19, 0xFFB060, 0.45f);
    }

    /// <summary>Bare steel: thin, so that the sky stays open.</summary>
    private static void BuildFrame(Kit kit, Side side)
    {
        foreach (var along in (ReadOnlySpan<float>)[-11, -3.7f, 3.7f, 11])
        {
            var post = kit.On(side, along, 3.4f);
            post.Box(0, 0, 0, 0.34f, 8.6f, 0.34f, Oxide);
            post.Box(0, 0, 0, 0.7f, 0.18f, 0.7f, Steel);
        }

        foreach (var height in (ReadOnlySpan<float>)[4.2f, 8.4f]) kit.On(side, 0, 3.4f).Box(0, height, 0, 23, 0.42f, 0.3f, Oxide);
        kit.On(side, 0, 3.1f).Pennants(new(-10.8f, 6.2f, 0), new(3.6f, 4.4f, 0), 0.5f, Orange, Ivory, Chalk);
    }

    /// <summary>Scaffold stairs, girders and bags.</summary>
    private static void BuildEast(Kit kit)
    {
        var stairs = kit.On(Side.East, 1, 1);
        stairs.Stairs(1.8f, 10, Plywood, Yellow);
        stairs.Box(0, 0, 3.6f, 1.9f, 1.8f, 1.2f, Plywood);
        var girders = kit.On(Side.East, -6, 2);
        girders.Box(0, 0, 0, 4, 0.5f, 1.4f, Oxide);
        girders.Box(0.2f, 0.5f, 0, 3.6f, 0.45f, 1, 0xB9685A);
        var bags = kit.On(Side.East, 7.5f, 2);
        bags.Box(0, 0, 0, 2.4f, 0.9f, 1.4f, Ivory);
        bags.Box(0.1f, 0.9f, 0, 1.8f, 0.45f, 1.2f, 0xE0D3B8);
    }

    /// <summary>The concrete core with its open stairs, and a hut.</summary>
    private static void BuildSouth(Kit kit)
    {
        var core = kit.On(Side.South, 5, 0.3f);
        core.Box(0, 0, 2.2f, 6, 7, 4, 0xB3AA9E);
        core.Box(0, 0, 0.18f, 2, 2.5f, 0.1f, 0x3A3450, ink: false);
        core.Box(0, 2.5f, 0.12f, 2.5f, 0.2f, 0.3f, Orange);
        core.Box(0, 3.2f, 2.2f, 6.06f, 0.09f, 4.06f, 0x8E8798, ink: false);
        core.Box(0, 5.1f, 2.2f, 6.06f, 0.09f, 4.06f, 0x8E8798, ink: false);
        for (var i = 0; i < 9; i++) core.Beam(new(i * 0.7f - 2.8f, 7, 0.4f), new(i * 0.7f - 2.8f, 7.9f, 0.4f), 0.07f, Oxide, ink: false);

        var hut = kit.On(Side.South, -6, 0.3f);
        hut.Box(0, 0, 1.7f, 5.6f, 2.7f, 2.8f, 0x5C93B5);
        hut.Box(0, 2.7f, 1.7f, 5.9f, 0.18f, 3.1f, Ivory);
        hut.Doorway(0, 0.26f, 1.3f, 2.1f, Orange);
        hut.Window(-1.9f, 1.1f, 0.26f, 1.1f, 0.8f, Glass, lit: LampLight);
        hut.Window(1.9f, 1.1f, 0.26f, 1.1f, 0.8f, Glass, lit: LampLight);
    }

    /// <summary>A cage on its mast.</summary>
    private static void Hoist(Spot spot)
    {
        spot.Box(0, 0, 0.9f, 2.4f, 2.7f, 0.1f, 0x8A6A4A);
        spot.Box(0, 2.7f, 0, 2.6f, 0.14f, 2, Yellow);
        foreach (var x in (ReadOnlySpan<float>)[-1.2f, 1.2f])
        {
            spot.Box(x, 0, 0, 0.1f, 2.7f, 1.9f, Yellow);
            spot.Box(x, 0, 1.3f, 0.24f, 12, 0.24f, Steel);
        }
    }

    /// <summary>Its foot stands on the street, cab and arm above the roof.</summary>
    private static void TowerCrane(Spot spot)
    {
        const float height = 42.5f;
        const float half = 1.1f;
        for (var i = 0; i < 4; i++) spot.Box((i & 1) == 0 ? -half : half, 0, (i & 2) == 0 ? -half : half, 0.34f, height, 0.34f, Yellow);
        for (var y = 28f; y < height; y += 1.8f)
        {
            spot.Beam(new(-half, y, -half), new(half, y + 1.8f, -half), 0.22f, Yellow, ink: false);
            spot.Beam(new(half, y, -half), new(half, y + 1.8f, half), 0.22f, Yellow, ink: false);
            spot.Box(0, y, -half, 2 * half, 0.14f, 0.14f, Yellow, ink: false);
        }

        spot.Box(0, height, 0, 2.6f, 0.5f, 2.6f, Cable);
        spot.Box(1.9f, height - 1.4f, -0.6f, 1.5f, 1.9f, 1.6f, Ivory);
        spot.Box(1.9f, height - 0.8f, -1.42f, 1.2f, 0.9f, 0.06f, Glass, ink: false);
        spot.Box(-10, height + 0.6f, 0, 32, 0.3f, 0.36f, Yellow);
        spot.Box(-10, height + 1.9f, 0, 32, 0.3f, 0.36f, Yellow);
        for (var i = 0; i < 19; i++)
            spot.Beam(
                new(6 - i * 1.68f, height + 0.7f, 0), new(6 - (i + 1) * 1.68f, height + (i % 2 == 0 ? 1.9f : 0.7f), 0),
                0.18f, Yellow, ink: false);
        spot.Box(5, height - 1.4f, 0, 2.2f, 2.2f, 1.5f, 0x8A8798);
        spot.Box(0, height + 2, 0, 0.5f, 4.4f, 0.5f, Yellow);
        spot.Beam(new(0, height + 6.3f, 0), new(-20, height + 2, 0), 0.12f, Cable, ink: false);
        spot.Beam(new(0, height + 6.3f, 0), new(5.4f, height + 2, 0), 0.12f, Cable, ink: false);
        var hook = spot.Swinging(height, 0.04f);
        hook.Box(-16, height - 7, 0, 0.1f, 7.6f, 0.1f, Cable, ink: false);
        hook.Box(-16, height - 7.6f, 0, 4, 0.5f, 0.5f, Oxide);
        if (!spot.LampsAreLit) return;
        for (var i = 0; i < 7; i++)
        {
            spot.Box(4 - i * 4.6f, height + 0.3f, -0.2f, 0.34f, 0.28f, 0.2f, LampLight, ink: false, glow: true);
            spot.Halo(4 - i * 4.6f, height + 0.4f, -0.3f, 1, LampLight);
        }

        spot.Beacon(0, height + 6.4f, 0, 0.4f);
        spot.Beacon(-26, height + 2.2f, 0, 0.4f);
    }
}
