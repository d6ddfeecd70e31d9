namespace Arena.Engine.Storage;

internal static class AtomicFile
{
    /// <summary>A new file is renamed over the old one, so whatever kills the game leaves one of the two whole.</summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        var fresh = FreeNameBeside(path);
        using (var file = new FileStream(fresh, FileMode.CreateNew, FileAccess.Write))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }

        File.Move(fresh, path, overwrite: true);
    }

    /// <summary>Removes what a killed game has left there. What can't be removed, such as a folder, is passed by.</summary>
    private static string FreeNameBeside(string path)
    {
        for (var number = 1; ; number++)
        {
            var name = number == 1 ? $"{path}.new" : $"{path}.new-{number}";
            try
            {
                File.Delete(name);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (Path.Exists(name)) continue;
            }

            return name;
        }
    }
}
