using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Lynx;

public static class FourPaws
{
    public static readonly SkillId Id = new("LynxFourPaws");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 380,
        OpenedBy = [CatAndMouse.Skill],
        Buttons = [Tap(SkillFamilies.Attack, 4)],
        Name = new("On All Fours", "На все четыре"),
        About = new(
            "A fourth blow takes the legs from under everybody. Cats never stop at three.",
            "Четвёртый удар сбивает с ног всех вокруг. Кошки на трёх не останавливаются."),
        Icon = new Icon().Main(Oval(0, 12, 16, 13)).Main(Oval(-21, -4, 6.5f, 8.5f)).Main(Oval(-8, -18, 7, 9.5f))
            .Main(Oval(8, -18, 7, 9.5f)).Main(Oval(21, -4, 6.5f, 8.5f)),
        Abilities = () => [Ability.Combo(Model())],
        Demo = new() { Enemies = [new(0, 2), new(1.3f, 1.7f), new(-1.2f, 1.3f)] },
    };

    private static AttackSkillModel Model() => Combos.OfHero(
        "four paws", Light(Move.Jab, 6), Light(Move.Cross, 9), Heavy(Move.Knee, 14),
        Sweep());

    /// <summary>Everybody round him loses his footing, and drops where he stands.</summary>
    private static DamageObject Sweep()
    {
        var sweep = Finisher(Move.Sweep, 16).Around(1.5f).Sounding(Sfx.HitKick);
        sweep.Reactions = Outcomes.Slam();
        return sweep;
    }
}
