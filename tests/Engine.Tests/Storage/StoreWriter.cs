using System.Diagnostics;
using Arena.Engine.Storage;

namespace Arena.Engine.Tests.Storage;

/// <summary>A process that does nothing but write its preferences, until somebody kills it.</summary>
public static class StoreWriter
{
    public const string Greeting = "writing";
    private const int Length = 1_000_000;

    // Should its killer be killed first.
    private static readonly TimeSpan LongestLife = TimeSpan.FromSeconds(20);

    public static Process Start(string file)
    {
        var dotnet = Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet";
        return Process.Start(
            new ProcessStartInfo(dotnet, [typeof(StoreWriter).Assembly.Location, file]) { RedirectStandardOutput = true })!;
    }

    public static void AssertWhole(IPreferenceStore store)
    {
        var state = store.GetText("State");
        Assert.Equal(Length, state.Length);
        Assert.Equal(-1, state.AsSpan().IndexOfAnyExcept(state[0]));
    }

    /// <summary>The test assembly's own entry, for when it is started as a program.</summary>
    public static void Main(string[] arguments)
    {
        using var store = new FileStore(arguments[0], new ConsoleLogger());
        var age = Stopwatch.StartNew();
        for (var letter = 'a'; age.Elapsed < LongestLife; letter = letter == 'z' ? 'a' : (char)(letter + 1))
        {
            store.SetText("State", new string(letter, Length));
            store.Flush();
            if (letter == 'a') Console.WriteLine(Greeting);
        }
    }
}
