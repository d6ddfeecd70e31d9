/*
 * Holds each file as a StringBuilder under its name, so appending a line doesn't copy the whole
 * text.
 */
namespace Arena.Engine.Storage;

/// <summary>Keeps its files until the program ends: for tests and trials.</summary>
public sealed class MemoryFolder : IDataFolder
{
    private readonly Dictionary<string, System.Text.StringBuilder> _files = [];

    public string? Read(string name) => _files.GetValueOrDefault(name)?.ToString();

    public void Write(string name, string text) => _files[name] = new(text);

    public void AppendLine(string name, string line, int limit)
    {
        // Counts UTF-16 characters, where DiskFolder counts UTF-8 bytes, so other than ASCII text
        // can roll over at another length.
        if (_files.TryGetValue(name, out var file) && file.Length + line.Length >= limit)
        {
            _files[IDataFolder.OlderCopyOf(name)] = file;
            file = null;
        }

        _files[name] = (file ?? new()).Append(line).Append('\n');
    }
}
