namespace Arena.Engine.Logging;

/// <summary>Passes on only what is at least this serious.</summary>
public sealed class LevelFilter(ILogger logger, LogLevel lowest) : ILogger
{
    public void Write(LogLevel level, string message)
    {
        if (level >= lowest) logger.Write(level, message);
    }
}
