namespace Arena.Content.Progress;

/// <summary>In the order in which they join.</summary>
internal static class HeroPlans
{
    public static readonly HeroPlan
        Lynx = new(LynxSkills.Tree) { CritChance = 8 },
        Jester = new(JesterSkills.Tree) { PartsFrom = 2, PartsUntil = 5, BornAt = 2, Health = 90, CritChance = 10 },
        Vanguard = new(VanguardSkills.Tree) { PartsFrom = 8, PartsUntil = 15, BornAt = 4, Health = 125, Damage = 0.95f },
        Titan = new(TitanSkills.Tree) { PartsFrom = 18, PartsUntil = 29, BornAt = 7, Health = 145, Damage = 1.15f, CritChance = 3 },
        Comet = new(CometSkills.Tree) { PartsFrom = 32, PartsUntil = 46, BornAt = 11, Health = 90, Damage = 1.05f, CritChance = 12 };

    public static readonly HeroPlan[] All = [Lynx, Jester, Vanguard, Titan, Comet];

    /// <summary>Whom the reward of this level makes stronger. A reward must not bring a hero who hasn't joined yet.</summary>
    public static IEnumerable<HeroPlan> GrowingAfter(int campaignLevel) =>
        HeroPlan.GrowsAfter(campaignLevel) ? All.Where(hero => hero.PartsUntil < campaignLevel) : [];

    public static CharacterUnlockSequenceConfig UnlockSequence(float partsMultiplier) => new()
    {
        Id = "Standard",
        Sequence = [.. All.Skip(1).Select(hero => hero.ToUnlock(partsMultiplier))],
    };
}
