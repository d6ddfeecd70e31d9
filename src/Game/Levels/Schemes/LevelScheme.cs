using Arena.Game.Levels.Brain;
using Arena.Game.Levels.Spawning;

namespace Arena.Game.Levels.Schemes;

/// <summary>What happens in a level.</summary>
public sealed class LevelScheme : AuthoredAsset
{
    public List<IPhaseConfig> Phases { get; set; } = [];
    public List<IResource> UnitLootSet { get; set; } = [];
    public SpawnPointId PlayerSpawnPoint { get; set; } = new("");

    /// <summary>Null means the game's default.</summary>
    public IBrainConfig? BrainConfig { get; set; }

    public bool IsBoss { get; set; }
    public bool CanBeSelectedForNewCharacters { get; set; }
}

/// <summary>Settings of one phase. Their exact type decides which phase is played.</summary>
public interface IPhaseConfig;
