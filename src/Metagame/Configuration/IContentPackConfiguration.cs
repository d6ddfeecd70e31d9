namespace Arena.Common.Metagame.Configuration;

public interface IContentPackConfiguration
{
    bool ShouldDropAll(ContentPackId contentPackId);
    int GetDropCount(ContentPackId contentPackId, IRandomService randomService);
    Rarity GetDropRarity(ContentPackId contentPackId, IRandomService randomService);
    IReadOnlyList<(ContentDropData Drop, Rarity Rarity)> GetContentDrop(ContentPackId contentPackId);
    IReadOnlyList<ContentDropData> GetContentDrop(ContentPackId contentPackId, Rarity rarity);

    /// <summary>What a pack that drops all leaves out, because it is hidden for now.</summary>
    IReadOnlyList<(ContentDropData Drop, Rarity Rarity)> GetHiddenDrop(ContentPackId contentPackId);
}
