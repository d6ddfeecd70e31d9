using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class ReturnToSender
{
    public static readonly SkillId Id = new("LynxReturnToSender");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1300,
        OpenedBy = [Catastrophe.Skill, Chandelier.Skill],
        Buttons = [Hold(SkillFamilies.Ultimate)],
        Name = new("Return to Sender", "Вернуть отправителю"),
        About = new("Finisher: pull him in, send him back. Postage paid.", "Добивание: подтяни и отправь обратно. Доставка оплачена."),
        Icon = new Icon().Main(Box(-27, -17, 54, 38, 3)).Shade(Outline(2, -27, -17, 27, -17, 0, 6)).Accent(Circle(0, 4, 7)),
        Abilities = () => [],
    };
}
