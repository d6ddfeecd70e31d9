namespace Arena.Engine.Storage;

internal static class Pipe
{
    /// <summary>True for a pipe in the place of a file, also behind a link: it would keep its reader waiting, or its writer.</summary>
    public static bool IsAt(string path)
    {
        try
        {
            // Opened for both, a pipe waits for nobody.
            using var file = new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite, bufferSize: 0);
            return !file.CanSeek;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
