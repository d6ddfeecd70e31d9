/*
 * Keeps named counters inside the saved game. A name needs no registration: it reads as 0 until
 * its first increment.
 */
namespace Arena.Common.Metagame.Services;

public sealed class InternalStatsProvider(IGameStateStorage gameStateStorage) : IInternalStatsProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);

    public int GetStatValue(string statName)
    {
        AssertUtils.NotEmpty(statName);
        return _gameStateStorage.Get().InternalStats.Data.GetValueOrDefault(statName);
    }

    public void IncrementStatValue(string statName)
    {
        AssertUtils.NotEmpty(statName);
        _gameStateStorage.Change(game =>
        {
            var data = game.State.InternalStats.Data;
            // A missing name counts as 0, so the first call stores 1 and the second 2.
            data[statName] = data.GetValueOrDefault(statName) + 1;
        });
    }
}
