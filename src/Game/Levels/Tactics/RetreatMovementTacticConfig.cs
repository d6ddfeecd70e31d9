namespace Arena.Game.Levels.Tactics;

/// <summary>Backs away to one side.</summary>
public sealed record RetreatMovementTacticConfig : AbstractBaseTacticConfig
{
    public Vector2 DistanceRange { get; init; }

    /// <summary>Off the line from the target, in degrees.</summary>
    public Vector2 AngleRange { get; init; }
}
