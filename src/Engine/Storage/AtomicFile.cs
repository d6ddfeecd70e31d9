namespace Arena.Engine.Storage;

internal static class AtomicFile
{
    /// <summary>A new file is renamed over the old one, so whatever kills the game leaves one of the two whole.</summary>
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        var fresh = path + ".new";
        using (var file = File.Create(fresh))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }

        File.Move(fresh, path, overwrite: true);
    }
}
