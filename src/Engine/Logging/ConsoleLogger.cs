namespace Arena.Engine.Logging;

public sealed class ConsoleLogger(LogLevel from = LogLevel.Info) : ILogger
{
    public void Write(LogLevel level, string message)
    {
        if (level < from) return;
        try
        {
            var stream = level >= LogLevel.Warning ? Console.Error : Console.Out;
            stream.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {level}: {message}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ObjectDisposedException)
        {
            // The terminal was closed, or the output goes to a full disk. Whoever logs must not pay for that.
        }
    }
}
