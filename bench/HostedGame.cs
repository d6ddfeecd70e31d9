using System.Diagnostics;
using System.Runtime;
using Arena.Content;
using Arena.Engine.Desktop;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.Units;

namespace Arena.Bench;

/// <summary>The program in its window, with frames that are turned and timed one by one.</summary>
internal sealed class HostedGame : IDisposable
{
    private readonly MemoryLogger _log = new();
    private readonly IPreferenceStore _store;
    private readonly DesktopGame _program;
    private readonly GameStateMachine _flow;
    private readonly IUnitFactory _units;

    /// <param name="folder">For the saved game. Without one it is held in memory.</param>
    public HostedGame(CommandLine options, string? folder = null, Action<GameSet>? edit = null)
    {
        _store = folder is null ? new MemoryStore() : new FileStore(Path.Combine(folder, "saved"), _log);
        _program = new(ArenaGame.CreateWorld(seed: 1, _log), _store, new MemoryFolder(), options, edit);
        _flow = Game.Container.Resolve<GameStateMachine>();
        _units = Game.Container.Resolve<IUnitFactory>();
    }

    public ArenaGame Game => _program.Game;
    public DesktopHost Host => _program.Host;
    public IExitableState? State => _flow.ActiveState;
    public IUnit? Hero => _units.Player;

    /// <param name="draws">Whether the frame has a picture.</param>
    /// <param name="before">Its time counts with the frame's, its garbage doesn't.</param>
    public FrameCost Step(bool draws = true, Action? before = null)
    {
        Host.Window.IsDrawing = draws;
        var (compiling, collecting) = (JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());
        var start = Stopwatch.GetTimestamp();
        before?.Invoke();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        Host.Window.Run(1);
        return new(
            Stopwatch.GetElapsedTime(start).TotalMilliseconds,
            (JitInfo.GetCompilationTime(currentThread: true) - compiling).TotalMilliseconds,
            (GC.GetTotalPauseDuration() - collecting).TotalMilliseconds,
            GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    public void Dispose()
    {
        _program.Dispose();
        (_store as IDisposable)?.Dispose();
        if (_log.Errors.FirstOrDefault() is { } error) throw new InvalidOperationException($"The game has logged an error: {error}");
    }
}

/// <summary>Times are in milliseconds; compiling and collecting are shares of the whole.</summary>
internal readonly record struct FrameCost(double Time, double Compiling, double Collecting, long Garbage)
{
    public override string ToString() => $"{Time:0.0} ms, of which compiling {Compiling:0.0} and collecting {Collecting:0.0}";
}
