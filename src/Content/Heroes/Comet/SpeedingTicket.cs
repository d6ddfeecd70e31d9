using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Comet;

public static class SpeedingTicket
{
    public static readonly SkillId Id = new("CometSpeedingTicket");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 900,
        OpenedBy = [SoftLanding.Skill],
        Buttons = [Tap(SkillFamilies.Attack, 3)],
        Name = new("Speeding Ticket", "Штраф за скорость"),
        About = new("Five blows in the time of three. Pay later.", "Пять ударов за время трёх. Оплата потом."),
        Icon = new Icon().Main(new Shape().Move(-28, 16).Bend(-28, -22, 0, -22).Bend(28, -22, 28, 16).Close())
            .Ink(Line(0, 10, 15, -10, 4)).Ink(Circle(0, 10, 5)).Flat(Ring(0, 12, 24, 5, 290, 65), 0xF2596D),
        Abilities = () => [Ability.Combo(Model())],

        // Fast fingers press twice during the first one-two, and only one of those presses counts.
        Demo = new() { Inputs = [Tap(SkillFamilies.Attack, 4)] },
    };

    /// <summary>The clip of a one-two hits twice, so it also delivers the cross that follows it here.</summary>
    private static AttackSkillModel Model() => Combos.OfHero(
        "speeding", Light(Move.OneTwo, 5), Light(Move.Cross, 5), Light(Move.OneTwo, 5), Light(Move.Cross, 5), Finisher(Move.HighKick, 12));
}
