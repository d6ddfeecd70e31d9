namespace Arena.Game.Levels.Tactics;

/// <summary>The configuration sets that kinds of enemies share.</summary>
public sealed class MovementTacticConfigsPreset : AuthoredAsset
{
    public IReadOnlyList<MovementTacticConfigSet> ConfigSet { get; set; } = [];

    public MovementTacticConfigSet? GetSettings(MovementTacticConfigId id) => ConfigSet.FirstOrDefault(set => set.Key == id.Value);
}
