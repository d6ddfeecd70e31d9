using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class YoYo
{
    public static readonly SkillId Id = new("LynxYoYo");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 380,
        OpenedBy = [ReelIn.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Human Yo-Yo", "Живое йо-йо"),
        About = new(
            "Whirl an enemy around and let go. He was going to visit his friends anyway.",
            "Раскрути врага и отпусти. Он всё равно собирался к друзьям."),
        Icon = new Icon().Shade(Line(12, -30, 6, -6, 4)).Main(Circle(0, 8, 20)).Accent(Circle(0, 8, 10)).Ink(Circle(0, 8, 3.5f)),
        Abilities = () => [],
    };
}
