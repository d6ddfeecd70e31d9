using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Content.Skills.Ultimates;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

/// <summary>Three blows on the floor, each felt further away than the last.</summary>
public static class DemolitionDay
{
    public static readonly SkillId Id = new("TitanDemolitionDay");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 800,
        OpenedBy = [Aftershock.Skill],
        Buttons = [Tap(SkillFamilies.Ultimate)],
        Name = new("Demolition Day", "День сноса"),
        About = new("Ultimate: everything must go.", "Суперудар: под снос идёт всё."),
        Icon = new Icon().Shade(Line(24, -29, 2, -6, 5)).Main(Circle(-5, 8, 19)).Ink(Ring(-5, 8, 11, 4, 180, 80))
            .Accent(Star(22, 20, 10, 7, 0.5f)),
        Abilities = () => Ultimates.Of(
            Id,
            Opener(Move.DemolitionRoar),
            Heavy(Move.DemolitionPound, 34).Around(2, ahead: 0.5f),
            Heavy(Move.DemolitionPound, 40).Around(2.6f, ahead: 0.5f),
            Finale(Move.DemolitionLeap, 260).Around(4)),
        Demo = Ultimates.Demo,
        CutIn = new(Move.DemolitionRoar) { Side = 70, Height = 2.6f, Distance = 5.6f },
    };
}
