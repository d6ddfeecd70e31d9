using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class HammerThrow
{
    public static readonly SkillId Id = new("TitanHammerThrow");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2300,
        OpenedBy = [LiftOutOfOrder.Skill],
        Buttons = [Hold(Controls.Gadget)],
        Name = new("Hammer Throw", "Метание молота"),
        About = new("Swing an enemy on a chain and let go. Personal best.", "Раскрути врага на цепи и отпусти. Личный рекорд."),
        Icon = new Icon().Shade(Line(-22, 26, 8, -6, 8)).Main(Outline(2, -8, -22, 6, -30, 29, -3, 17, 8)),
        Abilities = () => [],
    };
}
