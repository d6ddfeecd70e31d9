/*
 * Lays out an underground station as an arena: the constructor fixes the portrait view, the
 * entrances and the breakable props, PaintGround colours the floor, and Build raises what stands
 * round it. Build passes one Kit through a helper for each side, then to the ceiling, and to the
 * lamps only at night. IsMorning and IsNight steer the sun on the floor, the ceiling panels and
 * the lamps. Entrances, their visible openings and their lamps are tied together only by equal
 * numbers, so whoever moves a door must change it in each place.
 */
using Arena.Content.Arenas.Light;

namespace Arena.Content.Arenas;

/// <summary>Subway station after the last train. Landmarks: the standing train and the great clock.</summary>
public sealed class Subway : ArenaScenery
{
    private static readonly Paint Ivory = 0xE9E2C6;
    private static readonly Paint Bottle = 0x23605C;
    private static readonly Paint Mustard = 0xE3A83A;
    private static readonly Paint Iron = 0x3B3A50;
    private static readonly Paint Tile = 0xBFC7B0;
    private static readonly Paint TrainRed = 0xC9503F;
    private static readonly Paint Salmon = 0xD9694F;
    private static readonly Paint Opening = 0x24303A;
    private static readonly Paint Mint = 0x6FA096;

    public Subway(Daylight light) : base("subway", light)
    {
        Portrait = Viewpoint.Portrait(1, 1, -24);
        // The second number is the place along the side and the third the width. The Build helpers
        // repeat these places by hand: the train doors at -6 and 6, the stairs at 0, the tunnel at
        // 5, the gates at -4.
        Entrances =
        [
            new(Side.West, -6, 1.8f, "train door"),
            new(Side.West, 6, 1.8f, "train door", IsBarred: true),
            new(Side.North, 0, 3.4f, "stairs to the street"),
            new(Side.East, 5, 2, "service tunnel"),
            new(Side.South, -4, 3, "ticket gates", IsBarred: true),
        ];
        // Made once, because each call of Wares.Barrel gives a new Prop; both barrels below share
        // this one.
        var barrel = Wares.Barrel(0x3F7C78, 0xE3A83A);
        Props =
        [
            new(Wares.Crate, 8.8f, 9.8f, 11),
            new(barrel, 10.2f, 8.4f),
            new(barrel, -4.2f, 10.6f),
            new(Wares.FruitBox(0xF0913A, 0xD9483B), 10, -6, 92),
            new(Wares.Crate, 4.6f, 6.3f, 29, IsBroken: true),
            new(Wares.Crate, 9.9f, -1.2f, 6),
        ];
    }

    private bool IsMorning => Light == SubwayLight.Morning;
    private bool IsNight => Light == SubwayLight.Night;

    public override void PaintGround(GroundPaint ground)
    {
        ground.Fill(0xCBC7B3);
        ground.Slabs(1.2f, 1.2f, 0.03f, 0.025f, jointShade: 0.72f);

        // Keep clear of the edge.
        ground.Rectangle(-10.9f, 0, 0.5f, 24, Mustard, 0.95f);
        ground.Rectangle(-10.3f, 0, 0.1f, 24, Ivory);
        ground.Ring(5.2f, 0.7f, Mint, 0.8f);
        ground.Disc(0, 0, 1.9f, Mint, 0.8f);
        // Comes after the larger disc, which would otherwise lie over it.
        ground.Disc(0, 0, 1.1f, Mustard, 0.85f);
        // Only the morning sun reaches the floor. Its patches are centred at x -7.4, -1.4, 4.6 and
        // 10.6, which is 1.6 to the side of the glass panels that BuildCeiling hangs at -9, -3, 3
        // and 9. Along the hall they are 2.5 long at steps of 2.9, which leaves dark bars of 0.4.
        if (!IsMorning) return;
        for (var i = -2; i < 2; i++)
            for (var j = -4; j < 4; j++)
                ground.Rectangle(i * 6 + 4.6f, j * 2.9f + 1.4f, 2.2f, 2.5f, 0xFFF0C4, 0.55f);
    }

    public override void Build(Kit kit)
    {
        BuildTrain(kit);
        BuildHall(kit);
        BuildNorth(kit);
        BuildEast(kit);
        BuildSouth(kit);
        BuildCeiling(kit);
        if (IsNight) LightNightLamps(kit);
    }

