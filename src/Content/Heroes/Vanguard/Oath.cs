using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class Oath
{
    public static readonly SkillId Id = new("VanguardOath");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 5700,
        OpenedBy = [Feast.Skill, Accolade.Skill],
        Buttons = [],
        Name = new("The Oath", "Клятва"),
        About = new("You hit harder, always. It was in the small print.", "Ты всегда бьёшь сильнее. Так написано мелким шрифтом."),
        Icon = new Icon().Main(Box(-18, -24, 36, 48, 2)).Shade(Box(-25, -28, 50, 10, 5)).Shade(Box(-25, 18, 50, 10, 5))
            .Ink(Box(-11, -12, 22, 3)).Ink(Box(-11, -4, 22, 3)).Flat(Circle(6, 9, 7), 0xF2596D),
        Abilities = () => [Ability.Passive(Passives.HarderBlows(Id))],
    };
}
