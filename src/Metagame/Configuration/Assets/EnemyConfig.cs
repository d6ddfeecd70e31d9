namespace Arena.Common.Metagame.Configuration.Assets;

public sealed class EnemySetConfig : ListAsset<EnemyConfig>;

public sealed class EnemyConfig
{
    /// <summary>The units that share this entry. Each belongs to one entry only.</summary>
    public List<UnitId> Units { get; set; } = [];

    /// <summary>In rising order of levels.</summary>
    public List<EnemyStatsConfig> StatSet { get; set; } = [];
}

public sealed class EnemyStatsConfig
{
    /// <summary>From this level on.</summary>
    public int CampaignLevel { get; set; }

    public int EnemyLevel { get; set; }
    public List<Stat> Stats { get; set; } = [];
}
