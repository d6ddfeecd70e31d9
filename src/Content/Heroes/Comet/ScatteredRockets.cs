using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class ScatteredRockets
{
    public static readonly SkillId Id = new("CometScatteredRockets");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 5200,
        OpenedBy = [FlareForDrama.Skill, Supernova.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Scattered Rockets", "Местами ракеты"),
        About = new("The forecast says rockets. Umbrellas will not help.", "Прогноз на сегодня. Зонт не поможет."),
        Icon = new Icon().Main(new Shape().Move(0, -30).Bend(13, -18, 10, 12).Line(-10, 12).Bend(-13, -18, 0, -30).Close())
            .Flat(Outline(1, -10, 0, -20, 14, -10, 12), 0xF2596D).Flat(Outline(1, 10, 0, 20, 14, 10, 12), 0xF2596D)
            .Ink(Circle(0, -8, 4.5f)).Accent(Flame(0, 21, 0.9f).Turned(180, new(0, 21))),
        Abilities = () => [],
    };
}
