using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class JugglingAct
{
    public static readonly SkillId Id = new("JesterJugglingAct");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 280,
        OpenedBy = [UpYouGo.Skill],
        Buttons = [Tap(Controls.Power, 3)],
        Name = new("Juggling Act", "Жонглёр"),
        About = new("Jump after him and keep him up there, blow by blow.", "Прыгни следом и не давай ему упасть."),
        Icon = new Icon().Shade(Ring(0, 10, 22, 4, 190, 160)).Flat(Circle(-20, 4, 9), 0xF2596D).Accent(Circle(0, -18, 9))
            .Flat(Circle(20, 4, 9), 0x17A3AE).Main(Outline(3, -28, 18, -10, 18, -12, 27, -26, 27))
            .Main(Outline(3, 28, 18, 10, 18, 12, 27, 26, 27)),
        Abilities = () => [],
    };
}
