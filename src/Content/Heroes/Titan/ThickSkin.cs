using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class ThickSkin
{
    public static readonly SkillId Id = new("TitanThickSkin");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2300,
        OpenedBy = [HeavyHands.Skill],
        Buttons = [],
        Name = new("Thick Skin", "Толстокожий"),
        About = new("Now and then a blow simply fails to impress you.", "Иногда удар просто не производит на тебя впечатления."),
        Icon = new Icon().Flat(Box(-27, -22, 30, 14, 2), 0xE07B4A).Flat(Box(6, -22, 21, 14, 2), 0xC76A3A)
            .Flat(Box(-27, -5, 15, 14, 2), 0xC76A3A).Flat(Box(-9, -5, 36, 14, 2), 0xE07B4A).Flat(Box(-27, 12, 33, 14, 2), 0xE07B4A)
            .Flat(Box(9, 12, 18, 14, 2), 0xC76A3A),
        Abilities = () => [Passives.Counter(Id, CounterRules.BlockingAnswer(), CounterRules.CanBlock)],
        Demo = new() { Enemies = [new(0, 1.4f)], EnemyStrikes = true, Inputs = [], Seconds = 4.5f },
    };
}
