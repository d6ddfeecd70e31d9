using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class ByTheBook
{
    public static readonly SkillId Id = new("VanguardByTheBook");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 380,
        OpenedBy = [NotToday.Skill],
        Buttons = [Tap(SkillFamilies.Attack, 4)],
        Name = new("By the Book", "По уставу"),
        About = new("Page four: one more blow in your combo.", "Страница четвёртая: ещё один удар в серии."),
        Icon = new Icon().Shade(Outline(2, -29, -16, 0, -10, 29, -16, 29, 20, 0, 26, -29, 20))
            .Main(new Shape().Move(-25, -22).Bend(-10, -24, 0, -14).Line(0, 20).Bend(-10, 12, -25, 14).Close())
            .Main(new Shape().Move(25, -22).Bend(10, -24, 0, -14).Line(0, 20).Bend(10, 12, 25, 14).Close())
            .Accent(Outline(0, 9, -19, 17, -21, 17, -2, 13, -6, 9, -1)),
        Abilities = () => [Ability.Combo(Model())],
    };

    private static AttackSkillModel Model() => Combos.OfHero(
        "by the book", Light(Move.Jab, 8), Light(Move.Cross, 9), Heavy(Move.Hook, 12), Finisher(Move.BackKick, 18));
}
