using System.Collections;
using Arena.Engine.Loop;

namespace Arena.Engine.Routines;

/// <summary>Steps all routines of the world, in the order in which they were started.</summary>
public sealed class RoutineRunner
{
    private readonly Action<string, Exception> _report;
    private readonly Action _settle;
    private readonly List<Routine> _routines = [];

    // Those whose awaited routine has ended.
    private readonly Queue<Routine> _goingOn = [];

    /// <param name="settle">Runs after each step, for what the step has set off.</param>
    internal RoutineRunner(Clock clock, Action<string, Exception> report, Action settle)
    {
        Clock = clock;
        _report = report;
        _settle = settle;
    }

    internal Clock Clock { get; }

    /// <summary>Counts the passes of all phases.</summary>
    internal long Pass { get; private set; } = 1;

    /// <summary>Holds every routine that drives a value from 0 to 1: it neither counts time nor reports.</summary>
    public bool AreLerpsPaused { get; set; }

    /// <summary>Starts a routine that belongs to nobody. Its first step runs before this call returns.</summary>
    public Routine Start(IEnumerator steps, string name = "Routine") => Start(steps, name, null);

    internal Routine Start(IEnumerator steps, object owner, List<Routine>? owned)
    {
        var routine = new Routine(this, steps, owner);
        _routines.Add(routine);
        owned?.Add(routine);
        routine.Step();
        return routine;
    }

    internal void Step(RoutinePhase phase)
    {
        Pass++;
        GoOn();
        var count = _routines.Count;
        var hasEnded = false;
        for (var i = 0; i < count; i++)
        {
            var routine = _routines[i];
            if (routine.IsRunning && IsDue(routine, phase))
            {
                Step(routine);
                GoOn();
            }

            hasEnded |= !routine.IsRunning;
        }

        if (hasEnded) _routines.RemoveAll(static routine => !routine.IsRunning);
    }

    internal void GoOn(Routine routine) => _goingOn.Enqueue(routine);

    internal void Report(Routine routine, Exception error) => _report(routine.ToString(), error);

    private void GoOn()
    {
        while (_goingOn.TryDequeue(out var routine))
            if (routine.IsRunning)
                Step(routine);
    }

    private void Step(Routine routine)
    {
        routine.Step();
        _settle();
    }

    private bool IsDue(Routine routine, RoutinePhase phase)
    {
        try
        {
            return routine.IsDue(phase);
        }
        catch (Exception error)
        {
            routine.Error = error;
            Report(routine, error);
            routine.Stop();
            return false;
        }
    }
}
