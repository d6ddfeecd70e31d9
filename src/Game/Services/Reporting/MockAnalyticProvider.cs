/*
 * Serves Analytics until Initialize runs, and afterwards if no provider was given.
 */
namespace Arena.Game.Services.Reporting;

/// <summary>Adds no default parameters.</summary>
public sealed class MockAnalyticProvider : IAnalyticProvider
{
    public int CurrentLevelNumber => 0;
    public ICharactersProvider? CharactersProvider => null;

    public Dictionary<string, object?> GetDefaultStatistic() => [];
}
