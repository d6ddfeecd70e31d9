namespace Arena.Game.Levels.Spawning;

/// <summary>Names a place in a level where units appear.</summary>
public sealed class SpawnPointId(string? value) : EntityId<SpawnPointId>(value)
{
    public static explicit operator SpawnPointId(string? text) => new(text);
}
