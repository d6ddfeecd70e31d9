namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>The wheel of multipliers. Sectors count clockwise, the first one at the top.</summary>
internal static class WheelSprites
{
    private const float Rim = 26;
    private const float HubShare = 0.5f;

    public static readonly int[] Multipliers = [2, 3, 2, 5, 2, 3, 2, 4];

    public static readonly Sprite Wheel = new("wheel", new(610), (painter, size) =>
    {
        var (middle, radius) = (size / 2, size.X / 2 - Rim);
        painter.Disc(middle, size.X / 2, Inks.Paper, 9);
        painter.Fill(Shapes.Circle(middle.X, middle.Y, radius + 4), Inks.Ink);
        for (var i = 0; i < Multipliers.Length; i++)
        {
            var color = Multipliers[i] switch { 2 => Inks.Teal, 3 => Inks.Violet, 4 => Inks.Orange, _ => Inks.Coral };
            PaintSector(painter, size, i, color, Color.Lerp(color, Inks.Ink, 0.25f));
        }

        for (var i = 0; i < Multipliers.Length * 2; i++)
        {
            var stud = middle + Towards((i + 0.5f) / 2) * (radius + Rim * 0.56f);
            painter.Fill(Shapes.Circle(stud.X, stud.Y, 5.4f), Inks.Ink);
        }
    })
    { Margin = 24 };

    /// <summary>Lies over the first sector, and is turned to the one under the arrow.</summary>
    public static readonly Sprite Light =
        new("wheel light", new(610), (painter, size) => PaintSector(painter, size, 0, Inks.Sun, Inks.Orange));

    /// <summary>Points up from the middle of its lower edge.</summary>
    public static readonly Sprite Arrow = new("wheel arrow", new(70, 156), (painter, size) => painter.Body(
        [new(15, size.Y), new(21, 48), new(0, 51), new(35, 0), new(70, 51), new(49, 48), new(55, size.Y)], Inks.Paper, 6, 3, 2,
        hasShadow: false))
    { Margin = 20 };

    public static float SectorDegrees => 360f / Multipliers.Length;

    /// <summary>From the middle to a sector, y down.</summary>
    public static Vector2 Towards(float sector)
    {
        var (sine, cosine) = MathF.SinCos(sector * SectorDegrees * Angles.ToRadians);
        return new(sine, -cosine);
    }

    private static void PaintSector(IPainter painter, Vector2 size, int sector, Color outer, Color inner)
    {
        var (radius, start) = (size.X / 2 - Rim, (sector - 0.5f) * SectorDegrees - 90);
        var shape = Shapes.Sector(size.X / 2, size.Y / 2, radius, start, SectorDegrees);
        painter.Fill(shape, outer);
        painter.Fill(Shapes.Sector(size.X / 2, size.Y / 2, radius * HubShare, start, SectorDegrees), inner);
        painter.Stroke(shape, Inks.Ink, 6);
    }
}
