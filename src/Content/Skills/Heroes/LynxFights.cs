using static Arena.Content.Combat.Hits;
using static Arena.Content.Progress.Skills.LynxSkills;

namespace Arena.Content.Skills.Heroes;

/// <summary>Quick hands, and the legs have the last word.</summary>
internal static class LynxFights
{
    public static HeroSkills Create() =>
        new HeroSkills(Combos.OfHero("three paws", 0.13f, Light("jab", 8), Light("hook", 9), Finisher("high kick", 16)), Evades.OfHero(9))
            .Obtained(FourPaws,
                Combos.OfHero("four paws", 0.13f, Light("jab", 8), Light("cross", 8), Heavy("knee", 11), Finisher("back kick", 18)))
            .Obtained(Claws, Passives.MoreCriticalHits(Claws))
            .Obtained(CatAndMouse, CounterReactionSkills.SlipAndStrike(Heavy("knee", 12)), CounterRules.CanEvade)
            .Obtained(NineLives, Passives.PowerFromPain(NineLives));
}
