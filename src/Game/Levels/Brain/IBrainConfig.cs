namespace Arena.Game.Levels.Brain;

public interface IBrainConfig
{
    /// <summary>So many enemies may attack at a time, of all groups together.</summary>
    int TokensLimit { get; }

    /// <summary>Seconds between two decisions.</summary>
    float TickRate { get; }

    IReadOnlyList<IBotGroupConfig> GroupConfigs { get; }
}

public interface IBotGroupConfig
{
    BotGroupId GroupId { get; }

    /// <summary>The highest is served first.</summary>
    int Priority { get; }

    int MaxAttackers { get; }

    /// <summary>Seconds after an attack.</summary>
    float TokenCooldown { get; }

    /// <summary>Seconds after an attack that did not come about.</summary>
    float TakeBackTokenCooldown { get; }
}
