/*
 * Signs for buttons, each built once from plain shapes and turned into a sprite under its own
 * name. Main, Shade and Accent parts get an ink line of their own at larger sizes, while Flat and
 * Ink parts do not; pieces that should merge are therefore joined into one shape or added as Flat.
 * Cross supplies the shape of two signs, and GearOf and HandOf finish an icon whose parts come
 * from a loop.
 */
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons;

/// <summary>What buttons do.</summary>
public static class SignIcons
{
    public static readonly Sprite Pause = new Icon().Main(Box(-18, -22, 13, 44, 3)).Main(Box(5, -22, 13, 44, 3)).ToSprite("pause");
    public static readonly Sprite Play = new Icon().Main(Outline(1.5f, -15, -23, 23, 0, -15, 23)).ToSprite("play");
    public static readonly Sprite Back = new Icon().Main(Outline(1.5f, -28, 0, -4, -22, -4, -9, 26, -9, 26, 9, -4, 9, -4, 22))
        .ToSprite("back");
    public static readonly Sprite Next = new Icon().Main(Outline(1.5f, -14, -24, 4, -24, 24, 0, 4, 24, -14, 24, 5, 0)).ToSprite("next");
    public static readonly Sprite Plus = new Icon().Main(Cross(24, 7)).ToSprite("plus");
    /// <summary>
    /// The arms are longer than those of Plus because turning shortens their reach along the axes:
    /// (27 + 6.5) * 0.707 is about 23.7, close to the 24 of Plus.
    /// </summary>
    public static readonly Sprite Close = new Icon().Main(Cross(27, 6.5f).Turned(45)).ToSprite("close");
    public static readonly Sprite Check = new Icon().Main(Outline(1.5f, -26, 2, -16, -8, -7, 2, 16, -22, 27, -12, -6, 22))
        .ToSprite("check");
    public static readonly Sprite Again = new Icon().Main(IconShapes.Arrow(19, 8.5f, -20, 268)).ToSprite("again");
    public static readonly Sprite Warning = new Icon().Main(Outline(1.5f, -8, -27, 8, -27, 5, 8, -5, 8)).Main(Circle(0, 19, 7))
        .ToSprite("warning");

    /// <summary>
    /// Angles start at the right and grow clockwise, since y runs down. The hook starts at the left
    /// (180) and ends at 445, which is 85, just before the bottom. There it meets the stem, and
    /// With joins both so that no line parts them.
    /// </summary>
    public static readonly Sprite Question = new Icon().Main(Ring(0, -12, 13, 10, 180, 265).With(Box(-5, -4, 10, 15)))
        .Main(Circle(0, 23, 6.5f)).ToSprite("question");

    public static readonly Sprite Information = new Icon().Main(Circle(0, 0, 25)).Ink(Box(-4, -4, 8, 19, 2)).Ink(Circle(0, -12, 5))
        .ToSprite("information");

    public static readonly Sprite Home = new Icon()
        .Shade(Outline(1.5f, -18, -2, 18, -2, 18, 24, -18, 24))
        .Main(Outline(1.5f, 0, -27, 28, 1, 20, 6, 0, -12, -20, 6, -28, 1))
        .Ink(Box(-6, 8, 12, 16, 1)).ToSprite("home");

    public static readonly Sprite Leave = new Icon().Shade(Box(-22, -26, 30, 52, 3))
        .Main(Outline(1.5f, 4, -7, 16, -7, 16, -18, 31, 0, 16, 18, 16, 7, 4, 7)).ToSprite("leave");

    /// <summary>For a film: an advertisement.</summary>
    public static readonly Sprite Film = new Icon().Main(Box(-27, -20, 54, 40, 6)).Ink(Outline(1.5f, -8, -11, 13, 0, -8, 11))
        .ToSprite("film");

    /// <summary>
    /// Ring and bar share a colour and are Flat, so they run together as one sign. Made with Main
    /// or Accent, the bar would show an ink line where it crosses the ring.
    /// </summary>
    public static readonly Sprite NoFilm = new Icon().Main(Circle(0, 0, 26)).Ink(Outline(2, -10, -17, 19, 0, -10, 17))
        .Flat(Ring(0, 0, 25, 7), 0xF2596D).Flat(Box(-25, -3, 50, 6).Turned(45), 0xF2596D).ToSprite("no film");

