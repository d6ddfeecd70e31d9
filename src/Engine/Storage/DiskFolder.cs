/*
 * Keeps text files in one folder and writes them off the caller's thread. Each write becomes a
 * continuation of the task in _writing, so writes run one at a time. TryWrite catches what a write
 * throws, so later ones still get their turn.
 */
using System.Text;
using Arena.Engine.Logging;

namespace Arena.Engine.Storage;

/// <summary>Writes in the background, in the order of the calls. Only the first failed write is logged.</summary>
public sealed class DiskFolder(string path, ILogger logger) : IDataFolder, IDisposable
{
    private Task _writing = Task.CompletedTask;
    private bool _hasFailed;

    public string? Read(string name)
    {
        // Lets queued writes finish first, so a read sees what was written just before it.
        _writing.Wait();
        if (!File.Exists(PathOf(name))) return null;
        return Pipe.IsAt(PathOf(name)) ? "" : File.ReadAllText(PathOf(name));
    }

    public void Write(string name, string text) => Enqueue(() => AtomicFile.Write(PathOf(name), Encoding.UTF8.GetBytes(text)));

    public void AppendLine(string name, string line, int limit) => Enqueue(() =>
    {
        var file = new FileInfo(PathOf(name));
        // The newline isn't in the sum, hence >=: at limit 100, 90 bytes and a line of 10 would
        // make 101, so the file is moved away first.
        if (Pipe.IsAt(file.FullName)) file.Delete();
        else if (file.Exists && file.Length + Encoding.UTF8.GetByteCount(line) >= limit)
            File.Move(PathOf(name), PathOf(IDataFolder.OlderCopyOf(name)), overwrite: true);
        File.AppendAllText(PathOf(name), line + '\n');
    });

    /// <summary>Waits until everything is written.</summary>
    public void Dispose() => _writing.Wait();

    private string PathOf(string name) => Path.Combine(path, name);

    private void Enqueue(Action write) => _writing = _writing.ContinueWith(_ => TryWrite(write), TaskScheduler.Default);

    private void TryWrite(Action write)
    {
        try
        {
            // Repeated for each write, so a folder deleted meanwhile comes back.
            Directory.CreateDirectory(path);
            write();
        }
        catch (Exception error)
        {
            if (!_hasFailed) logger.Warning($"Nothing can be written to {path} ({error.Message}). The game goes on without its files.");
            _hasFailed = true;
        }
    }
}
