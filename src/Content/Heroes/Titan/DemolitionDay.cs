using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class DemolitionDay
{
    public static readonly SkillId Id = new("TitanDemolitionDay");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 2500,
        OpenedBy = [Aftershock.Skill],
        Buttons = [Tap(SkillFamilies.Ultimate)],
        Name = new("Demolition Day", "День сноса"),
        About = new("Ultimate: everything must go.", "Суперудар: под снос идёт всё."),
        Icon = new Icon().Shade(Line(24, -29, 2, -6, 5)).Main(Circle(-5, 8, 19)).Ink(Ring(-5, 8, 11, 4, 180, 80))
            .Accent(Star(22, 20, 10, 7, 0.5f)),
        Abilities = () => [],
    };
}
