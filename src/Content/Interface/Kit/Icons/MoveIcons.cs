/*
 * Signs for a hero's moves, built once as static sprites on the 64-unit grid around the middle. A
 * field chains parts onto a new Icon and ends in ToSprite, which hands over the icon's paint
 * method. Parts are painted in the order they were added, so a later part covers an earlier one
 * and the order of the chain matters. Fingers and WebShape add the repeated pieces in loops.
 */
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons;

/// <summary>What heroes do.</summary>
public static class MoveIcons
{
    /// <summary>
    /// Palm first, then four fingers, then the thumb, which has to come last to lie across the
    /// finger ends. The fingers start at x -23, -11.6, -0.2 and 11.2; at 10.6 wide they stay 0.8
    /// apart.
    /// </summary>
    public static readonly Sprite Fist = Fingers(new Icon().Shade(Box(-18, 6, 32, 20, 6)), -23, 11.4f, -20, 10.6f, 27)
        .Main(Box(-24, 3, 34, 12.5f, 6).Turned(-7, new(-7, 9))).ToSprite("fist");

    public static readonly Sprite Uppercut = Fingers(new Icon().Shade(Box(-14, 8, 24, 20, 4)), -20, 9.4f, -8, 8.8f, 21)
        .Main(Box(-20, 10, 28, 10, 5).Turned(-7, new(-6, 15)))
        .Accent(Outline(1.5f, 0, -30, 13, -16, 5, -16, 5, -11, -5, -11, -5, -16, -13, -16)).ToSprite("uppercut");

    public static readonly Sprite Kick = new Icon()
        .Main(Outline(1.5f, -20, -24, 2, -27, 5, -4, 24, 3, 28, 14, 27, 19, -17, 19))
        .Shade(Outline(1.5f, -18, 13, 28, 13, 27, 20, -17, 20))
        .Accent(Outline(1.5f, -21, -25, 3, -28, 4, -20, -20.5f, -17)).ToSprite("kick");

    /// <summary>
    /// Two equal arrows half a turn apart (-165 and 15). Each sweeps 118 of its 180 degrees, and
    /// the remaining 62 leave room for the head, which reaches about 39 degrees further.
    /// </summary>
    public static readonly Sprite Spin = new Icon().Main(IconShapes.Arrow(20, 8.5f, -165, 118)).Main(IconShapes.Arrow(20, 8.5f, 15, 118))
        .Accent(Circle(0, 0, 6.5f)).ToSprite("spin");

    public static readonly Sprite Dash = new Icon()
        .Main(Outline(1.5f, -4, -22, 8, -22, 26, 0, 8, 22, -4, 22, 12, 0))
        .Accent(Outline(1.5f, -24, -15, -14, -15, -2, 0, -14, 15, -24, 15, -13, 0)).ToSprite("dash");

    /// <summary>A bat, and an arrow that lifts it.</summary>
    public static readonly Sprite Grab = new Icon()
        .Main(Outline(4, -28, 21, -24, 27, 2, 13, 28, -4, 19, -16, -4, 6))
        .Accent(Outline(1.5f, -14, -29, -1, -14, -9, -14, -9, -2, -19, -2, -19, -14, -27, -14)).ToSprite("grab");

    public static readonly Sprite Bolt = new Icon().Main(Outline(1.5f, 6, -29, -18, 5, -4, 5, -9, 28, 19, -8, 4, -8, 14, -29))
        .ToSprite("bolt");

    public static readonly Sprite Slam = new Icon().Accent(Star(0, 4, 27, 9, 0.58f)).Main(Box(-9, -28, 18, 26, 3))
        .Main(Outline(1.5f, -19, -6, 19, -6, 0, 15)).ToSprite("slam");

    public static readonly Sprite Shield = new Icon()
        .Main(new Shape().Move(0, -27).Line(22, -19).Line(22, 2).Bend(20, 18, 0, 28).Bend(-20, 18, -22, 2).Line(-22, -19).Close())
        .Accent(new Shape().Move(0, -19).Line(-14, -13).Line(-14, 1).Bend(-12, 12, 0, 19).Close()).ToSprite("shield");

    public static readonly Sprite Eye = new Icon().Main(new Shape().Move(-28, 0).Bend(0, -28, 28, 0).Bend(0, 28, -28, 0).Close())
        .Ink(Circle(0, 0, 9)).ToSprite("eye");

    public static readonly Sprite Web = new Icon().Main(WebShape()).ToSprite("web");

    private static Icon Fingers(Icon icon, float x, float step, float y, float width, float length)
    {
        // Added to y, which runs down, so the outer fingers sit lower than the middle two.
        float[] drops = [3, 0, 0, 2];
        for (var i = 0; i < drops.Length; i++) icon.Main(Box(x + i * step, y + drops[i], width, length, 5));
        return icon;
    }

    private static Shape WebShape()
    {
        // Three bars through the middle make six spokes, and the loop adds rings at radius 14 and
        // 25 (36 ends it). The reversed star, 5 smaller, cuts the hole of its ring. All of it is
        // one shape, so no ink line is drawn where spokes and rings cross.
        var web = Box(-29, -2.6f, 58, 5.2f).With(Box(-29, -2.6f, 58, 5.2f).Turned(60)).With(Box(-29, -2.6f, 58, 5.2f).Turned(120));
        for (var radius = 14f; radius < 30; radius += 11)
            web.With(Star(0, 0, radius, 6, 0.78f, 30)).With(Star(0, 0, radius - 5, 6, 0.78f, 30).Reversed());
        return web;
    }
}
