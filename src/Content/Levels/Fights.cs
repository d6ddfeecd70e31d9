using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Research;
using Arena.Game.Levels.Schemes;
using Arena.Game.Levels.Spawning;
using Arena.Game.Levels.Waves;

namespace Arena.Content.Levels;

/// <summary>Words to write fights with: <c>Wave(0.5f, thug.From(North), hood.From(East).After(2))</c>.</summary>
internal static class Fights
{
    public static LevelScheme Fight(string name, IBrainConfig tokens, params IReadOnlyList<WaveConfig> waves) => new()
    {
        AssetName = name,
        Phases = [new WavesPhaseConfig(waves)],
        PlayerSpawnPoint = SpawnPlaces.Hero,
        BrainConfig = tokens,
        CanBeSelectedForNewCharacters = true,
    };

    public static LevelScheme BossFight(string name, IBrainConfig tokens, params IReadOnlyList<WaveConfig> waves)
    {
        var fight = Fight(name, tokens, waves);
        fight.IsBoss = true;
        fight.CanBeSelectedForNewCharacters = false;
        return fight;
    }

    /// <param name="when">The progress of the earlier waves at which it starts.</param>
    /// <param name="units">One for each enemy.</param>
    public static WaveConfig Wave(float when, params IReadOnlyList<WaveUnitConfig> units) =>
        new() { SpawnNextCondition = when, Units = units };

    /// <summary>They stand there when the hero arrives.</summary>
    public static WaveConfig Waiting(params IReadOnlyList<WaveUnitConfig> units) => new() { InstantSpawnOnPoints = true, Units = units };

    /// <summary>Spawns after a delay, or as soon as an enemy of the wave dies.</summary>
    public static WaveUnitConfig After(this WaveUnitConfig unit, float seconds) =>
        unit with { SpawnDelay = seconds, InterruptDelay = true };
}

/// <summary>A fixed kind of enemy, or a random one of those that are available by then.</summary>
internal readonly record struct Foe(UnitPreset? Preset, RandomEnemyType Draw = RandomEnemyType.RandomAll)
{
    public WaveUnitConfig From(SpawnPointId place) => new() { SpawnPoint = place, Preset = Preset, RandomType = Draw };
}
