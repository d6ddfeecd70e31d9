using Arena.Engine.Logging;

namespace Arena.Engine.Storage;

/// <summary>The preference file and its last good copy on the disk, locked for one running game.</summary>
internal sealed class PreferenceFiles : IDisposable
{
    private const int ReadAttempts = 5;
    private static readonly TimeSpan BetweenAttempts = TimeSpan.FromMilliseconds(100);

    private readonly string _path;
    private readonly ILogger _logger;
    private FileStream? _lock;
    private byte[]? _file, _copy;
    private bool _isChecked;
    private bool _isWritable = true;

    public PreferenceFiles(string path, ILogger logger)
    {
        _path = Path.GetFullPath(path);
        _logger = logger;
        _lock = TakeLock();
    }

    private string CopyPath => _path + ".last-good";
    private string LockPath => _path + ".lock";

    /// <param name="areBothGood">False when the files should be written again.</param>
    public IEnumerable<KeyValuePair<string, StoredValue>> Read(out bool areBothGood)
    {
        var (file, copy) = (_file, _copy) = ReadBoth();
        areBothGood = file is null && copy is null;
        if (areBothGood) return [];

        // The copy is written after the file. So beside a copy with a checksum, a file without one is not old but damaged.
        if (file is not null && PreferenceFormat.Read(file, out var hasChecksum) is { } values && (hasChecksum || !HasValidChecksum(copy)))
        {
            areBothGood = file.AsSpan().SequenceEqual(copy);
            if (Directory.Exists(CopyPath)) _logger.Warning($"The preferences' copy is a folder and {KeepAside(CopyPath)}.");
            return values;
        }

        var fate = file is null ? "are missing" : $"are damaged and {KeepAside(_path)}";
        if (copy is not null && PreferenceFormat.Read(copy, out _) is { } lastGood)
        {
            _logger.Warning($"The preferences {fate}; their last good copy is used.");
            return lastGood;
        }

        var fateOfCopy = copy is null ? "" : $", their copy is damaged and {KeepAside(CopyPath)}";
        _logger.Warning($"The preferences {fate}{fateOfCopy}; the game starts with none.");
        areBothGood = true;
        return [];
    }

    public void Write(IEnumerable<KeyValuePair<string, StoredValue>> values)
    {
        _lock ??= TakeLock() ?? throw new IOException($"{LockPath} can't be opened, and another copy of the game may be running.");
        if (!_isChecked) CheckForOthers();
        if (!_isWritable) throw new IOException($"What is in {_path} may hold progress and is not replaced.");
        var content = PreferenceFormat.Write(values);
        Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
        AtomicFile.Write(_path, content);
        AtomicFile.Write(CopyPath, content);
    }

    public void Dispose() => _lock?.Dispose();

    private static bool HasValidChecksum(byte[]? file) =>
        file is not null && PreferenceFormat.Read(file, out var hasChecksum) is not null && hasChecksum;

    /// <summary>Null for a file that isn't there. One that can't be read counts as damaged if the other is good.</summary>
    /// <exception cref="StoreUnavailableException">What can't be read may be the only saved game.</exception>
    private (byte[]? File, byte[]? Copy) ReadBoth()
    {
        var (file, copy) = (ReadBytes(_path, out var fileError), ReadBytes(CopyPath, out var copyError));
        if ((fileError ?? copyError) is not { } error) return (file, copy);
        var isBusy = IsLockedByAnother(fileError) || IsLockedByAnother(copyError);
        if (!isBusy && (IsGood(file) || IsGood(copy))) return (file, copy);
        throw new StoreUnavailableException($"The saved game in {_path} can't be read just now, so it is left alone.", error);
    }

    private static bool IsGood(byte[]? file) => file is not null && PreferenceFormat.Read(file, out _) is not null;

    /// <summary>Returns null when there is no such file, and nothing for what can't be read or only bears its name.</summary>
    private static byte[]? ReadBytes(string path, out Exception? failure)
    {
        failure = null;
        if (Directory.Exists(path) || Pipe.IsAt(path)) return [];
        for (var attempt = 1; attempt <= ReadAttempts; attempt++)
        {
            try
            {
                return File.ReadAllBytes(path);
            }
            catch (IOException error) when (error is FileNotFoundException or DirectoryNotFoundException)
            {
                return null;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                failure = error;
                if (attempt < ReadAttempts) Thread.Sleep(BetweenAttempts);
            }
        }

        return [];
    }

    private static bool IsLockedByAnother(Exception? error) =>
        error is IOException
        && error.HResult == (OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsMacOS() ? 35 : 11);

    /// <summary>The system releases it when the process ends. Returns null in a read-only folder.</summary>
    private FileStream? TakeLock()
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
            if (Directory.Exists(LockPath)) KeepAside(LockPath);
            return OpenLock();
        }
        catch (IOException error) when (IsLockedByAnother(error))
        {
            throw new StoreUnavailableException(
                "The game is already running, and two copies would undo each other's progress.", error)
            { IsInUse = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>
    /// Since the files were read, their disk may have come back with a saved game, or another copy of the game may have saved.
    /// </summary>
    private void CheckForOthers()
    {
        var (file, copy) = ReadBoth();
        if (IsNew(file, _file) || IsNew(copy, _copy)) _isWritable = false;
        _isChecked = true;

        static bool IsNew(byte[]? found, byte[]? known) => found is { Length: > 0 } && !found.AsSpan().SequenceEqual(known);
    }

    private FileStream OpenLock()
    {
        try
        {
            // Opened for reading alone, a pipe of this name would keep the game waiting.
            return Open(FileAccess.ReadWrite);
        }
        catch (UnauthorizedAccessException)
        {
            return Open(FileAccess.Read);
        }

        FileStream Open(FileAccess access) => new(LockPath, FileMode.OpenOrCreate, access, FileShare.None);
    }

    /// <summary>Returns what became of the file, for the warning.</summary>
    private string KeepAside(string path)
    {
        var aside = Enumerable.Range(1, int.MaxValue).Select(number => $"{path}.damaged-{number}").First(name => !Path.Exists(name));
        try
        {
            Directory.Move(path, aside); // files as well
            return $"kept as {aside}";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Writing would replace what may still be rescued by hand.
            _isWritable = false;
            return "can't be moved aside, so nothing will be saved";
        }
    }
}

/// <summary>The game must not start, or it would lose progress. The message is one sentence for the player.</summary>
public sealed class StoreUnavailableException(string message, Exception cause) : Exception(message, cause)
{
    /// <summary>By another copy of the game.</summary>
    public bool IsInUse { get; init; }
}
