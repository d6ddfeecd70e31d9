using System.Runtime.Serialization;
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

    private GameState Load()
    {
        var text = _preferences.GetText(Key);
        if (text.Length == 0) throw new InvalidOperationException("The game state does not exists. You must save it first");
        var state = Read(text);
        GameStateRepair.ReplaceAbsent(state);
        state.CampaignStats.LevelInSession = 0;
        return state;
    }

    private GameState Read(string text)
    {
        try
        {
            return _dataSerializer.Deserialize<GameState>(text);
        }
        catch (SerializationException)
        {
            // Whoever starts a new game now must not wipe out the old one: a later version may be able to read it.
            _preferences.SetText(Key + UnreadableSuffix, text);
            throw;
        }
    }
}
