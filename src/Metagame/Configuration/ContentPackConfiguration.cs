using Arena.Common.Metagame.Configuration.Assets;

namespace Arena.Common.Metagame.Configuration;

public sealed class ContentPackConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationFacade(gameConfigProvider), IContentPackConfiguration
{
    public bool ShouldDropAll(ContentPackId contentPackId) => Find(contentPackId).DropAll;

    public int GetDropCount(ContentPackId contentPackId, IRandomService randomService) =>
        Find(contentPackId).DropCountSet.SelectWeightedRandom(entry => entry.Weight, randomService).Count;

    public Rarity GetDropRarity(ContentPackId contentPackId, IRandomService randomService) =>
        Find(contentPackId).DropRaritySet.SelectWeightedRandom(entry => entry.Weight, randomService).Rarity;

    public IReadOnlyList<(ContentDropData Drop, Rarity Rarity)> GetContentDrop(ContentPackId contentPackId) =>
        [.. GetAllDrops(contentPackId).Where(entry => IsVisible(entry.Drop))];

    public IReadOnlyList<ContentDropData> GetContentDrop(ContentPackId contentPackId, Rarity rarity) =>
        [.. Find(contentPackId).DropSet.GetSingle(entry => entry.Rarity == rarity, "with rarity", rarity).ContentDrop.Where(IsVisible)];

    public IReadOnlyList<(ContentDropData Drop, Rarity Rarity)> GetHiddenDrop(ContentPackId contentPackId) =>
        ShouldDropAll(contentPackId) ? [.. GetAllDrops(contentPackId).Where(entry => !IsVisible(entry.Drop))] : [];

    private IEnumerable<(ContentDropData Drop, Rarity Rarity)> GetAllDrops(ContentPackId contentPackId) =>
        Find(contentPackId).DropSet.SelectMany(entry => entry.ContentDrop, (entry, drop) => (drop, entry.Rarity));

    private bool IsVisible(ContentDropData drop) => Config.IsVisible(drop.Content);

    private ContentPackConfig Find(ContentPackId contentPackId)
    {
        AssertUtils.NotEmpty(contentPackId);
        return Config.ContentPackSet.GetSingle(pack => pack.Id == contentPackId, "with id", contentPackId);
    }
}
