/*
 * Icons for the skills in LynxSkills, which SkillIcons turns into sprites and lists as the first
 * hero. The table takes most of its shapes straight from the shared helpers; Ears and Slash hold
 * the two that are local. Pieces joined by With count as one part, so they show no ink line
 * between them.
 */
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Content.Progress.Skills.LynxSkills;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons.Skills;

internal static class LynxIcons
{
    /// <summary>
    /// Must stay above All: static fields are set in the order they are written, and the
    /// Catastrophe entry reads this one while All is being built. Below All it would still be null
    /// then.
    /// </summary>
    private static readonly Shape Ears = Outline(2, -22, 2, -24, -27, -7, -17).With(Outline(2, 22, 2, 24, -27, 7, -17));

    /// <summary>
    /// Joined pieces have to line up by number. In ReelIn the shank spans x 7.5 to 14.5, so its
    /// middle is 11, exactly where the half ring ends (-3 + 14). Chandelier sets its candles and
    /// flames at 20.5 to either side, over the ends of a ring of radius 20. In Catastrophe the ears
    /// come before the head, which covers their roots.
    /// </summary>
    public static readonly Dictionary<SkillId, Icon> All = new()
    {
        [ZipKick] = new Icon().Shade(Line(-29, -28, -4, -6, 5)).Main(Outline(1.5f, -10, -16, 8, -18, 11, 1, 25, 7, 28, 16, 27, 20, -8, 20))
            .Accent(Outline(1.5f, -11, -17, 9, -19, 10, -12, -10, -11)),
        [FourPaws] = new Icon().Main(Oval(0, 12, 16, 13)).Main(Oval(-21, -4, 6.5f, 8.5f)).Main(Oval(-8, -18, 7, 9.5f))
            .Main(Oval(8, -18, 7, 9.5f)).Main(Oval(21, -4, 6.5f, 8.5f)),
        [ReelIn] = new Icon().Shade(Box(8, -28, 6, 12))
            .Main(Box(7.5f, -18, 7, 28).With(Ring(-3, 9, 14, 7, 0, 180)).With(Outline(1, -25, 4, -10, 4, -17, -9))),
        [Pounce] = new Icon().Main(Arrow(20, 9, -175, 165)).Accent(Star(-20, 16, 11, 6, 0.5f)).Shade(Box(2, 22, 26, 6, 3)),
        [Claws] = new Icon().Main(Slash(-16, 0)).Main(Slash(0, 0)).Main(Slash(16, 0)),
        [YoYo] = new Icon().Shade(Line(12, -30, 6, -6, 4)).Main(Circle(0, 8, 20)).Accent(Circle(0, 8, 10)).Ink(Circle(0, 8, 3.5f)),
        [Clothesline] = new Icon().Shade(Line(-30, -22, 30, -14, 5))
            .Main(Outline(2, -18, -15, -8, -15, 0, -9, 8, -13, 17, -12, 27, 0, 18, 7, 15, 4, 15, 26, -15, 26, -15, 2, -19, 5, -27, -3)),
        [CatAndMouse] = new Icon().Shade(Circle(-18, -14, 12)).Shade(Circle(18, -14, 12))
            .Main(new Shape().Move(-20, -4).Bend(-18, -20, 0, -20).Bend(18, -20, 20, -4).Bend(14, 16, 0, 26).Bend(-14, 16, -20, -4).Close())
            .Ink(Circle(-8, -2, 3.4f)).Ink(Circle(8, -2, 3.4f)).Flat(Circle(0, 22, 5), 0xF2596D),
        [Catastrophe] = new Icon().Main(Ears).Main(Oval(0, 4, 25, 21)).Ink(Outline(1, -16, -4, -4, 3, -14, 7))
            .Ink(Outline(1, 16, -4, 4, 3, 14, 7))
            .Accent(Outline(1, -9, 13, 9, 13, 5, 21, 0, 16, -5, 21)),
        [Chandelier] = new Icon().Shade(Box(-2.5f, -29, 5, 26)).Main(Ring(0, -4, 20, 6, 0, 180)).Main(Box(-25, -14, 9, 13, 2))
            .Main(Box(16, -14, 9, 13, 2)).Main(Box(-4.5f, 6, 9, 13, 2))
            .Accent(Flame(-20.5f, -20, 1)).Accent(Flame(20.5f, -20, 1)).Accent(Circle(0, 23, 5)),
        [KneeToMeetYou] = new Icon().Main(Outline(4, -26, -20, -12, -26, 20, -8, 20, 6, 2, 27, -12, 27, -14, 22, 0, 2, -22, -6))
            .Accent(Star(21, -10, 11, 8, 0.5f)),
        [ReturnToSender] = new Icon().Main(Box(-27, -17, 54, 38, 3)).Shade(Outline(2, -27, -17, 27, -17, 0, 6)).Accent(Circle(0, 4, 7)),
        [NineLives] = new Icon().Main(Outline(2, -21, -8, -22, -30, -6, -20).With(Outline(2, 21, -8, 22, -30, 6, -20)))
            .Flat(new Shape().Move(0, 27).Curve(-36, 4, -28, -22, -11, -20).Bend(-3, -19, 0, -11).Bend(3, -19, 11, -20)
                .Curve(28, -22, 36, 4, 0, 27).Close(), 0xF2596D)
            .Ink(Circle(-9, 0, 3)).Ink(Circle(9, 0, 3)),
    };

    /// <summary>
    /// A claw mark with a point at both ends, as its two edges share their end points and only bend
    /// differently between them. It leans from the upper right to the lower left and spans 56 in
    /// height. At x -16, 0 and 16 the three marks of Claws reach from -28 to 26, within the grid.
    /// </summary>
    private static Shape Slash(float x, float y) => new Shape().Move(x + 10, y - 28).Bend(x + 6, y + 4, x - 12, y + 28)
        .Bend(x - 4, y, x + 10, y - 28).Close();
}
