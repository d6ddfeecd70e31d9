namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class ChestSetConfig : ListAsset<ChestConfig>;

public sealed class ChestConfig
{
    public required ChestId Id { get; set; }
    public required ContentPackId ContentPackId { get; set; }
}

/// <summary>In rising order of levels.</summary>
public sealed class WelcomeChestSetConfig : ListAsset<WelcomeChestConfig>;

public sealed class WelcomeChestConfig
{
    /// <summary>From this level on.</summary>
    public int CampaignLevel { get; set; }

    public required ChestId ChestId { get; set; }
}

/// <summary>In rising order of levels.</summary>
public sealed class GoldenChestSetConfig : ListAsset<GoldenChestConfig>;

public sealed class GoldenChestConfig
{
    /// <summary>From this level on.</summary>
    public int CampaignLevel { get; set; }

    public HeroToken OpenPrice { get; set; } = new();
    public required ChestId ChestId { get; set; }
}
