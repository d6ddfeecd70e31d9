using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class HotHands
{
    public static readonly SkillId Id = new("CometHotHands");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 6000,
        OpenedBy = [Supernova.Skill, Reentry.Skill],
        Buttons = [],
        Name = new("Hot Hands", "Горячие руки"),
        About = new("Every blow burns a little more.", "Каждый удар обжигает чуть сильнее."),
        Icon = new Icon().Accent(Flame(0, -8, 2.3f)).Main(Box(-17, 2, 34, 24, 8)).Ink(Box(-9, 3, 2.5f, 12)).Ink(Box(-1.2f, 3, 2.5f, 12))
            .Ink(Box(7, 3, 2.5f, 12)).Shade(Box(-17, 15, 24, 9, 4)),
        Abilities = () => [Ability.Passive(Passives.HarderBlows(Id))],
    };
}
