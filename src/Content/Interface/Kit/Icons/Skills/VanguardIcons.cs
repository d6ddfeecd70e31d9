/*
 * Icons for the skills in VanguardSkills, which SkillIcons names after their keys and turns into
 * sprites. Crest makes the shield for two of the entries, and the others are put together in
 * place. Parts are listed from back to front, and a piece that should look joined to its neighbour
 * either shares one shape with it or is Flat.
 */
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Content.Progress.Skills.VanguardSkills;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons.Skills;

internal static class VanguardIcons
{
    /// <summary>
    /// The two strokes of NotToday are Flat in one colour, so they cross without a line between
    /// them. The bone of Feast is a bar and two circles in one shape; the meat comes later and
    /// hides the bar's inner end. In Oath the rolls overlap the paper by 6 at the top and bottom,
    /// so they have to follow it. The pages of ByTheBook are mirror images that meet at x 0, so a
    /// change to one belongs in the other too.
    /// </summary>
    public static readonly Dictionary<SkillId, Icon> All = new()
    {
        [NotToday] = new Icon().Main(Crest(0, 1)).Flat(Line(-14, -16, 12, 14, 7), 0xF2596D).Flat(Line(14, -16, -12, 14, 7), 0xF2596D),
        [ByTheBook] = new Icon().Shade(Outline(2, -29, -16, 0, -10, 29, -16, 29, 20, 0, 26, -29, 20))
            .Main(new Shape().Move(-25, -22).Bend(-10, -24, 0, -14).Line(0, 20).Bend(-10, 12, -25, 14).Close())
            .Main(new Shape().Move(25, -22).Bend(10, -24, 0, -14).Line(0, 20).Bend(10, 12, 25, 14).Close())
            .Accent(Outline(0, 9, -19, 17, -21, 17, -2, 13, -6, 9, -1)),
        [PardonMe] = new Icon().Main(Crest(9, 0.85f)).Accent(Box(-30, -14, 17, 6, 2)).Accent(Box(-26, -2, 13, 6, 2))
            .Accent(Box(-22, 10, 13, 6, 2)),
        [DoorToDoor] = new Icon().Shade(Box(-21, -28, 42, 56, 3)).Main(Box(-15, -22, 30, 50, 2)).Ink(Box(-9, -16, 18, 14, 1))
            .Accent(Circle(9, 8, 4.5f)),
        [KneelPlease] = new Icon().Accent(Outline(1.5f, -26, -14, -13, 0, 0, -22, 13, 0, 26, -14, 21, 18, -21, 18))
            .Main(Box(-22, 16, 44, 9, 2)).Flat(Circle(0, 6, 4.5f), 0xF2596D),
        [CourtesyCall] = new Icon()
            .Main(new Shape().Move(-20, 24).Line(-22, -4).Bend(-20, -26, 0, -26).Bend(20, -26, 22, -4).Line(20, 24).Line(6, 24).Line(4, 8)
                .Line(-4, 8).Line(-6, 24).Close())
            .Ink(Box(-17, -7, 34, 6, 1)).Flat(Outline(2, -3, -28, 8, -34, 22, -24, 14, -14, 3, -22), 0xF2596D),
        [Riposte] = new Icon().Main(Outline(1, -8, 10, 20, -28, 28, -28, 28, -20, -2, 16)).Accent(Line(-18, 2, 0, 20, 7))
            .Shade(Line(-9, 11, -24, 26, 7)),
        [LastStand] = new Icon().Shade(Box(-22, -29, 6, 58, 2))
            .Flat(new Shape().Move(-16, -25).Bend(0, -32, 10, -24).Bend(20, -18, 28, -22).Line(28, 4).Bend(18, 10, 8, 3)
                .Bend(-2, -4, -16, 2).Close(), 0xF2596D)
            .Accent(Star(5, -10, 8, 5, 0.48f)),
        [PlanB] = new Icon().Shade(Outline(3, -26, 4, -10, -4, -4, 4, -16, 26, -27, 24))
            .Main(Outline(1.5f, -16, -8, 14, -12, 28, -22, 29, 8, 15, 0, -13, 4)).Accent(Box(-4, -12, 6, 15, 1))
            .Ink(Ring(-3, 8, 5, 2.5f, 0, 180)),
        [Feast] = new Icon().Main(Line(2, 4, 20, 22, 8).With(Circle(18, 26, 5.5f)).With(Circle(25, 19, 5.5f)))
            .Flat(Oval(-7, -7, 20, 17).Turned(40, new(-7, -7)), 0xC76A3A).Flat(Oval(-11, -12, 6, 4).Turned(40, new(-11, -12)), 0xE9A26B),
        [Accolade] = new Icon().Main(Outline(1, -5, -30, 0, -34, 5, -30, 5, 10, -5, 10)).Accent(Box(-15, 8, 30, 7, 2))
            .Shade(Box(-3.5f, 14, 7, 15, 2)).Accent(Star(-19, -12, 9, 4, 0.4f)).Accent(Star(19, -4, 7, 4, 0.4f)),
        [Oath] = new Icon().Main(Box(-18, -24, 36, 48, 2)).Shade(Box(-25, -28, 50, 10, 5)).Shade(Box(-25, 18, 50, 10, 5))
            .Ink(Box(-11, -12, 22, 3)).Ink(Box(-11, -4, 22, 3)).Flat(Circle(6, 9, 7), 0xF2596D),
    };

    /// <summary>
    /// The same outline as the main part of MoveIcons.Shield, scaled about the middle and only then
    /// moved, so that x is not scaled as well. For Crest(9, 0.85f) the right edge lies at 22 * 0.85
    /// + 9 = 27.7, which leaves room on the left for the bars of PardonMe.
    /// </summary>
    private static Shape Crest(float x, float size) =>
        new Shape().Move(0, -27).Line(22, -19).Line(22, 2).Bend(20, 18, 0, 28).Bend(-20, 18, -22, 2).Line(-22, -19).Close()
            .Placed(System.Numerics.Matrix3x2.CreateScale(size)).Moved(x, 0);
}
