namespace Arena.Content.Arenas;

/// <summary>Market street at night. Landmark: the double-roofed gate with its great lantern, the moon beside it.</summary>
public sealed class Market : ArenaScenery
{
    private static readonly Paint Plum = 0x4F4A74;
    private static readonly Paint Timber = 0x7A3B3F;
    private static readonly Paint Tile = 0x2F6C78;
    private static readonly Paint Glow = 0xFFA63C;
    private static readonly Paint Rose = 0xFF7A5C;
    private static readonly Paint Cream = 0xF3DDB8;
    private static readonly Paint Red = 0xC9473F;
    private static readonly Paint Amber = 0xD98A2E;
    private static readonly Paint Green = 0x2E8C88;
    private static readonly Paint Chalk = 0xD8C6C4;

    public Market(Daylight light) : base("market", light)
    {
        Portrait = Viewpoint.Portrait(0, 1.2f, 0);
        Entrances =
        [
            new(Side.North, 0, 3.4f, "market gate"),
            new(Side.East, 2, 3, "street, east end", IsBarred: true),
            new(Side.West, -2, 3, "street, west end"),
            new(Side.South, -6, 1.8f, "tea house door"),
            new(Side.South, 7, 2.2f, "alley", IsBarred: true),
        ];
        var fruit = Wares.FruitBox(0xF0913A, 0xD9483B);
        Props =
        [
            new(fruit, -4.4f, 10.6f, 6),
            new(fruit, 4.6f, 10.4f, -17),
            new(Wares.Barrel(0x4E7FA8, 0xE9D9B4), 9.8f, 6.4f),
            new(Wares.Crate, -10.2f, 3.4f, 17),
            new(fruit, 4.6f, 6.3f, 29, IsBroken: true),
            new(Wares.Crate, 9.6f, -8.6f, 40),
        ];
    }

    public override void PaintGround(GroundPaint ground)
    {
        ground.Fill(0xAFA0AE);
        ground.Slabs(1.5f, 0.75f, 0.04f, 0.06f, isShifted: true);
        ground.Ring(7.5f, 0.4f, Chalk, 0.7f);
        ground.Ring(3, 0.22f, Chalk, 0.8f);
        ground.Spokes(8, 3.3f, 7.1f, 0.16f, Chalk, 0.6f);
        ground.Disc(0, 0, 1.5f, 0xE0A868, 0.8f);

        // Gutters.
        ground.Rectangle(-11.3f, 0, 0.25f, 24, 0x6B5F86, 0.8f);
        ground.Rectangle(11.3f, 0, 0.25f, 24, 0x6B5F86, 0.8f);
    }

    public override void Build(Kit kit)
    {
        kit.Borders((border, width) => border.Kerb(width, 0.75f, WallPaint(kit.LampsAreLit), Timber));
        Gate(kit.On(Side.North, 0, 1.1f));
        Stall(kit.On(Side.North, -6.9f, 1.9f), Red, 0xE08A3A);
        Stall(kit.On(Side.North, 6.9f, 1.9f), Green, 0xA8C04A);
        Stall(kit.On(Side.East, -6.5f, 1.9f), Amber, 0xB84A5A);
        Stall(kit.On(Side.West, 6.5f, 1.9f), 0x7A58A8, 0xE0B03A);
        Stall(kit.On(Side.South, 0.8f, 1.9f), Red, 0xE08A3A);
        kit.On(Side.West, -8, 2.6f, 6).Van(0x54758C, 0x2A2A4A);
        kit.On(Side.East, 8, 2.4f).Crate(1.1f);
        kit.On(Side.East, 6.8f, 2.6f, 17).Crate(0.9f);
        TeaHouse(kit.On(Side.South, -6, 0.5f));
        BuildHouses(kit);
        BuildFronts(kit);
        HangLanterns(kit.At(0, -5.5f));
        HangLanterns(kit.At(0, 5.5f));

        // Keeps the middle of the ground lighter than anybody's trousers.
        kit.At(0, 0).Lamp(0, 7, 0, 19, Glow, 0.62f);
    }

    /// <summary>The blue of the night is not paint: by daylight the plaster is warm.</summary>
    private static Paint WallPaint(bool lampsAreLit) => lampsAreLit ? Plum : 0xBE9C82;

    /// <summary>Calm below, lit windows above the awnings.</summary>
    private static void BuildHouses(Kit kit)
    {
        Paint[] walls = kit.LampsAreLit ? [0x56659C, 0x665C96, 0x4C6E96, 0x74608C] : [0xE2B88C, 0xD69E80, 0xEACD9C, 0xCDB48A];
        foreach (var side in Sides.All)
            for (var i = 0; i < 4; i++)
            {
                // The street goes on behind the gate and leaves room for the moon.
                var isStreet = side == Side.North && i is 1 or 2;
                var top = 7.5f + (i * 5 + (int)side * 3) % 4 * 1.25f;
                kit.Far(side, i * 8.2f - 12.5f, isStreet ? 32 : 8)
                    .House(new(7.9f, top, 5, walls[(i + (int)side) % 4]) { Roof = Tile, DarkBelow = 3.6f, Foot = 0 });
            }
    }

