namespace Arena.Game.Levels.Tactics;

/// <summary>Stands there and watches.</summary>
public sealed record IdleTacticConfig : AbstractBaseTacticConfig;
