namespace Arena.Engine.Logging;

/// <summary>Passes everything on, counts the errors and remembers the last one.</summary>
public sealed class ErrorCounter(ILogger logger) : ILogger
{
    private int _count;

    public int Count => _count;
    public string LastMessage { get; private set; } = "";

    public void Write(LogLevel level, string message)
    {
        if (level == LogLevel.Error)
        {
            Interlocked.Increment(ref _count);
            LastMessage = message;
        }

        logger.Write(level, message);
    }
}
