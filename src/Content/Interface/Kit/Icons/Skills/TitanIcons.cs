/*
 * Icons for the skills in TitanSkills, held as unpainted Icons until SkillIcons makes sprites of
 * them. The table is plain data: an entry lists its parts from back to front, with coordinates
 * around the middle of the grid. What separates neighbouring parts is either their own ink line
 * or, for Flat parts, a gap through which the common contour shows.
 */
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Content.Progress.Skills.TitanSkills;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons.Skills;

internal static class TitanIcons
{
    /// <summary>
    /// The bricks of ThickSkin are Flat and would run together if they touched; gaps of 3 between
    /// them let the dark contour beneath show as joints. The rings of Aftershock share the centre
    /// (0, -18), and each is centred on 90 degrees, straight down: 25 + 130 / 2, 35 + 110 / 2 and
    /// 50 + 80 / 2. The wider a ring, the shorter its sweep, or it would leave the grid: radius 44
    /// with a sweep of 130 would reach x 40, beyond the edge at 32. In Paperwork the folded corner
    /// reuses the two points of the page's cut corner.
    /// </summary>
    public static readonly Dictionary<SkillId, Icon> All = new()
    {
        [GroundRules] = new Icon().Shade(Outline(1, -30, 12, -12, 12, -6, 20, 0, 11, 7, 21, 12, 12, 30, 12, 30, 26, -30, 26))
            .Main(Outline(1.5f, -8, -29, 8, -29, 8, -12, 19, -12, 0, 8, -19, -12, -8, -12)),
        [FourCourses] = new Icon()
            .Main(Box(-20, -6, 7, 34, 3).With(Outline(2, -27, -28, -23, -28, -22, -14, -19, -14, -18, -28, -15, -28, -14, -14, -11, -14,
                -10, -28, -6, -28, -8, -4, -13, 0, -20, 0, -25, -4)))
            .Main(new Shape().Move(10, -28).Bend(24, -24, 22, 4).Line(17, 4).Line(17, 28).Line(10, 28).Close()),
        [KnockKnock] = new Icon().Accent(Star(0, 0, 29, 10, 0.72f)).Main(Box(-17, -14, 34, 27, 8)).Ink(Box(-9, -13, 2.5f, 14))
            .Ink(Box(-1.2f, -13, 2.5f, 14)).Ink(Box(7, -13, 2.5f, 14)).Shade(Box(-17, 2, 24, 10, 5)),
        [RushHour] = new Icon().Accent(Box(-27, -18, 54, 34, 6)).Main(Box(-22, -12, 12, 11, 2)).Main(Box(-6, -12, 12, 11, 2))
            .Main(Box(10, -12, 13, 11, 2)).Shade(Circle(-14, 18, 8)).Shade(Circle(14, 18, 8)),
        [HeavyHands] = new Icon().Shade(Ring(0, -12, 12, 7, 180, 180)).Main(Outline(5, -16, -12, 16, -12, 27, 26, -27, 26))
            .Ink(Outline(1, -12, 1, -8, 1, -8, 8, -1, 1, 4, 1, -3, 9, 5, 19, 0, 19, -6, 12, -8, 14, -8, 19, -12, 19)),
        [Aftershock] = new Icon().Main(Circle(0, -18, 9)).Main(Ring(0, -18, 20, 6, 25, 130)).Shade(Ring(0, -18, 32, 6, 35, 110))
            .Accent(Ring(0, -18, 44, 6, 50, 80)),
        [LiftOutOfOrder] = new Icon().Shade(Box(-24, -28, 48, 56, 3)).Main(Box(-17, -14, 15, 40, 1)).Main(Box(2, -14, 15, 40, 1))
            .Accent(Outline(1, 0, -26, 9, -17, -9, -17)),
        [ThickSkin] = new Icon().Flat(Box(-27, -22, 30, 14, 2), 0xE07B4A).Flat(Box(6, -22, 21, 14, 2), 0xC76A3A)
            .Flat(Box(-27, -5, 15, 14, 2), 0xC76A3A).Flat(Box(-9, -5, 36, 14, 2), 0xE07B4A)
            .Flat(Box(-27, 12, 33, 14, 2), 0xE07B4A).Flat(Box(9, 12, 18, 14, 2), 0xC76A3A),
        [DemolitionDay] = new Icon().Shade(Line(24, -29, 2, -6, 5)).Main(Circle(-5, 8, 19)).Ink(Ring(-5, 8, 11, 4, 180, 80))
            .Accent(Star(22, 20, 10, 7, 0.5f)),
        [HammerThrow] = new Icon().Shade(Line(-22, 26, 8, -6, 8)).Main(Outline(2, -8, -22, 6, -30, 29, -3, 17, 8)),
        [Paperwork] = new Icon().Main(Outline(2, -20, -28, 10, -28, 21, -17, 21, 28, -20, 28)).Shade(Outline(1, 10, -28, 21, -17, 10, -17))
            .Ink(Box(-13, -8, 27, 3)).Ink(Box(-13, 1, 27, 3)).Ink(Box(-13, 10, 18, 3)).Flat(Box(-16, -25, 14, 5, 2), 0xF2596D),
        [ProteinShake] = new Icon().Main(Outline(3, -17, -12, 17, -12, 13, 28, -13, 28))
            .Flat(Outline(2, -14, 2, 14, 2, 11.5f, 23, -11.5f, 23), 0xF2596D).Shade(Box(-20, -21, 40, 10, 3))
            .Accent(Line(3, -20, 12, -31, 5)),
    };
}
