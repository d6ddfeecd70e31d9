using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class NineLives
{
    public static readonly SkillId Id = new("LynxNineLives");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1500,
        OpenedBy = [KneeToMeetYou.Skill, ReturnToSender.Skill],
        Buttons = [],
        Name = new("Nine Lives", "Девять жизней"),
        About = new(
            "Below a third of your health, your power grows much faster.", "Когда здоровья меньше трети, сила копится гораздо быстрее."),
        Icon = new Icon().Main(Outline(2, -21, -8, -22, -30, -6, -20).With(Outline(2, 21, -8, 22, -30, 6, -20)))
            .Flat(new Shape().Move(0, 27).Curve(-36, 4, -28, -22, -11, -20).Bend(-3, -19, 0, -11).Bend(3, -19, 11, -20)
                .Curve(28, -22, 36, 4, 0, 27).Close(), 0xF2596D).Ink(Circle(-9, 0, 3)).Ink(Circle(9, 0, 3)),
        Abilities = () => [Ability.Passive(Passives.PowerFromPain(Id, bonus: 0.75f))],
    };
}
