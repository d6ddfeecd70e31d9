/*
 * Turns a configured pack into items ready to hand out. DropContent asks the configuration whether
 * the pack gives everything; if not, DrawContent picks items one by one at random. Both ways, and
 * HiddenContent too, end in ToItem, which clones the content. The pack keeps no record of past
 * drops, so each call starts anew.
 */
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

    /// <summary>What the pack would drop as well if the configuration did not hide it for now.</summary>
    public IReadOnlyList<ContentItem> HiddenContent => ToItems(_contentPackConfiguration.GetHiddenDrop(Id));

    public IReadOnlyList<ContentItem> DropContent()
    {
        if (!_contentPackConfiguration.ShouldDropAll(Id)) return DrawContent();
        return ToItems(_contentPackConfiguration.GetContentDrop(Id));
    }

    private List<ContentItem> DrawContent()
    {
        var drawn = new List<ContentItem>();
        var count = _contentPackConfiguration.GetDropCount(Id, _randomService);
        // Each pass adds exactly one item, so a count of 3 means three passes, and 0 gives an
        // empty list.
        while (drawn.Count < count)
        {
            // Rarity is drawn again for each item, so one draw can mix rarities.
            var rarity = _contentPackConfiguration.GetDropRarity(Id, _randomService);
            // Contents already drawn are left out before the weights are compared. With weights 1,
            // 1 and 2 and the last one drawn, the other two are left at even odds. IsMatch ignores
            // the level of a skill, so the same skill can't come twice at different levels.
            var drop = _contentPackConfiguration.GetContentDrop(Id, rarity)
                .Where(drop => !drawn.Exists(item => item.Content.IsMatch(drop.Content)))
                .SelectWeightedRandom(drop => drop.Weight, _randomService);
            drawn.Add(ToItem(drop, rarity));
        }
        return drawn;
    }

    private static List<ContentItem> ToItems(IEnumerable<(ContentDropData Drop, Rarity Rarity)> entries) =>
        [.. entries.Select(entry => ToItem(entry.Drop, entry.Rarity))];

    /// <summary>
    /// The configured content serves later drops as well; handing out a clone keeps changes to a
    /// drop away from it.
    /// </summary>
    private static ContentItem ToItem(ContentDropData drop, Rarity rarity) =>
        new(drop.Content.Clone(), rarity, hideByDefault: true);
}
