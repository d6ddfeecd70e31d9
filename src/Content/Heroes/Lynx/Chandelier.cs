using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class Chandelier
{
    public static readonly SkillId Id = new("LynxChandelier");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 620,
        OpenedBy = [Clothesline.Skill],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Chandelier", "Люстра"),
        About = new(
            "An enemy on the line goes up to the ceiling. The way down is free.",
            "Враг на тросе летит к потолку. Спуск бесплатный."),
        Icon = new Icon().Shade(Box(-2.5f, -29, 5, 26)).Main(Ring(0, -4, 20, 6, 0, 180)).Main(Box(-25, -14, 9, 13, 2))
            .Main(Box(16, -14, 9, 13, 2)).Main(Box(-4.5f, 6, 9, 13, 2)).Accent(Flame(-20.5f, -20, 1)).Accent(Flame(20.5f, -20, 1))
            .Accent(Circle(0, 23, 5)),
        Abilities = () => [],
    };
}
