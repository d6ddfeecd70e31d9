using System.Text.Json;
using Arena.Engine.Logging;

namespace Arena.Engine.Storage;

/// <summary>
/// Preferences in one file. Each change is written soon after, in the background: a new file first, then renamed over the old one,
/// so that whatever kills the game leaves one of the two whole.
/// </summary>
public sealed class FileStore : MemoryStore, IDisposable
{
    private readonly string _path;
    private readonly ILogger _logger;
    private Task _writing = Task.CompletedTask;
    private int _isDirty;
    private bool _isWritable = true;

    public FileStore(string path, ILogger logger)
    {
        _path = Path.GetFullPath(path);
        _logger = logger;
        Fill(Read());
    }

    /// <summary>Where a game's preferences belong on the player's system.</summary>
    public static string PathFor(string game) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        game, "preferences.json");

    /// <summary>Waits until everything is on the disk.</summary>
    public void Flush() => _writing.Wait();

    public void Dispose() => Flush();

    protected override void Changed()
    {
        if (!_isWritable || Interlocked.Exchange(ref _isDirty, 1) == 1) return;
        _writing = _writing.ContinueWith(_ => Write(), TaskScheduler.Default);
    }

    private void Write()
    {
        // What changes from here on starts a writing of its own.
        Interlocked.Exchange(ref _isDirty, 0);
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
            var fresh = _path + ".new";
            using (var file = File.Create(fresh))
            {
                Serialize(file);
                file.Flush(flushToDisk: true);
            }

            File.Move(fresh, _path, overwrite: true);
        }
        catch (Exception error)
        {
            _logger.Error($"The preferences could not be written to {_path}; the next change tries again", error);
        }
    }

    private void Serialize(Stream file)
    {
        using var json = new Utf8JsonWriter(file, new() { Indented = true });
        json.WriteStartObject();
        foreach (var (key, value) in Values)
        {
            if (value.Text is null) json.WriteNumber(key, value.Number);
            else json.WriteString(key, value.Text);
        }

        json.WriteEndObject();
    }

    private Dictionary<string, StoredValue> Read()
    {
        if (!File.Exists(_path)) return [];
        try
        {
            using var document = JsonDocument.Parse(File.ReadAllBytes(_path));
            return document.RootElement.EnumerateObject().ToDictionary(entry => entry.Name, entry => ValueOf(entry.Value));
        }
        catch (Exception error)
        {
            KeepAside(error);
            return [];
        }
    }

    private static StoredValue ValueOf(JsonElement value) =>
        value.ValueKind == JsonValueKind.String ? new(0, value.GetString()) : new(value.GetInt32(), null);

    private void KeepAside(Exception reason)
    {
        var aside = $"{_path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        var cause = reason.Message.ReplaceLineEndings(" ");
        try
        {
            File.Move(_path, aside, overwrite: true);
            _logger.Warning($"The preferences could not be read ({cause}); they are kept as {aside} and the game starts with none.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Writing would replace what may still be saved by hand.
            _isWritable = false;
            _logger.Error(
                $"The preferences in {_path} could not be read ({cause}) nor moved aside. The game starts with none and keeps nothing.");
        }
    }
}
