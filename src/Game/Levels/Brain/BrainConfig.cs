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

/// <summary>The game's default brain configuration, with the names of all groups.</summary>
public sealed class BotGroupsList : BrainConfig
{
    public IReadOnlyList<string> GroupNames { get; set; } = [];
}

public sealed record BotGroupConfig : IBotGroupConfig
{
    public BotGroupId GroupId { get; init; }
    public int Priority { get; init; }
    public int MaxAttackers { get; init; }
    public float TokenCooldown { get; init; }
    public float TakeBackTokenCooldown { get; init; }
}
