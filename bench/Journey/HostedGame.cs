using System.Runtime;
using Arena.Content;
using Arena.Engine.Desktop;
using Arena.Engine.Storage;
using Arena.Game.App;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units;

namespace Arena.Bench.Journey;

/// <summary>The program in its window, with frames that are turned and timed one by one.</summary>
internal sealed class HostedGame : IDisposable
{
    private readonly MemoryLogger _log = new();
    private readonly IPreferenceStore _store;
    private readonly DesktopGame _program;
    private readonly GameStateMachine _flow;
    private readonly IUnitFactory _units;
    private readonly FrameParts _parts;

    /// <param name="folder">For the saved game. Without one it is held in memory.</param>
    public HostedGame(CommandLine options, string? folder = null, Action<GameSet>? edit = null)
    {
        _store = folder is null ? new MemoryStore() : new FileStore(Path.Combine(folder, "saved"), _log);
        _program = new(ArenaGame.CreateWorld(seed: 1, _log), _store, new MemoryFolder(), options, edit);
        _flow = Game.Container.Resolve<GameStateMachine>();
        _units = Game.Container.Resolve<IUnitFactory>();
        Enemies = Game.Container.Resolve<IActiveEnemyProvider>();
        _parts = new(Host);
    }

    /// <summary>
    /// For runs that are compared. They wait for what is made in the background instead of letting frames pass, and turn none but with
    /// <see cref="Step"/>, so that a frame is the same in all of them.
    /// </summary>
    public static CommandLine Repeatable { get; } = new() { Frames = 1 };

    public ArenaGame Game => _program.Game;
    public DesktopHost Host => _program.Host;
    public IExitableState? State => _flow.ActiveState;
    public IUnit? Hero => _units.Player;
    public IActiveEnemyProvider Enemies { get; }

    /// <param name="draws">Whether the frame has a picture.</param>
    /// <param name="before">Its time counts with the frame's, its garbage doesn't.</param>
    public FrameCost Step(bool draws = true, Action? before = null)
    {
        Host.Window.IsDrawing = draws;
        var (compiling, collecting) = (JitInfo.GetCompilationTime(currentThread: true), GC.GetTotalPauseDuration());
        _parts.BeginFrame();
        before?.Invoke();
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        Host.Window.Run(1);
        return _parts.EndFrame(
            JitInfo.GetCompilationTime(currentThread: true) - compiling, GC.GetTotalPauseDuration() - collecting,
            GC.GetAllocatedBytesForCurrentThread() - bytes);
    }

    /// <summary>Of everybody's place and health, and of how much the interface shows.</summary>
    public ulong Fingerprint()
    {
        var print = (ulong)Game.World.Interface.Shown.Graphics.Length;
        if (Hero.IsAlive()) Add(Hero);
        for (var i = 0; i < Enemies.ActiveEnemy.Count; i++) Add(Enemies.ActiveEnemy[i].Unit);
        return print;

        void Add(IUnit unit)
        {
            var place = unit.Body.Position;
            foreach (var number in (ReadOnlySpan<float>)[place.X, place.Y, place.Z, unit.State.Health.Value])
                print = print * 31 + BitConverter.SingleToUInt32Bits(number);
        }
    }

    public void Dispose()
    {
        _program.Dispose();
        (_store as IDisposable)?.Dispose();
        if (_log.Errors.FirstOrDefault() is { } error) throw new InvalidOperationException($"The game has logged an error: {error}");
    }
}
