using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class LaughingGas
{
    public static readonly SkillId Id = new("JesterLaughingGas");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 480,
        OpenedBy = [BananaPeel.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Laughing Gas", "Веселящий газ"),
        About = new("Fun from a bottle. Nobody laughs for long.", "Веселье из бутылки. Смеются недолго."),
        Icon = new Icon().Main(Outline(4, -7, -28, 7, -28, 7, -8, 24, 22, 18, 28, -18, 28, -24, 22, -7, -8))
            .Flat(Outline(3, -12, 6, 12, 6, 20, 23, -20, 23), 0x62B834).Ink(Box(-10, -30, 20, 5, 2)).Flat(Circle(-4, 15, 3.5f), 0xD6F5B8)
            .Flat(Circle(6, 11, 2.5f), 0xD6F5B8),
        Abilities = () => [],
    };
}
