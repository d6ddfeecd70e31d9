using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Content.Interface.Kit.Icons.IconShapes;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class Encore
{
    public static readonly SkillId Id = new("JesterEncore");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 420,
        OpenedBy = [JugglingAct.Skill],
        Buttons = [Tap(SkillFamilies.Attack, 4)],
        Name = new("Encore", "На бис"),
        About = new("The crowd wants more: a fourth blow joins your combo.", "Публика просит ещё: четвёртый удар в серии."),
        Icon = new Icon().Main(Box(-5, 0, 10, 27, 4).Turned(35, new(0, 0))).Shade(Circle(9, -11, 15)).Ink(Line(-1, -20, 19, -2, 2.5f))
            .Ink(Line(-4, -12, 11, 2, 2.5f)).Ink(Line(8, -25, 23, -11, 2.5f)),
        Abilities = () => [Ability.Combo(Model())],
    };

    private static AttackSkillModel Model() => Combos.OfHero(
        "encore", Light(Move.SideKick, 8), Light(Move.Palm, 8), Heavy(Move.WheelKick, 12), Finisher(Move.SomersaultKick, 18));
}
