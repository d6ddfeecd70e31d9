using System.Runtime.ExceptionServices;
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

    // Analytics ask for the game many times before it is opened, so an unreadable one is decrypted, read and reported only once.
    private string _text = "";
    private SerializationException? _failure;

    private string Key => "GameState_" + _deviceIdProvider.Get();
    private string Text => _text.Length > 0 ? _text : _text = _preferences.GetText(Key);

    public bool IsStateExists() => _gameState is not null || Text.Length > 0;

    public GameState Get() => _gameState ??= Load();

    public void Save(GameState gameState)
    {
        _gameState = AssertUtils.NotNull(gameState);
        (_text, _failure) = ("", null);
        _preferences.SetText(Key, _dataSerializer.Serialize(gameState));
    }

    /// <summary>Copies the stored text to a key of its own, so that a new game does not wipe it out.</summary>
    public void KeepAside() =>
        _preferences.SetText(KeptAside.KeyFor(Key + UnreadableSuffix, Text, key => _preferences.GetText(key)), Text);

    private GameState Load()
    {
        if (_failure is not null) ExceptionDispatchInfo.Throw(_failure);
        if (Text.Length == 0) throw new InvalidOperationException("The game state does not exists. You must save it first");
        var state = Read();
        _text = "";
        AbsentRecordsRepair.Repair(state);
        state.CampaignStats.LevelInSession = 0;
        return state;
    }

    private GameState Read()
    {
        try
        {
            return _dataSerializer.Deserialize<GameState>(Text);
        }
        catch (SerializationException failure)
        {
            _failure = failure;
            throw;
        }
    }
}
