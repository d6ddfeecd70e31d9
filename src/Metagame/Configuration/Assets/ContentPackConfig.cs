namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class ContentPackSetConfig : ListAsset<ContentPackConfig>;

public sealed class ContentPackConfig
{
    public required ContentPackId Id { get; set; }

    /// <summary>The pack gives everything in it, whatever the counts, rarities and weights.</summary>
    public bool DropAll { get; set; }

    // A pack that gives everything may leave these two out, and what is left out is read as null.
    public List<ContentPackDropCountConfig> DropCountSet { get; set => field = value ?? []; } = [];
    public List<ContentPackDropRarityConfig> DropRaritySet { get; set => field = value ?? []; } = [];

    /// <summary>One entry for each rarity.</summary>
    public List<ContentPackDropConfig> DropSet { get; set; } = [];
}

public sealed class ContentPackDropCountConfig
{
    public int Count { get; set; }
    public int Weight { get; set; }
}

public sealed class ContentPackDropRarityConfig
{
    public Rarity Rarity { get; set; }
    public int Weight { get; set; }
}

public sealed class ContentPackDropConfig
{
    public Rarity Rarity { get; set; }
    public List<ContentDropData> ContentDrop { get; set; } = [];
}
