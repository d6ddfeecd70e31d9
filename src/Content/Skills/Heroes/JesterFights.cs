using Arena.Game.Skills.Heroes.Evade;
using static Arena.Content.Combat.Hits;
using static Arena.Content.Progress.Skills.JesterSkills;

namespace Arena.Content.Skills.Heroes;

/// <summary>Never on both feet: every blow is a number of its own.</summary>
internal static class JesterFights
{
    public static HeroSkills Create() =>
        new HeroSkills(Combos.OfHero("three rings", 0.16f, Light("side kick", 8), Light("palm", 8), Finisher("somersault kick", 17)),
            Evades.OfHero(9.5f))
            .Obtained(BananaPeel, SlipperyEvade())
            .Obtained(Encore, Combos.OfHero(
                "encore", 0.16f, Light("side kick", 8), Light("palm", 8), Heavy("wheel kick", 11), Finisher("somersault kick", 18)))
            .Obtained(Punchline, Passives.MoreCriticalHits(Punchline))
            .Obtained(LastLaugh, Passives.PowerFromPain(LastLaugh));

    /// <summary>Only with somebody ahead whose legs can be taken away.</summary>
    private static EvadeSkillModel SlipperyEvade()
    {
        var evade = Evades.OfHero(9.5f);
        evade.Key = "banana peel";
        evade.SearchConfig = Searches.SomebodyAhead(3);
        evade.ForwardEvadeTargetAnimation = Play("evade forward");
        evade.ForwardEvadeTargetReaction = Special("evade forward", 4, Outcomes.Slam(), focus: 6);
        return evade;
    }
}
