namespace Arena.Engine.Logging;

/// <summary>
/// Passes an error on once for as long as it keeps coming: what fails in every frame would fill the log with the same lines.
/// </summary>
public sealed class RepeatFilter(ILogger logger, TimeProvider clock) : ILogger
{
    private const int MostRemembered = 100;

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(2);

    private readonly Dictionary<string, long> _lastTimes = [];

    public void Write(LogLevel level, string message)
    {
        if (level == LogLevel.Error && KeepsComing(message)) return;
        logger.Write(level, message);
    }

    private bool KeepsComing(string message)
    {
        lock (_lastTimes)
        {
            var isKnown = _lastTimes.TryGetValue(message, out var last) && clock.GetElapsedTime(last) < Pause;
            if (!isKnown && _lastTimes.Count >= MostRemembered) _lastTimes.Clear();
            _lastTimes[message] = clock.GetTimestamp();
            return isKnown;
        }
    }
}
