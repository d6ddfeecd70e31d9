using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class Feast
{
    public static readonly SkillId Id = new("VanguardFeast");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 3100,
        OpenedBy = [Riposte.Skill, LastStand.Skill],
        Buttons = [],
        Name = new("Victory Feast", "Пир победителя"),
        About = new("Some of your blows give back health.", "Некоторые удары возвращают здоровье."),
        Icon = new Icon().Main(Line(2, 4, 20, 22, 8).With(Circle(18, 26, 5.5f)).With(Circle(25, 19, 5.5f)))
            .Flat(Oval(-7, -7, 20, 17).Turned(40, new(-7, -7)), 0xC76A3A).Flat(Oval(-11, -12, 6, 4).Turned(40, new(-11, -12)), 0xE9A26B),
        Abilities = () => [Ability.Passive(Passives.HealingBlows(Id))],
    };
}
