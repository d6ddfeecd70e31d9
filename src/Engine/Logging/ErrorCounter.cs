namespace Arena.Engine.Logging;

/// <summary>Passes everything on, and counts the errors.</summary>
public sealed class ErrorCounter(ILogger logger) : ILogger
{
    private int _count;

    public int Count => _count;

    public void Write(LogLevel level, string message)
    {
        if (level == LogLevel.Error) Interlocked.Increment(ref _count);
        logger.Write(level, message);
    }
}
