using Arena.Content.Combat;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Progress.Skills.CometSkills;

namespace Arena.Content.Skills.Heroes;

/// <summary>Light blows, and so many of them that nobody counts.</summary>
internal static class CometFights
{
    public static HeroSkills Create() =>
        new HeroSkills(Combos.OfHero("express", 0.09f, Light("jab", 6), Light("cross", 7), Finisher("knee", 12)), Evades.OfHero(10.5f))
            .Obtained(SpeedingTicket, Combos.OfHero(
                "speeding", 0.07f, Light("jab", 6), Light("cross", 6), Light("jab", 6), Light("knee", 8), Finisher("high kick", 14)))
            .Obtained(Afterburner, Passives.PowerFromCombos(Afterburner))
            .Obtained(HeatHaze, Passives.Answer(HeatHaze, CounterRules.Evade, CounterRules.CanEvade))
            .Obtained(HotHands, Passives.HarderBlows(HotHands));
}
