using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Skills.Ultimates;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

/// <summary>Ten blows in a second for those ahead, then an explosion for everybody.</summary>
public static class Supernova
{
    public static readonly SkillId Id = new("CometSupernova");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 1640,
        OpenedBy = [HotPursuit.Skill],
        Buttons = [Tap(SkillFamilies.Ultimate)],
        Name = new("Supernova", "Сверхновая"),
        About = new("Ultimate: blows at the speed of light. Nearly.", "Суперудар со скоростью света. Почти."),
        Icon = new Icon().Accent(Star(0, 0, 30, 12, 0.6f)).Main(Circle(0, 0, 13)).Flat(Circle(0, 0, 7), 0xF2596D),
        Abilities = () => Ultimates.Of(
            Id,
            Opener(Move.NovaIgnition),
            Light(Move.NovaFlurry, 16).Around(1.7f, ahead: 1.2f),
            Finale(Move.NovaBurst, 350).Around(4.4f)),
        Demo = Ultimates.Demo,
        CutIn = new(Move.NovaIgnition) { Side = 70, Height = 2.6f, Distance = 5.6f },
    };
}
