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
    private readonly Lock _gate = new();
    private Task _writing = Task.CompletedTask;
    private bool _isDirty;

    public FileStore(string path, ILogger logger)
    {
        _path = Path.GetFullPath(path);
        _logger = logger;
        Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
        Fill(Read());
    }

    /// <summary>Waits until everything is on the disk.</summary>
    public void Flush()
    {
        Task writing;
        lock (_gate) writing = _writing;
        writing.Wait();
    }

    public void Dispose() => Flush();

    protected override void Changed()
    {
        lock (_gate)
        {
            if (_isDirty) return;
            _isDirty = true;
            _writing = _writing.ContinueWith(_ => Write(), TaskScheduler.Default);
        }
    }

    private void Write()
    {
        lock (_gate) _isDirty = false;
        try
        {
            var fresh = _path + ".new";
            using (var file = File.Create(fresh))
            {
                Serialize(file);
                file.Flush(flushToDisk: true);
            }

            File.Move(fresh, _path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            _logger.Error($"Preferences could not be written to {_path}", error);
        }
    }

    private void Serialize(Stream file)
    {
        using var json = new Utf8JsonWriter(file, new() { Indented = true });
        json.WriteStartObject();
        foreach (var (key, value) in Snapshot())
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
        catch (Exception error) when (error is JsonException or IOException or InvalidOperationException or FormatException or ArgumentException)
        {
            return KeepAside(error);
        }
    }

    private static StoredValue ValueOf(JsonElement value) =>
        value.ValueKind == JsonValueKind.String ? new(0, value.GetString()) : new(value.GetInt32(), null);

    private Dictionary<string, StoredValue> KeepAside(Exception error)
    {
        var aside = $"{_path}.damaged-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        File.Move(_path, aside, overwrite: true);
        _logger.Warning($"The preferences could not be read ({error.Message.ReplaceLineEndings(" ")}); they are kept as {aside} and the game starts with none.");
        return [];
    }
}