    public static readonly Sprite Sound = new Icon().Main(Outline(1.5f, -26, -9, -14, -9, 0, -23, 0, 23, -14, 9, -26, 9))
        .Main(Ring(0, 0, 13, 6, -45, 90)).Main(Ring(0, 0, 24, 6, -45, 90)).ToSprite("sound");

    public static readonly Sprite Music = new Icon().Main(Circle(-12, 18, 9)).Main(Circle(14, 12, 9))
        .Main(Outline(1.5f, -9, -20, 23, -27, 23, -16, -3, -9, -3, 18, -9, 18)).Main(Box(17, -22, 6, 34)).ToSprite("music");

    public static readonly Sprite Vibration = new Icon().Main(Box(-12, -25, 24, 50, 5)).Ink(Box(-7, -18, 14, 28, 1))
        .Main(Outline(1.5f, -26, -12, -19, -12, -19, 12, -26, 12)).Main(Outline(1.5f, 19, -12, 26, -12, 26, 12, 19, 12))
        .ToSprite("vibration");

    /// <summary>
    /// The yellow lens covers the middle of the larger ink circle and leaves a dark rim 4.5 wide.
    /// </summary>
    public static readonly Sprite Camera = new Icon().Main(Box(-27, -14, 54, 36, 6)).Main(Outline(1.5f, -13, -13, -8, -23, 8, -23, 13, -13))
        .Ink(Circle(0, 4, 12.5f)).Accent(Circle(0, 4, 8)).ToSprite("camera");

    /// <summary>
    /// The reversed inner oval hollows out the outer one, which leaves a thin meridian. The upper
    /// and lower bars end at x 22 because the disc of radius 26 is only about 22.5 wide to each
    /// side at that height.
    /// </summary>
    public static readonly Sprite Globe = new Icon().Main(Circle(0, 0, 26))
        .Ink(Oval(0, 0, 12.5f, 25).With(Oval(0, 0, 9.5f, 23).Reversed())).Ink(Box(-25, -1.5f, 50, 3)).Ink(Box(-22, -13, 44, 2.6f))
        .Ink(Box(-22, 10.5f, 44, 2.6f))
        .ToSprite("globe");

    public static readonly Sprite Hand = HandOf(new Icon().Main(Box(-6, -28, 11, 36, 5.5f)).Main(Box(-17, 0, 34, 26, 9))).ToSprite("hand");

    public static readonly Sprite Gear = GearOf(new()).ToSprite("gear");

    /// <summary>
    /// The twelve corners of an upright cross, clockwise from the top left. Reach runs from the
    /// middle to the end of an arm, and half is half an arm's thickness, so it must stay below
    /// reach.
    /// </summary>
    private static Shape Cross(float reach, float half) => Outline(
        2, -half, -reach, half, -reach, half, -half, reach, -half, reach, half, half, half, half, reach, -half, reach, -half, half, -reach,
            half, -reach, -half, -half, -half);

    private static Icon GearOf(Icon icon)
    {
        var wheel = Circle(0, 0, 20);
        // Each bar crosses the whole wheel, so four of them, 45 degrees apart, give eight teeth
        // that stand out by 27 - 20 = 7. With changes the wheel itself, which is why its result
        // can be dropped.
        for (var i = 0; i < 4; i++) wheel.With(Box(-6, -27, 12, 54, 3).Turned(i * 45));
        return icon.Main(wheel).Ink(Circle(0, 0, 8));
    }

    private static Icon HandOf(Icon icon)
    {
        // Fingers at x 2, 9 and 16, each 2 lower than the one before. They are 9 wide but only 7
        // apart, so each overlaps its left neighbour by 2.
        for (var i = 0; i < 3; i++) icon.Main(Box(2 + i * 7, -6 + i * 2, 9, 20, 4.5f));
        // The thumb turns about its own middle, (-15, 7), so the angle can change without moving
        // it.
        return icon.Main(Box(-24, 2, 18, 10, 5).Turned(40, new(-15, 7)));
    }
}
