/*
 * Takes messages with a level; filters compare levels by their order, so they must stay sorted by
 * seriousness.
 */
namespace Arena.Engine.Logging;

public enum LogLevel
{
    Debug,
    Info,
    Warning,
    Error,
}

public interface ILogger
{
    void Write(LogLevel level, string message);
}
