using System.Collections.Concurrent;

namespace Arena.Engine.Logging;

/// <summary>
/// Writes to the console on a thread of its own: a terminal that was stopped, or a program that doesn't read what it is sent, would hold up
/// the game. What doesn't fit into the queue is dropped.
/// </summary>
internal static class ConsoleLines
{
    private const int MostWaiting = 1000;
    private static readonly TimeSpan LongestFarewell = TimeSpan.FromSeconds(1);

    private static readonly BlockingCollection<(bool IsError, string Text)> Waiting = new(MostWaiting);
    private static int _unwritten;

    static ConsoleLines()
    {
        new Thread(WriteAll) { IsBackground = true, Name = "Console" }.Start();
        AppDomain.CurrentDomain.ProcessExit += static (_, _) => Finish();
    }

    public static void Write(bool isError, string text)
    {
        Interlocked.Increment(ref _unwritten);
        if (!Waiting.TryAdd((isError, text))) Interlocked.Decrement(ref _unwritten);
    }

    /// <summary>Waits for what is still to be written, but not for long.</summary>
    private static void Finish() => SpinWait.SpinUntil(static () => Volatile.Read(ref _unwritten) == 0, LongestFarewell);

    private static void WriteAll()
    {
        foreach (var (isError, text) in Waiting.GetConsumingEnumerable())
        {
            try
            {
                (isError ? Console.Error : Console.Out).WriteLine(text);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException or ObjectDisposedException)
            {
                // The terminal was closed, or the output goes to a full disk. Whoever logs must not pay for that.
            }

            Interlocked.Decrement(ref _unwritten);
        }
    }
}
