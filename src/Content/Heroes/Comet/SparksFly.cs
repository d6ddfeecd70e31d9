using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class SparksFly
{
    public static readonly SkillId Id = new("CometSparksFly");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 200,
        OpenedBy = [SoftLanding.Skill],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Sparks Fly", "Искры из глаз"),
        About = new("Throw sparks. They know the way.", "Бросай искры. Дорогу они знают."),
        Icon = new Icon().Accent(Star(-8, 4, 24, 4, 0.32f)).Main(Star(17, -17, 13, 4, 0.32f)).Main(Star(19, 18, 9, 4, 0.32f)),
        Abilities = () => [Ability.Tap(Controls.Gadget, SparkFan.Model(damage: 3.8f))],
        Demo = new() { Enemies = [new(0.9f, 5.5f), new(-0.2f, 4.5f), new(2, 5)], Seconds = 2, StillAt = 0.5f },
    };
}
