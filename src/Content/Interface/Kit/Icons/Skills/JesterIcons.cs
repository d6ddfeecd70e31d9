/*
 * Icons for the skills in JesterSkills, in one table that SkillIcons reads to make the sprites.
 * The drawings are layered: an entry's chain runs from back to front. Ink parts get no contour
 * around them, so thin lines such as strings and smiles keep the width given here, while parts in
 * other colours are surrounded by the common outline.
 */
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Content.Progress.Skills.JesterSkills;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Interface.Kit.Icons.Skills;

internal static class JesterIcons
{
    /// <summary>
    /// Several entries depend on what covers what. In Marionette the strings come before the body
    /// and head: the middle string runs down to y -8, and the head, whose top is at -14, hides its
    /// end. In Drumroll the oval skin covers the upper edge of the drum, and the sticks lie on top
    /// of it. Arcs with angles between 180 and 360 bulge upwards, because y runs down: the eyes of
    /// LastLaugh are such half rings, and the arc of JugglingAct runs from 190 to 350. Mirrored
    /// halves, as in CurtainCall, repeat the same points with x negated, so change both sides
    /// together.
    /// </summary>
    public static readonly Dictionary<SkillId, Icon> All = new()
    {
        [UpYouGo] = new Icon().Shade(Ring(0, 24, 20, 6, 200, 140))
            .Main(Outline(1.5f, 0, -29, 17, -9, 7, -9, 7, 14, -7, 14, -7, -9, -17, -9)),
        [JugglingAct] = new Icon().Shade(Ring(0, 10, 22, 4, 190, 160)).Flat(Circle(-20, 4, 9), 0xF2596D).Accent(Circle(0, -18, 9))
            .Flat(Circle(20, 4, 9), 0x17A3AE)
            .Main(Outline(3, -28, 18, -10, 18, -12, 27, -26, 27)).Main(Outline(3, 28, 18, 10, 18, 12, 27, 26, 27)),
        [BananaPeel] = new Icon()
            .Accent(new Shape().Move(-4, -26).Line(5, -26).Bend(6, -14, 12, -4).Bend(22, 8, 29, 8).Bend(20, 22, 6, 10).Bend(6, 22, 0, 28)
            .Bend(-8, 20, -5, 10).Bend(-18, 22, -29, 10).Bend(-18, 8, -10, -6).Bend(-4, -16, -4, -26).Close()).Ink(Box(-3, -29, 7, 6, 1)),
        [Encore] = new Icon().Main(Box(-5, 0, 10, 27, 4).Turned(35, new(0, 0))).Shade(Circle(9, -11, 15)).Ink(Line(-1, -20, 19, -2, 2.5f))
            .Ink(Line(-4, -12, 11, 2, 2.5f)).Ink(Line(8, -25, 23, -11, 2.5f)),
        [PartyPopper] = new Icon().Main(Circle(-4, 8, 20)).Shade(Box(4, -17, 12, 9, 2).Turned(38, new(10, -12)))
            .Accent(Star(20, -20, 11, 8, 0.45f)).Ink(Ring(-4, 8, 12, 4, 180, 80)),
        [LaughingGas] = new Icon().Main(Outline(4, -7, -28, 7, -28, 7, -8, 24, 22, 18, 28, -18, 28, -24, 22, -7, -8))
            .Flat(Outline(3, -12, 6, 12, 6, 20, 23, -20, 23), 0x62B834)
            .Ink(Box(-10, -30, 20, 5, 2)).Flat(Circle(-4, 15, 3.5f), 0xD6F5B8).Flat(Circle(6, 11, 2.5f), 0xD6F5B8),
        [Drumroll] = new Icon().Flat(Outline(3, -24, -2, 24, -2, 20, 25, -20, 25), 0xF2596D)
            .Accent(Outline(1, -12, 0, -4, 24, 4, 0, 12, 24, 15, 24, 4, 8, -4, 25, -15, 2))
            .Main(Oval(0, -3, 25, 8)).Shade(Line(-26, -27, -4, -6, 5)).Shade(Line(26, -27, 4, -6, 5)),
        [StandingOvation] = new Icon().Accent(Star(0, -5, 23, 5, 0.48f)).Main(Star(-21, 19, 10, 5, 0.48f)).Main(Star(21, 19, 10, 5, 0.48f)),
        [Marionette] = new Icon().Shade(Line(-24, -26, 24, -20, 6)).Ink(Line(-18, -24, -15, 8, 2)).Ink(Line(18, -20, 15, 8, 2))
            .Ink(Line(0, -22, 0, -8, 2))
            .Main(Outline(2, -19, 4, 19, 4, 19, 10, 7, 12, 12, 28, 4, 28, 0, 18, -4, 28, -12, 28, -7, 12, -19, 10)).Main(Circle(0, -5, 9)),
        [Punchline] = new Icon().Main(Outline(5, -28, -24, 28, -24, 28, 12, 2, 12, -14, 28, -12, 12, -28, 12))
            .Flat(Outline(1.5f, -5, -19, 5, -19, 3, -2, -3, -2), 0xF2596D).Flat(Circle(0, 5, 4), 0xF2596D),
        [CurtainCall] = new Icon()
            .Flat(new Shape().Move(-27, -20).Line(-1, -20).Bend(-4, 8, -16, 12).Line(-14, 27).Line(-27, 27).Close(), 0xF2596D)
            .Flat(new Shape().Move(27, -20).Line(1, -20).Bend(4, 8, 16, 12).Line(14, 27).Line(27, 27).Close(), 0xF2596D)
            .Accent(Box(-29, -28, 58, 9, 3)).Accent(Box(-21, 9, 10, 5, 2)).Accent(Box(11, 9, 10, 5, 2)),
        [LastLaugh] = new Icon().Accent(Circle(0, 0, 26)).Ink(Ring(-10, -5, 5, 3.5f, 180, 180)).Ink(Ring(10, -5, 5, 3.5f, 180, 180))
            .Ink(new Shape().Move(-15, 4).Line(15, 4).Bend(13, 20, 0, 20).Bend(-13, 20, -15, 4).Close()),
    };
}