    /// <summary>One wall of the arena. Its windows are dark, so that heads stand out.</summary>
    private static void BuildTrain(Kit kit)
    {
        kit.Border(Side.West, (border, width) =>
        {
            border.Box(0, 0, 1.4f, width, 3, 2.5f, TrainRed);
            border.Box(0, 0, 0.12f, width, 0.75f, 0.06f, Ivory, ink: false);
            border.Box(0, 0.75f, 0.1f, width, 0.14f, 0.08f, Mustard, ink: false);
            // Rounds down to whole windows, then stretches the pitch so that they fill the side
            // exactly. A width of 24 gives 14 windows at a pitch of 1.714, the first centred at
            // -11.14 and the last at 11.14. Below 1.7 there are no windows and the loop doesn't
            // run. The division by 2f keeps an odd number centred too.
            var windows = (int)(width / 1.7f);
            var pitch = width / windows;
            for (var i = 0; i < windows; i++)
                border.Window((i + 0.5f - windows / 2f) * pitch, 1.3f, 0.12f, pitch - 0.5f, 1, 0x27414C, 0x8E3A38);
        });
        // The same places and the same width of 1.8 as the two western entrances. The barred door
        // looks like the open one here.
        foreach (var along in (ReadOnlySpan<float>)[-6, 6])
        {
            var door = kit.On(Side.West, along, 1.4f);
            door.Box(0, 2.35f, 0, 1.8f, 0.65f, 2.5f, TrainRed);
            door.Box(0, 0, 1.1f, 1.8f, 2.35f, 0.1f, 0xD8C890, ink: false, glow: true);
            door.Box(0, 0, 0, 1.8f, 0.05f, 2.4f, Iron, ink: false);
        }

        kit.On(Side.West, 0, 1.4f).Box(0, 3, 0, 24.2f, 0.35f, 2.3f, Ivory, topDepth: 0.7f);
        foreach (var along in (ReadOnlySpan<float>)[-9, 0, 9])
            kit.Far(Side.West, along, 5.1f).DiscSign(0, 4, 0, 3, 1.3f, Bottle, Ivory, Salmon);
    }

    /// <summary>Dark tiles behind the heads, ivory above.</summary>
    private static void BuildHall(Kit kit)
    {
        // The west is left out, since the train forms that side.
        foreach (var side in (ReadOnlySpan<Side>)[Side.North, Side.East, Side.South])
        {
            kit.Border(side, (border, width) =>
            {
                border.Box(0, 0, 0.3f, width, 0.9f, 0.3f, Bottle);
                border.Box(0, 0.9f, 0.26f, width + 0.04f, 0.12f, 0.46f, Mustard);
            });
            for (var i = -2; i <= 2; i++)
            {
                // Pillars stand at -8.1, -2.7, 2.7, 8.1 and 13.5. The half step of 2.7 keeps the
                // middle free: on the north side the feet begin at 2.225, beyond the stairs, which
                // reach 1.7.
                var pillar = kit.On(side, i * 5.4f + 2.7f, 2.6f);
                pillar.Box(0, 0, 0, 0.8f, 6.2f, 0.8f, Tile);
                pillar.Box(0, 0, 0, 0.95f, 2.6f, 0.95f, Bottle);
                pillar.Box(0, 5.7f, 0, 1.3f, 0.5f, 1.3f, Ivory);
            }
        }

        // The far wall goes behind the train as well. Its height of 6.4 is that of the ceiling, so
        // a change to one needs the other.
        foreach (var side in Sides.All) kit.Far(side, 0, 5.3f).Wall(36, 6.4f, Ivory, Bottle, Mustard, plinthHeight: 2.6f);
    }

    /// <summary>Stairs up to the street, the clock above them.</summary>
    private static void BuildNorth(Kit kit)
    {
        // Twelve treads of 0.32 make 3.84, so the flight that starts at 1.2 ends at 5.04, where
        // the dark opening stands at 5.
        kit.On(Side.North, 0, 1.2f).Stairs(3.4f, 12, 0xA9AE9C, Mustard, rise: 0.2f, tread: 0.32f);
        kit.Far(Side.North, 0, 5).Box(0, 0, 0, 4.4f, 3.6f, 0.3f, Opening);
        kit.Far(Side.North, 0, 4.6f).Clock(0, 4.85f, 0, 0.95f, 0xFFF6D6, Mustard);
        kit.Far(Side.North, -12.4f, 5.1f).ArrowSign(0, 3.1f, 0, 2.8f, 1.5f, Bottle, Mustard);
        kit.Far(Side.North, 7.2f, 5.1f).DiscSign(0, 3.1f, 0, 3.2f, 1.5f, Mustard, Bottle, Ivory);
    }

    /// <summary>Posters, a bench, a machine with drinks, the service tunnel.</summary>
    private static void BuildEast(Kit kit)
    {
        kit.Far(Side.East, -7, 5.1f).LineSign(0, 2.9f, 0, 2.6f, 2, Salmon, Ivory, Mustard);
        kit.Far(Side.East, -1, 5.1f).BarSign(0, 2.9f, 0, 2.6f, 2, Ivory, 0x3F6C8C, Salmon);
        kit.Far(Side.East, 5, 5).Box(0, 0, 0, 2.6f, 2.8f, 0.3f, Opening);
        var bench = kit.On(Side.East, -4, 1.6f);
        bench.Box(0, 0.4f, 0, 3, 0.12f, 0.6f, SceneryColors.Wood);
        bench.Box(0, 0, 0, 2.4f, 0.4f, 0.4f, Iron);
        DrinksMachine(kit.On(Side.East, 1.4f, 1.5f), Salmon);
    }

