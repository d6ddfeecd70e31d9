namespace Arena.Game.Levels.Stage;

/// <summary>Marks a place in a level scene. It has no behaviour.</summary>
public sealed class LevelStageSpawnPosition : Component;
