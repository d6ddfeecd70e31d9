using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class LiftOutOfOrder
{
    public static readonly SkillId Id = new("TitanLiftOutOfOrder");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1400,
        OpenedBy = [RushHour.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Lift Out of Order", "Лифт не работает"),
        About = new("Jump very high. Come down on somebody.", "Прыгни очень высоко. Приземлись на кого-нибудь."),
        Icon = new Icon().Shade(Box(-24, -28, 48, 56, 3)).Main(Box(-17, -14, 15, 40, 1)).Main(Box(2, -14, 15, 40, 1))
            .Accent(Outline(1, 0, -26, 9, -17, -9, -17)),
        Abilities = () => [],
    };
}
