namespace Arena.Content.Progress;

/// <summary>When heroes join, and which of them a level makes stronger.</summary>
internal static class HeroUnlocks
{
    /// <summary>Whom the reward of this level makes stronger. A reward must not bring a hero who hasn't joined yet.</summary>
    public static IEnumerable<HeroDefinition> GrowingAfter(int campaignLevel) =>
        HeroGrowth.GrowsAfter(campaignLevel) ? HeroList.All.Where(hero => hero.Growth.PartsUntil < campaignLevel) : [];

    public static CharacterUnlockSequenceConfig UnlockSequence(float partsMultiplier) => new()
    {
        Id = "Standard",
        Sequence = [.. HeroList.All.Skip(1).Select(hero => hero.Growth.ToUnlock(hero.Id, partsMultiplier))],
    };
}
