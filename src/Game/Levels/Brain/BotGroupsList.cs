namespace Arena.Game.Levels.Brain;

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
