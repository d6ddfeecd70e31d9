using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class UpYouGo
{
    public static readonly SkillId Id = new("JesterUpYouGo");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 200,
        OpenedBy = [],
        Buttons = [Tap(Controls.Power)],
        Name = new("Up You Go", "Оп-ля!"),
        About = new("Send an enemy into the air. Lovely view.", "Подбрось врага в воздух. Пусть полюбуется видом."),
        Icon = new Icon().Shade(Ring(0, 24, 20, 6, 200, 140)).Main(Outline(1.5f, 0, -29, 17, -9, 7, -9, 7, 14, -7, 14, -7, -9, -17, -9)),
        Abilities = () => [],
    };
}
