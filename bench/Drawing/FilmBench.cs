using System.Diagnostics;
using Arena.Content.Demonstrations;
using Arena.Content.Heroes.Lynx;
using Arena.Engine.Interface.Films;

namespace Arena.Bench.Drawing;

/// <summary>How long a still and a film take to set up, what the film's world weighs, and what playing it adds to a frame.</summary>
public static class FilmBench
{
    public static void Run()
    {
        var studio = new FilmStudio();
        var clip = studio.ClipOf(ZipKick.Skill);
        var memory = GC.GetTotalMemory(forceFullCollection: true);
        Start(clip, "films.first", goal: 1000).Dispose();
        Figure.Print("films.memory", (GC.GetTotalMemory(forceFullCollection: true) - memory) / 1e6, "MB", 20);

        Start(new("still", studio.StillOf(Catastrophe.Skill, 540, 384).Start), "films.still", goal: 400).Dispose();
        using var film = Start(clip, "films.again", goal: 50);
        var (start, steps) = (Stopwatch.GetTimestamp(), 0);
        for (; !film.IsOver; steps++) film.Step();
        Figure.Print("films.step", Stopwatch.GetElapsedTime(start).TotalMilliseconds / steps, "ms", 1);
    }

    private static IFilm Start(VideoClip clip, string figure, double goal)
    {
        var start = Stopwatch.GetTimestamp();
        var film = clip.Start!(new(462, 333), new ConsoleLogger());
        if (!SpinWait.SpinUntil(() => film.Camera is not null, TimeSpan.FromMinutes(1)))
            throw new TimeoutException("The film never began.");
        Figure.Print(figure, Stopwatch.GetElapsedTime(start).TotalMilliseconds, "ms", goal);
        return film;
    }
}
