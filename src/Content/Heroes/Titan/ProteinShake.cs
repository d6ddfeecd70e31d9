using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class ProteinShake
{
    public static readonly SkillId Id = new("TitanProteinShake");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 7200,
        OpenedBy = [Paperwork.Skill],
        Buttons = [],
        Name = new("Protein Shake", "Белковый завтрак"),
        About = new("Some of your blows give back health.", "Некоторые удары возвращают здоровье."),
        Icon = new Icon().Main(Outline(3, -17, -12, 17, -12, 13, 28, -13, 28))
            .Flat(Outline(2, -14, 2, 14, 2, 11.5f, 23, -11.5f, 23), 0xF2596D).Shade(Box(-20, -21, 40, 10, 3))
            .Accent(Line(3, -20, 12, -31, 5)),
        Abilities = () => [Ability.Passive(Passives.HealingBlows(Id))],
    };
}
