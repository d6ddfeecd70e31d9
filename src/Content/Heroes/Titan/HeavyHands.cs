using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class HeavyHands
{
    public static readonly SkillId Id = new("TitanHeavyHands");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1700,
        OpenedBy = [FourCourses.Skill],
        Buttons = [],
        Name = new("Heavy Hands", "Тяжёлая рука"),
        About = new("Every blow weighs more.", "Каждый удар весит больше."),
        Icon = new Icon().Shade(Ring(0, -12, 12, 7, 180, 180)).Main(Outline(5, -16, -12, 16, -12, 27, 26, -27, 26))
            .Ink(Outline(1, -12, 1, -8, 1, -8, 8, -1, 1, 4, 1, -3, 9, 5, 19, 0, 19, -6, 12, -8, 14, -8, 19, -12, 19)),
        Abilities = () => [Ability.Passive(Passives.HarderBlows(Id))],
    };
}