    /// <summary>Cloth banners, lanterns and doors.</summary>
    private static void BuildFronts(Kit kit)
    {
        foreach (var side in (ReadOnlySpan<Side>)[Side.East, Side.South, Side.West])
        {
            Front(kit.Far(side, -10, 5.3f)).LineSign(0, 3, 0, 1.1f, 2.6f, Red, Cream, Cream);
            Front(kit.Far(side, -1.5f, 5.3f)).LineSign(0, 3, 0, 1.1f, 2.6f, Amber, Cream, Cream);
            Front(kit.Far(side, 5, 5.3f)).DiscSign(0, 3, 0, 1.1f, 2.6f, Green, Cream, Cream);
        }

        static Spot Front(Spot spot)
        {
            spot.Lantern(1.3f, 3.1f, -0.5f, 0.25f, Glow, reach: 5, strength: 2.2f);
            spot.Door(2.4f, 0, 1.5f, 2.2f, 0x3A3A62, Timber);
            return spot.Swinging(5.6f, 0.015f);
        }
    }

    /// <summary>A string over the street. Its large lanterns light the ground.</summary>
    private static void HangLanterns(Spot spot) =>
        spot.Rope(new(-14, 6.2f, 0), new(14, 6.2f, 0), 1, SceneryColors.Dark, 8, (number, bend) =>
    {
        var hook = spot.At(bend.X, bend.Y, bend.Z);
        if (number % 2 == 1) hook.Lantern(0, -0.45f, 0, 0.36f, Glow, reach: 9, strength: 2.3f);
        else hook.Lantern(0, -0.45f, 0, 0.26f, Rose);
    });

    private static void TeaHouse(Spot spot)
    {
        spot.Box(0, 0, 1.6f, 6, 3, 2.6f, 0x8A5A5E);
        spot.Doorway(0, 0.26f, 1.5f, 2.2f, Tile, Cream);
        spot.Box(0, 3, 1.5f, 7, 0.6f, 3.6f, Tile, top: 0.8f, topDepth: 0.3f);
        spot.Lantern(-1.6f, 2.45f, -0.1f, 0.24f, Rose);
        spot.Lantern(1.6f, 2.45f, -0.1f, 0.24f, Rose);
    }

    private static void Gate(Spot spot)
    {
        foreach (var x in (ReadOnlySpan<float>)[-2.3f, 2.3f])
        {
            spot.Box(x, 0, 0, 0.9f, 0.5f, 1.1f, 0x8F80A4);
            spot.Box(x, 0.5f, 0, 0.55f, 3.5f, 0.6f, Timber);
        }

        spot.Box(0, 3.1f, 0, 6.2f, 0.32f, 0.5f, Timber);
        spot.Box(0, 3.9f, 0, 7.6f, 0.16f, 2.5f, Cream);
        spot.Box(0, 4.06f, 0, 7.4f, 0.65f, 2.3f, Tile, top: 0.72f, topDepth: 0.3f);
        spot.Box(0, 4.71f, 0, 4, 0.5f, 0.7f, Timber);
        spot.Box(0, 5.2f, 0, 5.6f, 0.14f, 2, Cream);
        spot.Box(0, 5.34f, 0, 5.4f, 0.75f, 1.8f, Tile, top: 0.6f, topDepth: 0.1f);
        spot.Lantern(0, 2.72f, -0.3f, 0.42f, Glow, reach: 8, strength: 1.2f);
        spot.Lantern(-3.3f, 3.35f, -1, 0.34f, Rose);
        spot.Lantern(3.3f, 3.35f, -1, 0.34f, Rose);
    }

    private static void Stall(Spot spot, Paint cloth, Paint goods)
    {
        spot.Box(-2.3f, 0, -1.3f, 0.12f, 2.7f, 0.12f, Timber);
        spot.Box(2.3f, 0, -1.3f, 0.12f, 2.7f, 0.12f, Timber);
        spot.Box(0, 0, -0.2f, 4.8f, 0.95f, 1.2f, Timber);
        for (var i = 0; i < 4; i++)
            spot.Box(i * 1.13f - 1.7f, 0.95f, -0.3f, 0.95f, 0.28f, 0.8f, i % 2 == 0 ? goods : goods.Mix(0x5A2A4A, 0.4f), top: 0.7f);
        spot.Box(0, 0, 0.8f, 4.8f, 2.9f, 0.1f, WallPaint(spot.LampsAreLit));
        spot.Awning(0, 3.1f, 5.2f, 1.9f, cloth, Cream);
    }
}
