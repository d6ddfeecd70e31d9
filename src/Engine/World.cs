using Arena.Engine.Audio;
using Arena.Engine.Drawing;
using Arena.Engine.Input;
using Arena.Engine.Interface;
using Arena.Engine.Logging;
using Arena.Engine.Loop;
using Arena.Engine.Motion;
using Arena.Engine.Navigation;
using Arena.Engine.Physics;
using Arena.Engine.Reactive;
using Arena.Engine.Routines;
using Arena.Engine.Tasks;

namespace Arena.Engine;

/// <summary>
/// Everything that one running game shares: clock, objects, routines, devices. There is no other global,
/// so a test makes a world of its own and turns it by hand.
/// </summary>
public sealed class World
{
    public World(WorldSettings? settings = null)
    {
        settings ??= new();
        Logger = settings.Logger;
        Layers = settings.Layers;
        Clock = new(settings.WallClock);
        Random = new(settings.Seed);
        CosmeticRandom = new(settings.Seed);
        Objects = new();
        Updates = new(this);
        Physics = new(this);
        Navigation = new(this);
        Routines = new(Clock, Report, Physics.Settle);
        Tasks = new(Report);
        Tweens = new(Report);
        Watches = new(Report);
        Scenes = new(this);
        Input = new();
        Mixer = new(settings.Seed);
        Drawing = new();
        Interface = new(this);
        Loop = new(this);
        Loop.Add(LoopPhase.Input, Input.Read);
        Loop.Add(LoopPhase.Input, Drawing.DebugLines.Clear);
        Loop.Add(LoopPhase.Physics, () => Physics.Step(Clock.FixedDeltaTime));
        Loop.Add(LoopPhase.Input, Interface.FitCanvases);
        Loop.Add(LoopPhase.Pointer, Interface.Pointer.Step);
        Loop.Add(LoopPhase.Layout, Interface.Arrange);
        Loop.Add(LoopPhase.Draw, Interface.Collect);
        Loop.Add(LoopPhase.Draw, Physics.Draw);
        Loop.Add(LoopPhase.Draw, Navigation.Draw);
        Loop.Add(LoopPhase.Draw, () => Mixer.Step(Clock.UnscaledDeltaTime));
    }

    public ILogger Logger { get; }
    public LayerTable Layers { get; }
    public Clock Clock { get; }
    public RandomSource Random { get; }

    /// <summary>
    /// For what is only seen or heard: how often that asks may depend on real time and on settings, which must not change the course
    /// of a game.
    /// </summary>
    public RandomSource CosmeticRandom { get; }

    public SceneObjects Objects { get; }
    public RoutineRunner Routines { get; }
    public MainThreadTasks Tasks { get; }
    public Tweens Tweens { get; }
    public Watches Watches { get; }
    public SceneChanger Scenes { get; }
    public InputState Input { get; }
    public PhysicsWorld Physics { get; }
    public NavigationWorld Navigation { get; }
    public Mixer Mixer { get; }
    public DrawingWorld Drawing { get; }
    public InterfaceWorld Interface { get; }
    public GameLoop Loop { get; }

    internal ComponentUpdates Updates { get; }

    /// <summary>Logs what ended a hook, a routine or a handler. Everything else goes on.</summary>
    public void Report(string owner, Exception error) => Logger.Error(owner, error);

    /// <summary>Runs a step that the caller can do without. Returns false, and logs the error, if it throws.</summary>
    public bool Try(string step, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception error)
        {
            Report(step, error);
            return false;
        }
    }

    /// <summary>Calls somebody whose error must not stop the others.</summary>
    public void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Report(Owner.Of(action), error);
        }
    }
}

public sealed record WorldSettings
{
    public ILogger Logger { get; init; } = new ConsoleLogger();
    public LayerTable Layers { get; init; } = new("Default");
    public TimeProvider WallClock { get; init; } = TimeProvider.System;
    public int Seed { get; init; } = Environment.TickCount;
}
