using Arena.Game.Skills.Heroes.Evade;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Heroes.ButtonPress;
using static Arena.Engine.Interface.Vectors.Shapes;

namespace Arena.Content.Heroes.Jester;

public static class BananaPeel
{
    public static readonly SkillId Id = new("JesterBananaPeel");

    public static readonly SkillDefinition Skill = new()
    {
        Id = Id,
        Price = 250,
        OpenedBy = [UpYouGo.Skill],
        Buttons = [Tap(Controls.Evade)],
        Name = new("Banana Peel", "Банановая кожура"),
        About = new("Dodge towards an enemy and his legs leave without him.", "Увернись в сторону врага, и его ноги уйдут без него."),
        Icon = new Icon()
            .Accent(new Shape().Move(-4, -26).Line(5, -26).Bend(6, -14, 12, -4).Bend(22, 8, 29, 8).Bend(20, 22, 6, 10)
                .Bend(6, 22, 0, 28).Bend(-8, 20, -5, 10).Bend(-18, 22, -29, 10).Bend(-18, 8, -10, -6).Bend(-4, -16, -4, -26).Close())
            .Ink(Box(-3, -29, 7, 6, 1)),
        Abilities = () => [Ability.Evade(Model())],
    };

    /// <summary>
    /// Only with somebody in the way whose legs can be taken away, which a brute's can't. Otherwise the ordinary dodge takes over.
    /// </summary>
    private static EvadeSkillModel Model()
    {
        var evade = Evades.OfHero(9.5f);
        evade.Key = "banana peel";
        evade.SearchConfig = Searches.SomebodyInTheWay(3).Without(DamageChains.Stubborn, DamageChains.Unshakable);
        evade.AngleEvasions = []; // he also turns round to dive at an enemy behind him
        evade.ForwardEvadeTargetAnimation = Play(Move.EvadeForward);
        evade.ForwardEvadeTargetReaction = Special(Move.EvadeForward, 9, Outcomes.Trip());
        return evade;
    }
}
