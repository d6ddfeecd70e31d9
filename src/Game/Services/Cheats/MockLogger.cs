/*
 * Lets code that requires a logger run without any output.
 */
namespace Arena.Game.Services.Cheats;

/// <summary>Writes nothing.</summary>
public sealed class MockLogger : ILogger
{
    public void Write(LogLevel level, string message)
    {
    }
}
