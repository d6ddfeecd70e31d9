namespace Arena.Game.Levels.Brain;

/// <summary>How many enemies attack at a time. The game has one, and a level scheme may bring its own.</summary>
public class BrainConfig : AuthoredAsset, IBrainConfig
{
    public int MaxAttackers { get; set; }
    public float TickRate { get; set; }
    public IReadOnlyList<BotGroupConfig> BaseGroupConfigs { get; set; } = [];

    int IBrainConfig.TokensLimit => MaxAttackers;
    IReadOnlyList<IBotGroupConfig> IBrainConfig.GroupConfigs => BaseGroupConfigs;
}
