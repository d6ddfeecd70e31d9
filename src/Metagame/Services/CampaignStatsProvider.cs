/*
 * Reads and raises the number of levels in the session, which is kept in the game state, so each
 * increase saves the game.
 */
namespace Arena.Common.Metagame.Services;

public sealed class CampaignStatsProvider(IGameStateStorage gameStateStorage) : ICampaignStatsProvider
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);

    public int GetLevelInSession() => _gameStateStorage.Get().CampaignStats.LevelInSession;

    public void IncrementLevelInSession() =>
        _gameStateStorage.Change(game => { game.State.CampaignStats.LevelInSession++; });
}
