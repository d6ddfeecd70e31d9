using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class LastLaugh
{
    public static readonly SkillId Id = new("JesterLastLaugh");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2200,
        OpenedBy = [Punchline.Skill, CurtainCall.Skill],
        Buttons = [],
        Name = new("Last Laugh", "Смеётся последний"),
        About = new(
            "Below a third of your health, your power grows much faster.", "Когда здоровья меньше трети, сила копится гораздо быстрее."),
        Icon = new Icon().Accent(Circle(0, 0, 26)).Ink(Ring(-10, -5, 5, 3.5f, 180, 180)).Ink(Ring(10, -5, 5, 3.5f, 180, 180))
            .Ink(new Shape().Move(-15, 4).Line(15, 4).Bend(13, 20, 0, 20).Bend(-13, 20, -15, 4).Close()),
        Abilities = () => [Ability.Passive(Passives.PowerFromPain(Id))],
    };
}
