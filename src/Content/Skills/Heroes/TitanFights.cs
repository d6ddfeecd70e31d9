using static Arena.Content.Combat.Hits;
using static Arena.Content.Progress.Skills.TitanSkills;

namespace Arena.Content.Skills.Heroes;

/// <summary>Few blows, and each is heard next door.</summary>
internal static class TitanFights
{
    public static HeroSkills Create() =>
        new HeroSkills(Combos.OfHero("three courses", 0.22f, Heavy("gut punch", 11), Heavy("backhand", 13), Finisher("hammer", 22)),
            Evades.OfHero(7))
            .Obtained(FourCourses, Combos.OfHero(
                "four courses", 0.22f, Heavy("gut punch", 11), Heavy("head butt", 12), Heavy("backhand", 14), Finisher("hammer", 25)))
            .Obtained(HeavyHands, Passives.HarderBlows(HeavyHands))
            .Obtained(ThickSkin, CounterRules.BlockingAnswer(), CounterRules.CanBlock)
            .Obtained(ProteinShake, Passives.HealingBlows(ProteinShake));
}
