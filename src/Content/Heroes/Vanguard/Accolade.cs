using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Vanguard;

public static class Accolade
{
    public static readonly SkillId Id = new("VanguardAccolade");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 3900,
        OpenedBy = [LastStand.Skill, PlanB.Skill],
        Buttons = [Hold(SkillFamilies.Ultimate)],
        Name = new("Accolade", "Посвящение"),
        About = new("Finisher: a knighting he will never forget.", "Добивание: такое посвящение в рыцари не забывают."),
        Icon = new Icon().Main(Outline(1, -5, -30, 0, -34, 5, -30, 5, 10, -5, 10)).Accent(Box(-15, 8, 30, 7, 2))
            .Shade(Box(-3.5f, 14, 7, 15, 2)).Accent(Star(-19, -12, 9, 4, 0.4f)).Accent(Star(19, -4, 7, 4, 0.4f)),
        Abilities = () => Finishers.Beating(Ceremony(), gap: 0.2f),
        Demo = new() { Enemies = [new(0, 4)], Seconds = 3.2f },
        CutIn = new(Move.FinisherDash) { BetterSide = 1 },
    };

    private static ComboModel Ceremony() => new()
    {
        AssetName = "accolade",
        UseSingleAnimation = true,
        SingleAnimation = Play(Move.Accolade),
        Attacks =
        [
            Heavy(Move.Accolade, 30).Holding(Move.Kneel),
            Light(Move.Accolade, 6).Holding(Move.KneelFlinch),
            Light(Move.Accolade, 6).Holding(Move.KneelFlinch),
            Special(Move.Accolade, 130, Outcomes.Slam()).Last(),
        ],
    };
}
