using Arena.Engine.Collections;
using Arena.Engine.Composition;
using Arena.Engine.Routines;

namespace Arena.Engine.Loop;

/// <summary>One frame of the game, from input to scene change. A window or a test calls <see cref="Step"/>.</summary>
public sealed class GameLoop
{
    private const float FrameLength = 1 / 60f;
    private const float FrameTolerance = 0.002f;
    private const int MaximumFixedSteps = 4;

    private readonly World _world;
    private readonly List<Action>[] _systems = [.. Enum.GetValues<LoopPhase>().Select(_ => new List<Action>())];
    private readonly SharedList<Lifecycle> _containers = new();
    private float _fixedTimeLeft;

    internal GameLoop(World world) => _world = world;

    /// <summary>Frames a second that the window aims at.</summary>
    public int TargetFrameRate { get; set; } = 60;

    /// <summary>The screen does not go to sleep while the window runs.</summary>
    public bool KeepsScreenAwake { get; set; }

    /// <summary>Time and sound stand still while the player looks at another window.</summary>
    public bool WaitsForPlayer { get; set; }

    /// <summary>The window runs no further frame.</summary>
    public bool HasQuit { get; private set; }

    /// <summary>It has quit because of an error, which is in the log.</summary>
    public bool IsAborted { get; private set; }

    public void Quit() => HasQuit = true;

    public void Abort() => HasQuit = IsAborted = true;

    public void Add(LoopPhase phase, Action system) => _systems[(int)phase].Add(system);

    /// <summary>Initialises what the container binds for it, ticks it every frame, and disposes it with the result.</summary>
    public Lifecycle Run(Container container)
    {
        using var _ = _world.Tasks.Enter();
        var lifecycle = new Lifecycle(container, _world.Logger, ended => _containers.Remove(ended));
        _containers.Add(lifecycle);
        lifecycle.Initialize();
        return lifecycle;
    }

    public void Step(float seconds)
    {
        using var _ = _world.Tasks.Enter();
        var clock = _world.Clock;
        var components = _world.Updates;
        clock.BeginFrame(MathF.Abs(seconds - FrameLength) <= FrameTolerance ? FrameLength : Math.Max(0, seconds));
        _world.Tasks.BeginFrame();

        RunSystems(LoopPhase.Input);
        StepFixed();

        RunSystems(LoopPhase.Pointer);
        foreach (var container in _containers.Items) container.Tick();
        _world.Physics.Settle();
        components.Update(clock.DeltaTime);
        _world.Watches.Compare();

        _world.Tweens.Step(clock.DeltaTime, clock.UnscaledDeltaTime);
        components.Animate(clock.DeltaTime);

        _world.Routines.Step(RoutinePhase.Frame);
        _world.Tasks.Resume();
        _world.Physics.Settle();

        components.LateUpdate(clock.DeltaTime);
        components.UpdateRigs(clock.UnscaledDeltaTime);
        foreach (var container in _containers.Items) container.LateTick();

        RunSystems(LoopPhase.Layout);
        _world.Routines.Step(RoutinePhase.EndOfFrame);
        _world.Tasks.ResumeEndOfFrame();

        RunSystems(LoopPhase.Draw);
        _world.Objects.RemoveDestroyed();
        _world.Scenes.ChangeIfAsked();
    }

    /// <summary>Steps a test or a simulation by whole frames.</summary>
    public void StepFrames(int count)
    {
        for (var i = 0; i < count; i++) Step(FrameLength);
    }

    private void StepFixed()
    {
        var clock = _world.Clock;
        _fixedTimeLeft += clock.DeltaTime;
        for (var i = 0; i < MaximumFixedSteps && _fixedTimeLeft >= clock.FixedDeltaTime - 1e-6f; i++)
        {
            _fixedTimeLeft -= clock.FixedDeltaTime;
            clock.BeginFixedStep();
            _world.Updates.FixedUpdate(clock.FixedDeltaTime);
            RunSystems(LoopPhase.Physics);
            _world.Watches.CompareAfterPhysics();
            _world.Routines.Step(RoutinePhase.Physics);
        }

        // After a stall the world goes on from where it stood instead of racing after the lost time.
        _fixedTimeLeft = Math.Min(_fixedTimeLeft, clock.FixedDeltaTime);
    }

    private void RunSystems(LoopPhase phase)
    {
        var systems = _systems[(int)phase];
        for (var i = 0; i < systems.Count; i++) _world.Guard(systems[i]);
    }
}
