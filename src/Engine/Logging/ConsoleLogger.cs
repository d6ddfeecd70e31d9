namespace Arena.Engine.Logging;

public sealed class ConsoleLogger(LogLevel from = LogLevel.Info) : ILogger
{
    public void Write(LogLevel level, string message)
    {
        if (level < from) return;
        var stream = level >= LogLevel.Warning ? Console.Error : Console.Out;
        stream.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {level}: {message}");
    }
}
