using static Arena.Content.Combat.Hits;
using static Arena.Content.Progress.Skills.CometSkills;

namespace Arena.Content.Skills.Heroes;

/// <summary>Light blows, and so many of them that nobody counts.</summary>
internal static class CometFights
{
    public static HeroSkills Create() =>
        new HeroSkills(Combos.OfHero("express", 0.09f, Light("jab", 7), Light("cross", 8), Finisher("knee", 15)), Evades.OfHero(10.5f))
            .Obtained(SpeedingTicket, Combos.OfHero(
                "speeding", 0.07f, Light("jab", 7), Light("cross", 7), Light("jab", 7), Light("knee", 9), Finisher("high kick", 16)))
            .Obtained(Afterburner, Passives.PowerFromCombos(Afterburner))
            .Obtained(HeatHaze, CounterReactionSkills.Slip(), CounterRules.CanEvade)
            .Obtained(HotHands, Passives.HarderBlows(HotHands));
}
