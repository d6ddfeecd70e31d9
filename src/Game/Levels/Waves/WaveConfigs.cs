using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Levels.Waves;

/// <summary>Enemies to be beaten, wave by wave.</summary>
public sealed record WavesPhaseConfig(params IReadOnlyList<WaveConfig> Waves) : IPhaseConfig;

public sealed record WaveConfig
{
    /// <summary>The wave comes when so much of those before it is beaten, from 0 to 1.</summary>
    public float SpawnNextCondition { get; init; }

    /// <summary>Who comes without a delay stands there from the start.</summary>
    public bool InstantSpawnOnPoints { get; init; }

    public IReadOnlyList<WaveUnitConfig> Units { get; init; } = [];
}

/// <summary>One enemy.</summary>
public sealed record WaveUnitConfig
{
    public required SpawnPointId SpawnPoint { get; init; }

    /// <summary>Seconds after the wave has begun.</summary>
    public float SpawnDelay { get; init; }

    /// <summary>He comes at once when another one of the wave falls.</summary>
    public bool InterruptDelay { get; init; }

    /// <summary>Nothing draws one of those that may come.</summary>
    public UnitPreset? Preset { get; init; }

    public RandomEnemyType RandomType { get; init; }
}
