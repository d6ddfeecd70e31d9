using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class Drumroll
{
    public static readonly SkillId Id = new("JesterDrumroll");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1100,
        OpenedBy = [Encore.Skill],
        Buttons = [],
        Name = new("Drum Roll", "Барабанная дробь"),
        About = new("Whoever you send up knocks his neighbours off their feet.", "Взлетевший враг сбивает с ног всех, кто стоял рядом."),
        Icon = new Icon().Flat(Outline(3, -24, -2, 24, -2, 20, 25, -20, 25), 0xF2596D)
            .Accent(Outline(1, -12, 0, -4, 24, 4, 0, 12, 24, 15, 24, 4, 8, -4, 25, -15, 2)).Main(Oval(0, -3, 25, 8))
            .Shade(Line(-26, -27, -4, -6, 5)).Shade(Line(26, -27, 4, -6, 5)),
        Abilities = () => [Ability.Passive(Passives.ShockWaves(Id))],
        Demo = new()
        {
            Enemies = [new(0, 1.5f), new(-2, -0.9f), new(0.5f, -2.2f)], Needs = [UpYouGo.Skill], Inputs = [Tap(Controls.Power)],
        },
    };
}
