namespace Arena.Game.Levels.Spawning;

/// <summary>Names a place in a level where units appear.</summary>
public sealed class SpawnPointId(string? value) : EntityId<SpawnPointId>(value)
{
    public new string? Value => base.Value;

    public static explicit operator SpawnPointId(string? text) => new(text);
}
