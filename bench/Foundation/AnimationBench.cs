using System.Diagnostics;
using Arena.Content.Moves;
using Arena.Engine.Animation;

namespace Arena.Bench.Foundation;

/// <summary>What one figure's animator costs in a frame, and how long it takes to write all moves.</summary>
public static class AnimationBench
{
    private const int Figures = 13;
    private const int Frames = 600;

    public static void Run()
    {
        var writing = Stopwatch.StartNew();
        foreach (var name in MoveLibrary.Names) MoveLibrary.Get(name);
        Figure.Print("animation.writeAllMoves", writing.Elapsed.TotalMilliseconds, "ms", 100);

        Measure("animation.walking", isSeen: true, animator => animator.Parameters.SetFloat("MovementSpeed", 0.6f));
        Measure("animation.fighting", isSeen: true, animator => animator.SetTrigger("LightAttack", 0));
        Measure("animation.unseen", isSeen: false, animator => animator.SetTrigger("LightAttack", 0));
    }

    private static void Measure(string figure, bool isSeen, Action<Animator> drive)
    {
        var world = new World(new() { Logger = new MemoryLogger(), Seed = 1 });
        var moves = new FigureMoves(new());
        var animators = new List<Animator>();
        for (var i = 0; i < Figures; i++)
        {
            var skin = new SceneObject(world, "skin");
            var animator = new Animator(moves.Skeleton, moves.Controller) { IsSeen = isSeen };
            skin.Add(animator);
            skin.SetActive(true);
            animators.Add(animator);
        }

        Play(world, animators, drive);
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var best = double.MaxValue;
        for (var round = 0; round < 5; round++) best = Math.Min(best, Play(world, animators, drive));
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;

        Figure.Print($"{figure}.time", best, "us", 15);
        Figure.Print($"{figure}.garbage", garbage / (5.0 * Frames * Figures), "B", 0);
    }

    /// <summary>Returns microseconds for one figure in one frame. Every half second all do something anew.</summary>
    private static double Play(World world, List<Animator> animators, Action<Animator> drive)
    {
        var time = TimeSpan.Zero;
        for (var frame = 0; frame < Frames; frame++)
        {
            if (frame % 30 == 0)
                foreach (var animator in animators)
                    drive(animator);
            var start = Stopwatch.GetTimestamp();
            world.Loop.StepFrames(1);
            time += Stopwatch.GetElapsedTime(start);
        }

        return time.TotalMicroseconds / (Frames * animators.Count);
    }
}
