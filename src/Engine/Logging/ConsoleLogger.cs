/*
 * Stamps messages of the chosen level or above with local time and queues them in ConsoleLines,
 * warnings and errors for the error stream.
 */
namespace Arena.Engine.Logging;

public sealed class ConsoleLogger(LogLevel from = LogLevel.Info) : ILogger
{
    public void Write(LogLevel level, string message)
    {
        if (level < from) return;
        ConsoleLines.Write(isError: level >= LogLevel.Warning, $"{DateTime.Now:HH:mm:ss.fff} {level}: {message}");
    }
}
