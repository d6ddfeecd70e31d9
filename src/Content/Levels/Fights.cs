using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;
using Arena.Game.Levels.Waves;
using Arena.Game.Units;

namespace Arena.Content.Levels;

/// <summary>Words to write fights with: <c>Wave(0.5f, From(North, "Thug"), From(East, "Hood").After(2))</c>.</summary>
internal sealed class Fights(IReadOnlyList<UnitPreset> enemies)
{
    public static LevelScheme Fight(string name, IBrainConfig turns, params IReadOnlyList<WaveConfig> waves) => new()
    {
        AssetName = name,
        Phases = [new WavesPhaseConfig(waves)],
        PlayerSpawnPoint = Places.Hero,
        BrainConfig = turns,
        CanBeSelectedForNewCharacters = true,
    };

    /// <param name="when">Comes when so much of those before it is beaten.</param>
    /// <param name="units">One for each enemy.</param>
    public static WaveConfig Wave(float when, params IReadOnlyList<WaveUnitConfig> units) => new() { SpawnNextCondition = when, Units = units };

    /// <summary>They stand there when the hero arrives.</summary>
    public static WaveConfig Waiting(params IReadOnlyList<WaveUnitConfig> units) => new() { InstantSpawnOnPoints = true, Units = units };

    public WaveUnitConfig From(SpawnPointId place, string enemy) => new()
    {
        SpawnPoint = place,
        Preset = enemies.FirstOrDefault(preset => preset.AssetName == enemy) ?? throw new KeyNotFoundException($"There is no enemy '{enemy}'."),
    };

    /// <summary>Whoever may come.</summary>
    public static WaveUnitConfig Somebody(SpawnPointId place, RandomEnemyType type = RandomEnemyType.RandomAll) => new() { SpawnPoint = place, RandomType = type };
}

internal static class WaveUnitExtensions
{
    /// <summary>He comes later, or as soon as somebody falls.</summary>
    public static WaveUnitConfig After(this WaveUnitConfig unit, float seconds) => unit with { SpawnDelay = seconds, InterruptDelay = true };
}
