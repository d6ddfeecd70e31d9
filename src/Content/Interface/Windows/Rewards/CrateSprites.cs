/*
 * Draws the crates, closed or open, plain or with the boss's sign. All of them go through Crate,
 * which paints the body and then the lid with PaintBanded, and finishes with either the sign or a
 * lock. Open and closed differ in the lid's position, the coins behind it and the height of the
 * sign or lock.
 */
namespace Arena.Content.Interface.Windows.Rewards;

/// <summary>Strong boxes with two bands, drawn on a grid of 200 around their middle.</summary>
internal static class CrateSprites
{
    private const float Grid = 200;

    private static readonly Tone Iron = new(Color.FromHex(0x4A3A66), Color.FromHex(0x30234A), Color.White);

    /// <summary>
    /// Iron has to stay above these two fields, because static fields are initialized in the order
    /// of the text and both read it.
    /// </summary>
    public static readonly Sprite Boss = Crate("boss", Iron, Inks.Coral, isOpen: false, ThingIcons.Boss);
    public static readonly Sprite OpenBoss = Crate("open boss", Iron, Inks.Coral, isOpen: true, ThingIcons.Boss);

    public static Sprite Closed(Tone tone) => Crate("closed", tone, Inks.Sun, isOpen: false, null);
    public static Sprite Open(Tone tone) => Crate("open", tone, Inks.Sun, isOpen: true, null);

    /// <summary>
    /// Coordinates run from -100 to 100 around the middle, with y pointing down. The scale comes
    /// from the width alone, so the sprite must be square.
    /// </summary>
    private static Sprite Crate(string kind, Tone tone, Color band, bool isOpen, Sprite? sign) =>
        new($"crate {kind} {tone.Main.ToHex()}", new(Grid), (painter, size) =>
            painter.Placed(Matrix3x2.CreateScale(size.X / Grid) * Matrix3x2.CreateTranslation(size / 2), () =>
            {
                // The open lid turns about its lower left corner and then shifts a little. Its
                // lower right corner goes from (107, -20) to about (103, -90).
                var lid = isOpen
                    ? Matrix3x2.CreateRotation(-0.3f, new(-104, -18)) * Matrix3x2.CreateTranslation(6, -8)
                    : Matrix3x2.Identity;
                // The coins come first so that the body, which starts at -24, hides their lower
                // part.
                if (isOpen) painter.Paint(ThingIcons.Pile(4, 3), new(-60, -88), new(156, 120));
                PaintBanded(painter, Outline.Slab(new(-99, -24), new(198, 123), 0, 3, 2), tone.Main, tone.Second, 46, band);
                painter.Placed(lid, () => PaintBanded(
                    painter, [new(-91, -69), new(91, -69), new(107, -20), new(-107, -20)], Color.Lerp(tone.Main, Color.White, 0.3f),
                    tone.Main, -40, band));
                if (sign is null) PaintLock(painter, isOpen ? 12 : -12);
                else painter.Paint(sign, new(-42, isOpen ? -6 : -36), new(84));
            }))
        { Margin = 48 };

    private static void PaintBanded(IPainter painter, Vector2[] corners, Color upper, Color lower, float step, Color band) =>
        painter.Within(painter.Body(corners, upper, Print.HeavyLine, 9, 3), () =>
        {
            // The boxes are larger than the shape and are cut to it by Within. Body and lid have
            // bands at the same x, so they line up when closed.
            painter.Fill(Shapes.Box(-Grid, step, Grid * 2, Grid), lower);
            foreach (var x in (float[])[-60, 60])
            {
                painter.Fill(Shapes.Box(x - 12, -Grid, 24, Grid * 2), Inks.Ink);
                painter.Fill(Shapes.Box(x - 7.5f, -Grid, 15, Grid * 2), band);
            }
        });

    private static void PaintLock(IPainter painter, float top)
    {
        painter.Body(Outline.Slab(new(-20, top), new(40, 42), 0, 2, 1.5f), Inks.Paper, Print.FineLine, 7, 2, hasShadow: false);
        painter.Fill(Shapes.Circle(0, top + 15, 7.5f), Inks.Ink);
        painter.Fill(Shapes.Outline(1, -3.5f, top + 16, 3.5f, top + 16, 6, top + 34, -6, top + 34), Inks.Ink);
    }
}
