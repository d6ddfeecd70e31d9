using Arena.Engine.Logging;

namespace Arena.Engine.Storage;

/// <summary>
/// Preferences that last. Each change is written soon after, in the background; a write that fails is repeated until it succeeds.
/// </summary>
public sealed class FileStore : MemoryStore, IDisposable
{
    private static readonly TimeSpan BetweenAttempts = TimeSpan.FromSeconds(1);

    private readonly PreferenceFiles _files;
    private readonly ILogger _logger;
    private readonly Timer _writer;
    private readonly Lock _writing = new();
    private object? _written;
    private volatile bool _isFailing;
    private bool _isDisposed;

    /// <exception cref="StoreUnavailableException">Another game holds the files, or they can't be read.</exception>
    public FileStore(string path, ILogger logger)
    {
        _logger = logger;
        _files = new(path, logger);
        try
        {
            Fill(_files.Read(out var areBothGood));
            _written = areBothGood ? Values : null;
        }
        catch
        {
            _files.Dispose();
            throw;
        }

        _writer = new(_ => Flush());
        Changed();
    }

    public override bool IsFailing => _isFailing;

    /// <summary>Where a game's preferences belong on the player's system.</summary>
    public static string PathFor(string game) => Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        game, "preferences.json");

    /// <summary>Writes what is not on the disk yet, and waits for it.</summary>
    public void Flush()
    {
        lock (_writing)
        {
            var values = Values;
            if (_isDisposed || ReferenceEquals(values, _written)) return;
            try
            {
                _files.Write(values);
                (_written, _isFailing) = (values, false);
            }
            catch (Exception error)
            {
                if (!_isFailing) _logger.Error($"The preferences can't be written; the game keeps trying. {error.Message}");
                _isFailing = true;
                _writer.Change(BetweenAttempts, Timeout.InfiniteTimeSpan);
            }
        }
    }

    public void Dispose()
    {
        lock (_writing)
        {
            Flush();
            _isDisposed = true;
            _writer.Dispose();
            _files.Dispose();
        }
    }

    protected override void Changed() => _writer.Change(TimeSpan.Zero, Timeout.InfiniteTimeSpan);
}
