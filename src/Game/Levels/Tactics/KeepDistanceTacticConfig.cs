namespace Arena.Game.Levels.Tactics;

/// <summary>Stays in a band round the target.</summary>
public sealed record KeepDistanceTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Shares of the enemy's aggro range.</summary>
    public Vector2 AllowedDistance { get; init; } = new(0.7f, 0.9f);
}
