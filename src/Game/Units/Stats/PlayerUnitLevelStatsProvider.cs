using Arena.Common.Metagame.Entities;

namespace Arena.Game.Units.Stats;

/// <summary>A hero is worth what its character has reached.</summary>
public sealed class PlayerUnitLevelStatsProvider(Character character) : IUnitLevelStatsProvider
{
    public int GetLevel() => character.Level.Value;
    public IReadOnlyList<Stat> GetStats() => character.Stats;
}
