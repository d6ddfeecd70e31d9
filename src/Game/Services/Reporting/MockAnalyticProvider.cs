namespace Arena.Game.Services.Reporting;

/// <summary>Knows nothing about the player.</summary>
public sealed class MockAnalyticProvider : IAnalyticProvider
{
    public int CurrentLevelNumber => 0;
    public ICharactersProvider? CharactersProvider => null;

    public Dictionary<string, object?> GetDefaultStatistic() => [];
}
