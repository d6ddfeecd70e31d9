using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Titan;

public static class FourCourses
{
    public static readonly SkillId Id = new("TitanFourCourses");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 600,
        OpenedBy = [GroundRules.Skill],
        Buttons = [Tap(SkillFamilies.Attack, 4)],
        Name = new("Four Courses", "Четыре блюда"),
        About = new("Your combo gets a dessert: a fourth blow.", "В серии появляется десерт: четвёртый удар."),
        Icon = new Icon()
            .Main(Box(-20, -6, 7, 34, 3)
                .With(Outline(2, -27, -28, -23, -28, -22, -14, -19, -14, -18, -28, -15, -28, -14, -14, -11, -14, -10, -28, -6, -28, -8,
                -4, -13, 0, -20, 0, -25, -4)))
            .Main(new Shape().Move(10, -28).Bend(24, -24, 22, 4).Line(17, 4).Line(17, 28).Line(10, 28).Close()),
        Abilities = () => [Ability.Combo(Model())],
        Demo = new() { Enemy = Brute.First },
    };

    private static AttackSkillModel Model() => Combos.OfHero(
        "four courses", Heavy(Move.GutPunch, 9), Heavy(Move.HeadButt, 10), Heavy(Move.Backhand, 13), Finisher(Move.Hammer, 28));
}
