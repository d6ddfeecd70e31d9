namespace Arena.Common.Metagame.Configuration;

public interface IContentPackConfiguration
{
    bool ShouldDropAll(ContentPackId contentPackId);
    int GetDropCount(ContentPackId contentPackId, IRandomService randomService);
    Rarity GetDropRarity(ContentPackId contentPackId, IRandomService randomService);
    IReadOnlyList<(ContentDropData Drop, Rarity Rarity)> GetContentDrop(ContentPackId contentPackId);
    IReadOnlyList<ContentDropData> GetContentDrop(ContentPackId contentPackId, Rarity rarity);

    /// <summary>One of its heroes is hidden for now, and left out of what it drops.</summary>
    bool LacksHero(ContentPackId contentPackId);
}
