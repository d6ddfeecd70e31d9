namespace Arena.Content.Heroes.Comet;

public static class HeatHaze
{
    public static readonly SkillId Id = new("CometHeatHaze");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 4500,
        OpenedBy = [SparksFly.Skill],
        Buttons = [],
        Name = new("Heat Haze", "Марево"),
        About = new("Now and then a blow hits nothing but warm air.", "Иногда удар попадает лишь в тёплый воздух."),
        Icon = new Icon().Main(Wave(-17)).Main(Wave(0)).Accent(Wave(17)),
        Abilities = () => [Passives.Counter(Id, CounterReactionSkills.Slip(), CounterRules.CanEvade)],
        Demo = new() { Enemies = [new(0, 1.4f)], EnemyStrikes = true, Inputs = [], Seconds = 4.8f },
    };

    private static Shape Wave(float y) => new Shape().Move(-28, y + 3).Bend(-18, y - 13, -6, y - 2).Bend(8, y + 10, 22, y - 7)
        .Line(28, y - 2).Bend(12, y + 20, -8, y + 6).Bend(-18, y - 2, -23, y + 8).Close();
}
