/*
 * Starts a thousand routines of one kind in a world of their own and times single frames, first
 * for routines that sleep on and then for ones that resume each frame.
 */
using System.Collections;
using Arena.Engine.Routines;

namespace Arena.Bench.Foundation;

/// <summary>A whole frame in which a thousand routines wait.</summary>
public static class RoutinesBench
{
    private const int Count = 1000;

    public static void Run()
    {
        Measure("routines.sleeping", () => Sleep());
        Measure("routines.everyFrame", () => StepEachFrame());
    }

    /// <summary>
    /// Takes a function because each routine needs an iterator of its own.
    /// </summary>
    private static void Measure(string name, Func<IEnumerator> routine)
    {
        var world = new World();
        for (var i = 0; i < Count; i++) world.Routines.Start(routine());
        Figure.Measure(name, () => world.Loop.StepFrames(1), goalMicroseconds: 50);
    }

    private static IEnumerator Sleep()
    {
        yield return Wait.Seconds(float.MaxValue);
    }

    private static IEnumerator StepEachFrame()
    {
        while (true) yield return null;
    }
}