    private static void DrinksMachine(Spot spot, Paint paint)
    {
        spot.Box(0, 0, 0, 1.2f, 2.1f, 0.8f, paint);
        spot.Box(-0.14f, 0.85f, -0.42f, 0.72f, 1.1f, 0.06f, 0xFFF3CF, ink: false, glow: true);
        // Nine goods in three columns and three rows; i / 3 is a whole-number division and gives
        // the row. The columns at -0.36, -0.14 and 0.08 are centred on the lit pane, and -0.46
        // puts them in front of it. As a row has three, i % 2 makes a chequered pattern.
        for (var i = 0; i < 9; i++)
            spot.Box(i % 3 * 0.22f - 0.36f, 0.95f + i / 3 * 0.33f, -0.46f, 0.12f, 0.22f, 0.04f, i % 2 == 0 ? Salmon : Mint, ink: false);
        spot.Box(0.42f, 1.1f, -0.42f, 0.16f, 0.5f, 0.05f, Iron, ink: false);
        spot.Box(-0.14f, 0.3f, -0.42f, 0.72f, 0.25f, 0.05f, Iron, ink: false);
    }

    /// <summary>Ticket gates before the way out.</summary>
    private static void BuildSouth(Kit kit)
    {
        // Five posts one apart, from -6 to -2, round the barred entrance at -4. Each is 0.28 wide,
        // which leaves gaps of 0.72.
        for (var i = -2; i <= 2; i++)
        {
            var gate = kit.On(Side.South, i - 4, 1.8f);
            gate.Box(0, 0, 0, 0.28f, 1, 1.4f, 0x8A97A0);
            gate.Box(0, 1, 0, 0.32f, 0.08f, 1.5f, Mustard);
        }

        kit.Far(Side.South, -4, 5).Box(0, 0, 0, 6, 3, 0.3f, Opening);
        DrinksMachine(kit.On(Side.South, 8.6f, 1.5f), 0x3F6C8C);
    }

    /// <summary>Tubes; in the morning glass, through which the sun falls. At night only one row is on.</summary>
    private void BuildCeiling(Kit kit)
    {
        kit.At(0, 0).Ceiling(35, 6.4f, 0x7F8F88);
        for (var i = -2; i <= 2; i++) kit.At(i * 6, 0).Box(0, 5.95f, 0, 0.5f, 0.45f, 34, 0x5F7672);
        // Four panels, each midway between two of the five beams above. At night only i = -1
        // glows, the one at x -3, and LightNightLamps hangs its row of lamps at that same x.
        for (var i = -2; i < 2; i++)
        {
            var isOn = !IsNight || i == -1;
            kit.At(i * 6 + 3, 0).Box(0, 6.2f, 0, IsMorning ? 2.6f : 0.5f, 0.12f, 26, isOn ? 0xFFFBE0 : 0x8FA0A8, ink: false, glow: isOn);
        }
    }

    /// <summary>Whatever runs all night colours the hall.</summary>
    private static void LightNightLamps(Kit kit)
    {
        LightExit(Side.North, 0, 5.2f);
        LightExit(Side.East, 5, 3.4f);
        LightExit(Side.South, -4, 6.8f);
        // These lamps repeat the places of the train doors, and the next two those of the drinks
        // machines, so that the light seems to come from them.
        foreach (var along in (ReadOnlySpan<float>)[-6, 6]) kit.On(Side.West, along).Lamp(0, 1.6f, -1, 7, 0xFFD890, 1.6f);
        kit.On(Side.East, 1.4f).Lamp(0, 1.5f, -0.5f, 6, 0xBFF0D8, 1.6f);
        kit.On(Side.South, 8.6f).Lamp(0, 1.5f, -0.5f, 6, 0xBFE0FF, 1.6f);
        for (var i = -2; i <= 2; i++) kit.At(-3, i * 5).Lamp(0, 5.5f, 0, 9, 0xE8F0DC, 0.8f);

        // Two red beacons and one red lamp before an opening. The widths passed in are those of
        // the dark openings plus 0.8, so each beacon stands 0.4 outside the edge: for the north
        // 4.4 becomes 5.2, with beacons at -2.6 and 2.6.
        void LightExit(Side side, float along, float width)
        {
            var exit = kit.Far(side, along, 4.7f);
            foreach (var x in (ReadOnlySpan<float>)[-width / 2, width / 2]) exit.Beacon(x, 3.1f, 0, 0.26f);
            exit.Lamp(0, 3.4f, -4, 9, 0xFF5A4A, 1.3f);
        }
    }
}
