using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class ZipKick
{
    public static readonly SkillId Id = new("LynxZipKick");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 100,
        OpenedBy = [],
        Buttons = [Tap(Controls.Gadget)],
        Name = new("Zip Kick", "Пинок с доставкой"),
        About = new("Shoot a line, follow it, arrive boots first.", "Выстрели тросом и лети следом, сапогами вперёд."),
        Icon = new Icon().Shade(Line(-29, -28, -4, -6, 5)).Main(Outline(1.5f, -10, -16, 8, -18, 11, 1, 25, 7, 28, 16, 27, 20, -8, 20))
            .Accent(Outline(1.5f, -11, -17, 9, -19, 10, -12, -10, -11)),
        Abilities = () => [],
    };
}
