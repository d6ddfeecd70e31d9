namespace Arena.Content.Interface.Windows;

/// <summary>What only the skills screen paints.</summary>
internal static class SkillsSprites
{
    private const float NodeSlant = 0.1f;

    /// <summary>A sunset behind the hero, and his shadow.</summary>
    public static readonly Sprite Stand = PanelSprites.Pane(Color.FromHex(0x7C3F94), Inks.Coral, 4, 0.012f, picture: (painter, size) =>
    {
        painter.Fill(Shapes.Circle(size.X * 0.63f, size.Y * 0.255f, size.X * 0.33f), Color.FromHex(0xFFE4A6));
        painter.Fill(Shapes.Oval(size.X * 0.46f, size.Y * 0.93f, size.X * 0.38f, 18), Color.FromHex(0x4A2A5C, 0.6f));
    }, pictureName: "stand");

    /// <summary>White between two lines of ink, to be coloured.</summary>
    public static readonly Sprite Link = new("skill link", new(153, 22), (painter, size) =>
    {
        painter.Fill(Shapes.Box(0, 0, size.X, size.Y), Inks.Ink);
        painter.Fill(Shapes.Box(0, size.Y * 0.27f, size.X, size.Y * 0.46f), Color.White);
    })
    { Margin = 2 };

    /// <summary>A node's face alone, to fill up while its skill is learned.</summary>
    public static readonly Sprite NodeFace = new("node face", new(SkillNode.Size), (painter, size) =>
        painter.Fill(NodeCorners(size).Rounded(12), Color.White))
    { Margin = 10 };

    /// <summary>Lies behind what is selected and a little beyond it, to be coloured.</summary>
    public static Sprite Selection(float slant) => new($"selection {slant}", new(SkillNode.Size), (painter, size) =>
        painter.Body(Outline.Grow(Outline.Slab(Vector2.Zero, size, slant), 14, 3, 1), Color.White, Print.FineLine, 15, 2))
    { Margin = 36 };

    public static Sprite Node(Tone tone) => new($"node {tone.Main.ToHex()}", new(SkillNode.Size), (painter, size) =>
        painter.Within(painter.Body(NodeCorners(size), tone.Main, Print.HeavyLine, 12, 3), () =>
            painter.Fill(Shapes.Box(-20, size.Y * 0.68f, size.X + 40, size.Y), tone.Second)))
    { Margin = 22 };

    private static Vector2[] NodeCorners(Vector2 size) => Outline.Slab(Vector2.Zero, size, NodeSlant, 3, 2);
}
