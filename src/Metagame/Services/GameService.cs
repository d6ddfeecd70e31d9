/*
 * Creates the first saved game and gives access to an existing one. CreateGame fills a new state
 * from the player's data and the configuration, applies the start pack to it in memory and saves
 * at the end. From then on IsGameCreated is true and Get wraps the stored state.
 */
using Arena.Common.Metagame.Entities;

namespace Arena.Common.Metagame.Services;

public sealed class GameService(
    IGameStateStorage gameStateStorage,
    IContentModel contentModel,
    IGameConfiguration gameConfiguration,
    IContentPackConfiguration contentPackConfiguration,
    ICharacterUnlockConfiguration characterUnlockConfiguration,
    IRandomService randomService,
    ICharacterConfiguration characterConfiguration) : IGameService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.NotNull(gameStateStorage);
    private readonly IContentModel _contentModel = AssertUtils.NotNull(contentModel);
    private readonly IGameConfiguration _gameConfiguration = AssertUtils.NotNull(gameConfiguration);
    private readonly IContentPackConfiguration _contentPackConfiguration = AssertUtils.NotNull(contentPackConfiguration);
    private readonly ICharacterUnlockConfiguration _characterUnlockConfiguration =
        AssertUtils.NotNull(characterUnlockConfiguration);
    private readonly IRandomService _randomService = AssertUtils.NotNull(randomService);
    private readonly ICharacterConfiguration _characterConfiguration = AssertUtils.NotNull(characterConfiguration);

    public bool IsGameCreated() => _gameStateStorage.IsStateExists();

    /// <summary>
    /// Check IsGameCreated first where a game may be missing, since this throws instead of creating
    /// one.
    /// </summary>
    public Game Get() =>
        IsGameCreated()
            ? new(_gameStateStorage.Get())
            : throw new InvalidOperationException("The game is not created");

    public Game CreateGame(CreateGameData data)
    {
        AssertUtils.NotNull(data);
        // The state is built by hand because Change starts from a stored one, which a new player
        // lacks.
        var game = new Game(new GameState
        {
            ABTestGroup = data.ABTestGroup,
            ApplicationStore = data.ApplicationStore,
            DeviceId = data.DeviceId,
            ClientVersion = data.ClientVersion,
            Player = new() { Country = data.Country, Nickname = data.Nickname },
            CharacterUnlock = new() { UnlockSequence = _characterUnlockConfiguration.GetUnlockSequence() },
        });
        var pack = new StartPack(_gameConfiguration, _contentPackConfiguration, _characterConfiguration, _randomService);
        // The contents go into the unsaved game, so the same model serves here as for later
        // rewards.
        _contentModel.ApplyContent(game, pack.DropContent());
        // What the pack holds back as hidden waits among the contents not yet consumed, like a
        // chest drop. A null or empty result is skipped.
        if (pack.DropHiddenPart() is { IsEmpty: false } rest) game.NotConsumedContent.AddChestDropResult(rest);
        // The only save, placed last: a failure in any step above stores no half-made game.
        _gameStateStorage.Save(game.State);
        return game;
    }
}
