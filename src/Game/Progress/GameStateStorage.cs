using Arena.Common.Metagame.State;
using Arena.Common.Metagame.Utils;
using Arena.Game.Foundation.Storage;

namespace Arena.Game.Progress;

/// <summary>Keeps the saved game among the preferences, as one encrypted text for this installation.</summary>
public sealed class GameStateStorage(
    IDataSerializer dataSerializer, IDeviceIdProvider deviceIdProvider, IEncryptedPreferences preferences) : IGameStateStorage
{
    private const string UnreadableSuffix = "_unreadable";

    private readonly IDataSerializer _dataSerializer = AssertUtils.NotNull(dataSerializer);
    private readonly IDeviceIdProvider _deviceIdProvider = AssertUtils.NotNull(deviceIdProvider);
    private readonly IEncryptedPreferences _preferences = AssertUtils.NotNull(preferences);
    private GameState? _gameState;

    private string Key => "GameState_" + _deviceIdProvider.Get();

    public bool IsStateExists() => _gameState is not null || _preferences.GetText(Key).Length > 0;

    public GameState Get() => _gameState ??= Load();

    public void Save(GameState gameState)
    {
        _gameState = AssertUtils.NotNull(gameState);
        _preferences.SetText(Key, _dataSerializer.Serialize(gameState));
    }

    /// <summary>Copies the stored text to a key of its own, so that a new game does not wipe it out.</summary>
    public void KeepAside()
    {
        var text = _preferences.GetText(Key);
        _preferences.SetText(KeptAside.KeyFor(Key + UnreadableSuffix, text, key => _preferences.GetText(key)), text);
    }

    private GameState Load()
    {
        var text = _preferences.GetText(Key);
        if (text.Length == 0) throw new InvalidOperationException("The game state does not exists. You must save it first");
        var state = _dataSerializer.Deserialize<GameState>(text);
        GameStateRepair.ReplaceAbsent(state);
        state.CampaignStats.LevelInSession = 0;
        return state;
    }
}
