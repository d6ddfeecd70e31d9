namespace Arena.Engine.Logging;

public static class LoggerExtensions
{
    public static void Debug(this ILogger logger, string message) => logger.Write(LogLevel.Debug, message);
    public static void Info(this ILogger logger, string message) => logger.Write(LogLevel.Info, message);
    public static void Warning(this ILogger logger, string message) => logger.Write(LogLevel.Warning, message);
    public static void Error(this ILogger logger, string message) => logger.Write(LogLevel.Error, message);

    /// <summary>An error that ended something: what it ended comes first, so that the line can be read without the stack.</summary>
    public static void Error(this ILogger logger, string owner, Exception error) =>
        logger.Write(LogLevel.Error, $"{owner}: {error.Message}{Environment.NewLine}{error}");
}
