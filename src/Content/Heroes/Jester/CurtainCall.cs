using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class CurtainCall
{
    public static readonly SkillId Id = new("JesterCurtainCall");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2600,
        OpenedBy = [StandingOvation.Skill, Marionette.Skill],
        Buttons = [Hold(SkillFamilies.Ultimate)],
        Name = new("Curtain Call", "Занавес"),
        About = new(
            "Finisher: the whole act for an audience of one. Then darkness.",
            "Добивание: весь номер для одного зрителя. Потом темнота."),
        Icon = new Icon()
            .Flat(new Shape().Move(-27, -20).Line(-1, -20).Bend(-4, 8, -16, 12).Line(-14, 27).Line(-27, 27).Close(), 0xF2596D)
            .Flat(new Shape().Move(27, -20).Line(1, -20).Bend(4, 8, 16, 12).Line(14, 27).Line(27, 27).Close(), 0xF2596D)
            .Accent(Box(-29, -28, 58, 9, 3)).Accent(Box(-21, 9, 10, 5, 2)).Accent(Box(11, 9, 10, 5, 2)),
        Abilities = () => Finishers.Beating(Act(), gap: 0.3f),
        Demo = new() { Enemies = [new(0, 4)], Seconds = 3.2f },
        CutIn = new(Move.FinisherDash) { Side = 85 },
    };

    private static ComboModel Act() => new()
    {
        AssetName = "curtain call",
        UseSingleAnimation = true,
        SingleAnimation = Play(Move.CurtainCall),
        Attacks =
        [
            Light(Move.CurtainCall, 16).Holding(Move.PummelledRight),
            Light(Move.CurtainCall, 20).Sounding(Sfx.HitKick).Holding(Move.Folded),
            Heavy(Move.CurtainCall, 26).Sounding(Sfx.HitKick).Holding(Move.PummelledLeft),
            Special(Move.CurtainCall, 110, Outcomes.Launch(1.7f)).Last(),
        ],
    };
}
