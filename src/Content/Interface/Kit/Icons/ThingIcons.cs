/*
 * Signs for possessions, prizes and opponents, built once as sprites, and a method that makes
 * piles of coins. The fields layer their parts from back to front on the icon grid. Pile works
 * differently: it returns a new sprite on each call, measures 180 instead of 64 and paints the
 * finished Coin sprite many times, so a change to Coin shows in the piles too.
 */
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons;

/// <summary>What can be owned, won or met.</summary>
public static class ThingIcons
{
    public static readonly Sprite Coin = new Icon().Flat(Circle(0, 0, 25), 0xF59A1E).Flat(Circle(2, -2, 20), 0xFFD440)
        .Flat(Star(1, -0.5f, 13, 5, 0.48f), 0xFFF3B8).ToSprite("coin");

    /// <summary>
    /// The first part is the whole stone, and the next two lay a dark and a light facet over it.
    /// They share its corner points and meet at (2, -6), so move a shared corner in all three.
    /// </summary>
    public static readonly Sprite Shard = new Icon()
        .Flat(Outline(1.5f, 0, -29, 19, -10, 13, 20, 0, 29, -13, 20, -19, -10), 0x2FB7D6)
        .Flat(Outline(1.5f, 0, -29, 19, -10, 13, 20, 0, 29, 2, -6), 0x1F7FBE)
        .Flat(Outline(1.5f, 0, -29, 19, -10, 2, -6), 0xA6F3F2).ToSprite("shard");

    /// <summary>
    /// The legs continue the half ring: radius 12 and width 7 cover 8.5 to 15.5 on either side,
    /// just like the boxes. The body comes later and hides their lower ends. It is white through
    /// Flat rather than Main, so it gets no ink line of its own.
    /// </summary>
    public static readonly Sprite Lock = new Icon()
        .Shade(Ring(0, -9, 12, 7, 180, 180).With(Box(-15.5f, -10, 7, 10)).With(Box(8.5f, -10, 7, 10)))
        .Flat(Box(-21, -3, 42, 29, 5), 0xFFFFFF).Ink(Circle(0, 9, 4.5f)).Ink(Box(-2, 9, 4, 10, 1)).ToSprite("lock");

    public static readonly Sprite Clock = new Icon().Main(Circle(0, 0, 25)).Accent(Circle(0, 0, 18.5f))
        .Ink(Box(-2.2f, -14, 4.4f, 16, 1)).Ink(Box(-2.2f, -2.2f, 14, 4.4f, 1)).ToSprite("clock");

    public static readonly Sprite Shop = new Icon().Shade(Ring(0, -10, 11, 6, 180, 180))
        .Main(Outline(1.5f, -22, -10, 22, -10, 26, 25, -26, 25)).Accent(Star(0, 8, 11, 5, 0.48f)).ToSprite("shop");

    public static readonly Sprite Gift = new Icon().Main(Box(-23, -4, 46, 30, 3)).Shade(Box(-27, -15, 54, 14, 3))
        .Accent(Box(-5, -15, 10, 41))
        .Accent(new Shape().Move(0, -15).Bend(-22, -32, -16, -14).Close().Move(0, -15).Bend(22, -32, 16, -14).Close()).ToSprite("gift");

    public static readonly Sprite Cup = new Icon().Shade(Ring(0, -12, 20, 6, 0, 180))
        .Main(new Shape().Move(-17, -27).Line(17, -27).Bend(17, 4, 5, 8).Line(5, 16).Line(14, 18).Line(14, 26).Line(-14, 26).Line(-14, 18)
            .Line(-5, 16).Line(-5, 8)
            .Bend(-17, 4, -17, -27).Close()).ToSprite("cup");

    /// <summary>
    /// The branches come first so that the three circles cover their ends.
    /// </summary>
    public static readonly Sprite SkillTree = new Icon().Shade(Box(-2.5f, -14, 5, 26))
        .Shade(Outline(1.5f, -20, 14, 0, -4, 20, 14, 16, 18, 0, 4, -16, 18))
        .Accent(Circle(0, -17, 11)).Main(Circle(-18, 17, 10)).Main(Circle(18, 17, 10)).ToSprite("skill tree");

    public static readonly Sprite Boss = new Icon()
        .Main(new Shape().Move(-17, -12).Bend(-31, -15, -29, -30).Bend(-20, -27, -12, -20).Bend(0, -25, 12, -20).Bend(20, -27, 29, -30)
            .Bend(31, -15, 17, -12)
            .Bend(21, 2, 15, 11).Line(10, 26).Line(-10, 26).Line(-15, 11).Bend(-21, 2, -17, -12).Close())
        .Ink(Outline(1.5f, -13, -4, -3, 1, -4, 6, -12, 4)).Ink(Outline(1.5f, 13, -4, 3, 1, 4, 6, 12, 4))
        .Ink(Outline(1.5f, -7, 16, 7, 16, 5, 20, -5, 20))
        .ToSprite("boss");

    /// <summary>Something to throw or to shoot with.</summary>
    public static readonly Sprite Gadget = new Icon().Main(Ring(0, 0, 19, 6))
        .Main(Box(-3, -30, 6, 13, 1)).Main(Box(-3, 17, 6, 13, 1)).Main(Box(-30, -3, 13, 6, 1)).Main(Box(17, -3, 13, 6, 1))
        .Accent(Circle(0, 0, 6)).ToSprite("gadget");

    /// <summary>A strong box with two bands.</summary>
    public static readonly Sprite Case = new Icon().Main(Box(-27, -4, 54, 29, 3)).Shade(Outline(3, -24, -22, 24, -22, 28, -5, -28, -5))
        .Accent(Box(-19, -22, 8, 47)).Accent(Box(11, -22, 8, 47)).Main(Box(-7, -9, 14, 15, 2)).Ink(Circle(0, -3, 3))
        .Ink(Box(-1.3f, -3, 2.6f, 6)).ToSprite("case");

    /// <summary>Coins in rows, the lowest row first.</summary>
    public static Sprite Pile(params int[] rows) => new($"pile {string.Join(' ', rows)}", new(180), (painter, size) =>
    {
        // A single coin is no larger than those of a small pile.
        var coin = size.X / (Math.Max(rows.Max(), 2) * 0.66f + 0.5f);
        // The lowest row is painted first, so higher rows overlap it. A row of 0 paints nothing
        // but keeps its height, and an empty list of rows makes Max throw when the sprite is
        // painted.
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row]; i++)
            {
                // Coins stand 0.66 of a coin apart and rows half a coin, both centred. For rows 3
                // and 2 at size 180, a coin is 180 / 2.48 = 72.6 wide; the lower row has its
                // middles at -47.9, 0 and 47.9 and takes up 168.4, and the rows lie 18.1 below and
                // above the centre.
                var middle = size / 2 + new Vector2((i - (rows[row] - 1) / 2f) * 0.66f, (rows.Length - 1) * 0.25f - row * 0.5f) * coin;
                // Paint gets the corner of the coin, hence the step back by half a coin from its
                // middle.
                painter.Paint(Coin, middle - new Vector2(coin / 2), new(coin));
            }
    })
    { Margin = 12 };
}
