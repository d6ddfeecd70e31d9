using Arena.Common.Metagame.Configuration;
using Arena.Common.Metagame.Core;
using Arena.Common.Metagame.Entities;
using Arena.Game.Levels;

namespace Arena.Game.Units.Stats;

/// <summary>A hero is worth what its character has reached.</summary>
public sealed class PlayerUnitLevelStatsProvider(Character character) : IUnitLevelStatsProvider
{
    public int GetLevel() => character.Level.Value;
    public IReadOnlyList<Stat> GetStats() => character.Stats;
}
