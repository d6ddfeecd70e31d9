using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class StandingOvation
{
    public static readonly SkillId Id = new("JesterStandingOvation");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1100,
        OpenedBy = [PartyPopper.Skill],
        Buttons = [Tap(SkillFamilies.Ultimate)],
        Name = new("Standing Ovation", "Овация"),
        About = new("Ultimate: the full programme. Nobody stays in his seat.", "Суперудар: вся программа сразу. Усидеть не сможет никто."),
        Icon = new Icon().Accent(Star(0, -5, 23, 5, 0.48f)).Main(Star(-21, 19, 10, 5, 0.48f)).Main(Star(21, 19, 10, 5, 0.48f)),
        Abilities = () => [],
    };
}
