/*
 * Icons for the skills in CometSkills, keyed by skill. They stay Icons here; SkillIcons turns them
 * into sprites, with the skill as the name, and merges them with those of the other heroes. Within
 * an entry the parts are painted in the order of the chain, so backgrounds come first and details
 * last.
 */
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Content.Progress.Skills.CometSkills;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons.Skills;

internal static class CometIcons
{
    /// <summary>
    /// A skill without an entry has no sign, and SkillIcons.Find then returns null. A skill must
    /// not appear in another hero's table too, because merging the tables throws on a duplicate
    /// key. Nested parts run from large to small: the flames of Afterburner have sizes 2.8, 1.8 and
    /// 0.9, and in reverse order the largest would hide the others. Flame points up, so
    /// ScatteredRockets turns its flame by 180 degrees about the flame's own centre.
    /// </summary>
    public static readonly Dictionary<SkillId, Icon> All = new()
    {
        [SoftLanding] = new Icon()
            .Flat(new Shape().Move(-28, -4).Bend(-24, -30, 0, -30).Bend(24, -30, 28, -4).Bend(20, -12, 14, -4).Bend(7, -12, 0, -4)
                .Bend(-7, -12, -14, -4).Bend(-20, -12, -28, -4).Close(), 0xF2596D)
            .Ink(Line(-26, -5, -3, 18, 2.5f)).Ink(Line(26, -5, 3, 18, 2.5f)).Main(Box(-8, 15, 16, 14, 3)),
        [SpeedingTicket] = new Icon().Main(new Shape().Move(-28, 16).Bend(-28, -22, 0, -22).Bend(28, -22, 28, 16).Close())
            .Ink(Line(0, 10, 15, -10, 4)).Ink(Circle(0, 10, 5)).Flat(Ring(0, 12, 24, 5, 290, 65), 0xF2596D),
        [SparksFly] = new Icon().Accent(Star(-8, 4, 24, 4, 0.32f)).Main(Star(17, -17, 13, 4, 0.32f)).Main(Star(19, 18, 9, 4, 0.32f)),
        [Afterburner] = new Icon().Flat(Flame(0, 3, 2.8f), 0xF2596D).Accent(Flame(0, 9, 1.8f)).Flat(Flame(0, 14, 0.9f), 0xFFF3B8),
        [HotPursuit] = new Icon().Main(Outline(1.5f, -6, -20, 10, -22, 13, 0, 27, 6, 29, 17, -4, 17))
            .Accent(Flame(-17, -10, 1.1f).Turned(-70, new(-17, -10))).Flat(Flame(-18, 8, 1.2f).Turned(-80, new(-18, 8)), 0xF2596D)
            .Shade(Box(-5, 12, 34, 7, 2)),
        [HeatHaze] = new Icon().Main(Wave(-17)).Main(Wave(0)).Accent(Wave(17)),
        [FlareForDrama] = new Icon().Flat(Outline(2, -27, -10, 12, -14, 13, 0, -8, 3, -12, 24, -24, 22, -20, 3, -27, 2), 0xF58A3C)
            .Ink(Ring(-4, 5, 5, 2.5f, 0, 180)).Accent(Star(22, -9, 11, 8, 0.5f)),
        [Supernova] = new Icon().Accent(Star(0, 0, 30, 12, 0.6f)).Main(Circle(0, 0, 13)).Flat(Circle(0, 0, 7), 0xF2596D),
        [Reentry] = new Icon().Flat(new Shape().Move(26, -30).Bend(16, -4, 4, 18).Line(-16, -2).Bend(4, -16, 26, -30).Close(), 0xF58A3C)
            .Accent(new Shape().Move(14, -18).Bend(8, -2, 0, 12).Line(-11, 2).Bend(0, -8, 14, -18).Close()).Main(Circle(-9, 11, 15)),
        [ScatteredRockets] = new Icon().Main(new Shape().Move(0, -30).Bend(13, -18, 10, 12).Line(-10, 12).Bend(-13, -18, 0, -30).Close())
            .Flat(Outline(1, -10, 0, -20, 14, -10, 12), 0xF2596D)
            .Flat(Outline(1, 10, 0, 20, 14, 10, 12), 0xF2596D).Ink(Circle(0, -8, 4.5f)).Accent(Flame(0, 21, 0.9f).Turned(180, new(0, 21))),
        [HotHands] = new Icon().Accent(Flame(0, -8, 2.3f)).Main(Box(-17, 2, 34, 24, 8)).Ink(Box(-9, 3, 2.5f, 12))
            .Ink(Box(-1.2f, 3, 2.5f, 12)).Ink(Box(7, 3, 2.5f, 12)).Shade(Box(-17, 15, 24, 9, 4)),
        [ShootingStar] = new Icon().Shade(Line(26, -27, 4, -5, 6)).Shade(Line(10, -29, -4, -14, 5)).Shade(Line(29, -10, 13, 5, 5))
            .Accent(Star(-8, 9, 20, 5, 0.48f, 10)),
    };

    /// <summary>
    /// A closed band, since an Icon fills its shapes. The upper edge runs to the right, and the
    /// lower one comes back about 5 further right and down, which gives the band its thickness.
    /// Only the height varies; HeatHaze stacks three, 17 apart.
    /// </summary>
    private static Shape Wave(float y) => new Shape().Move(-28, y + 3).Bend(-18, y - 13, -6, y - 2).Bend(8, y + 10, 22, y - 7)
        .Line(28, y - 2).Bend(12, y + 20, -8, y + 6).Bend(-18, y - 2, -23, y + 8).Close();
}
