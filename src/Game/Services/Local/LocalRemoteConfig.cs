/*
 * Serves remote values in two steps: Fetch reads the file into _fetched, and Activate makes that
 * the set which GetText answers from. Until then a new file has no effect on the game. The outcome
 * of a fetch is found in Info, as unreachable services and an unreadable file don't throw.
 */
using Arena.Engine.Storage;
using Arena.Game.Progress;
using Arena.Game.Services.Remote;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Arena.Game.Services.Local;

/// <summary>Reads the remote values from a file in the data folder: an object of keys and values. There is no cache.</summary>
public sealed class LocalRemoteConfig(IDataFolder folder, IReachability reachability, World world) : IRemoteConfig
{
    public const string FileName = "remote-config.json";

    private JObject? _fetched;
    private JObject _active = [];

    public string DisplayName => FileName;
    public FetchInfo Info { get; private set; } = new(LastFetchStatus.Pending);

    public async Task Fetch(TimeSpan cacheExpiration)
    {
        await world.Tasks.NextFrame();
        Info = reachability.IsReachable ? Read() : Failure(FetchFailureReason.Error);
    }

    public Task<bool> Activate()
    {
        // Without a successful read so far, the active values stay and the answer is false. A
        // later failed read leaves _fetched as it was, so the answer is still true then.
        _active = _fetched ?? _active;
        return Task.FromResult(_fetched is not null);
    }

    /// <summary>A value that is not a text reads as its JSON text.</summary>
    public string GetText(string key) => _active[key] switch
    {
        null => key == GameConfigModifier.GameConfigTransformationKey ? GameConfigModifier.EmptyTransformation : "",
        JValue { Value: string text } => text,
        var value => JsonNodeUtility.ToCompactText(value),
    };

    private FetchInfo Read()
    {
        try
        {
            // Where the folder yields null, an empty object is read, which counts as a success
            // without values. JSON of another kind, such as [1], throws here and ends as a failure
            // below, before _fetched is assigned.
            _fetched = JsonNodeUtility.Parse(folder.Read(FileName) ?? "{}") as JObject ?? throw new JsonException("It holds no object.");
            return new(LastFetchStatus.Success, FetchTime: world.Clock.UtcNow);
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            world.Logger.Warning($"{FileName} can't be read, so the game starts as authored: {error.Message}");
            return Failure(FetchFailureReason.Invalid);
        }
    }

    /// <summary>
    /// Carries over the time of the last successful fetch, which a failure must not erase.
    /// </summary>
    private FetchInfo Failure(FetchFailureReason reason) => new(LastFetchStatus.Failure, reason, Info.FetchTime);
}
