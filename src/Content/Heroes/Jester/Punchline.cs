using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class Punchline
{
    public static readonly SkillId Id = new("JesterPunchline");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1500,
        OpenedBy = [Drumroll.Skill, StandingOvation.Skill],
        Buttons = [],
        Name = new("Punch Line", "Ударная реплика"),
        About = new("Critical hits come more often. Timing is everything.", "Критические удары случаются чаще. Главное, чтобы вовремя."),
        Icon = new Icon().Main(Outline(5, -28, -24, 28, -24, 28, 12, 2, 12, -14, 28, -12, 12, -28, 12))
            .Flat(Outline(1.5f, -5, -19, 5, -19, 3, -2, -3, -2), 0xF2596D).Flat(Circle(0, 5, 4), 0xF2596D),
        Abilities = () => [Ability.Passive(Passives.MoreCriticalHits(Id))],
    };
}
