namespace Arena.Common.Metagame.Entities;

/// <summary>A configured set of contents that gives either everything or a draw.</summary>
public sealed class ContentPack
{
    private readonly IContentPackConfiguration _contentPackConfiguration;
    private readonly IRandomService _randomService;

    public ContentPack(
        ContentPackId id, IContentPackConfiguration contentPackConfiguration, IRandomService randomService)
    {
        AssertUtils.NotEmpty(id);
        Id = id;
        _contentPackConfiguration = AssertUtils.NotNull(contentPackConfiguration);
        _randomService = AssertUtils.NotNull(randomService);
    }

    public ContentPackId Id { get; }

    public IReadOnlyList<ContentItem> DropContent()
    {
        if (!_contentPackConfiguration.ShouldDropAll(Id)) return DrawContent();
        return [.. _contentPackConfiguration.GetContentDrop(Id).Select(entry => ToItem(entry.Drop, entry.Rarity))];
    }

    private List<ContentItem> DrawContent()
    {
        var drawn = new List<ContentItem>();
        var count = _contentPackConfiguration.GetDropCount(Id, _randomService);
        while (drawn.Count < count)
        {
            var rarity = _contentPackConfiguration.GetDropRarity(Id, _randomService);
            var drop = _contentPackConfiguration.GetContentDrop(Id, rarity)
                .Where(drop => !drawn.Exists(item => item.Content.IsMatch(drop.Content)))
                .SelectWeightedRandom(drop => drop.Weight, _randomService);
            drawn.Add(ToItem(drop, rarity));
        }
        return drawn;
    }

    private static ContentItem ToItem(ContentDropData drop, Rarity rarity) =>
        new(drop.Content.Clone(), rarity, hideByDefault: true);
}
