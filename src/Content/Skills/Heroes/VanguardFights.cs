using static Arena.Content.Combat.Hits;
using static Arena.Content.Progress.Skills.VanguardSkills;

namespace Arena.Content.Skills.Heroes;

/// <summary>The shield opens, the fist follows, and the knee begs your pardon.</summary>
internal static class VanguardFights
{
    public static HeroSkills Create() =>
        new HeroSkills(Combos.OfHero("manners", 0.17f, Light("jab", 9), Light("cross", 10), Finisher("knee", 16)), Evades.OfHero(7.5f))
            .Obtained(ByTheBook,
                Combos.OfHero("by the book", 0.17f, Light("jab", 9), Light("cross", 10), Heavy("hook", 12), Finisher("back kick", 18)))
            .Obtained(NotToday, CounterRules.BlockingAnswer(), CounterRules.CanBlock)
            .Obtained(Riposte, CounterReactionSkills.StrikeBack(Heavy("hook", 14)), CounterRules.CanStrikeBack)
            .Obtained(Feast, Passives.HealingBlows(Feast))
            .Obtained(Oath, Passives.HarderBlows(Oath));
}
