using Arena.Game.Levels.Spawning;

namespace Arena.Game.Cameras;

/// <summary>From here the lobby is seen when the hero stands at a spawn point.</summary>
public sealed class LobbyCameraPosition : Component
{
    public SpawnPointId Id { get; set; } = new("");
}
