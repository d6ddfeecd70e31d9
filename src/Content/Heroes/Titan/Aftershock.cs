using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class Aftershock
{
    public static readonly SkillId Id = new("TitanAftershock");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 800,
        OpenedBy = [KnockKnock.Skill],
        Buttons = [],
        Name = new("Aftershock", "Соседи снизу"),
        About = new("Knock Knock now wakes the neighbours, too.", "Теперь «Тук-тук» будит и тех, кто стоял рядом."),
        Icon = new Icon().Main(Circle(0, -18, 9)).Main(Ring(0, -18, 20, 6, 25, 130)).Shade(Ring(0, -18, 32, 6, 35, 110))
            .Accent(Ring(0, -18, 44, 6, 50, 80)),
        Abilities = () => [Ability.Passive(Passives.ShockWaves(Id))],
        Demo = new()
        {
            Enemies = [new(0, 2.3f), new(-2.6f, -0.6f), new(0.6f, -2.3f)], Needs = [KnockKnock.Skill], Inputs = [Hold(Controls.Power)],
        },
    };
}
