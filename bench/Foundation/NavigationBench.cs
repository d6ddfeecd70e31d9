/*
 * Measures path finding in an arena of random boxes, which the seed makes the same in each run.
 * Run lays the floor and boxes, times the first query on the ground, and then gathers 512 points
 * that the navigation accepts. FindPaths goes through all frames once untimed and once timed, with
 * one path object for all requests. The figures are the median time of a frame and the mean of its
 * bytes.
 */
using System.Diagnostics;
using Arena.Engine.Navigation;

namespace Arena.Bench.Foundation;

/// <summary>Twelve enemies ask for a path in every frame, in an arena of 60 x 60 m with 40 boxes.</summary>
public static class NavigationBench
{
    private const int Frames = 2000;
    private const int Enemies = 12;
    private const float HalfSize = 29;

    public static void Run()
    {
        var world = new World(new() { Seed = 4, Layers = ArenaLayers.CreateTable() });
        // The floor is 1 high and centred at -0.5, so its top lies at 0. Boxes are raised by half
        // their height to stand on it.
        Put(world, new(0, -0.5f, 0), new BoxCollider { Size = new(64, 1, 64) });
        for (var i = 0; i < 40; i++)
        {
            var size = new Vector3(world.Random.Range(0.5f, 3), world.Random.Range(0.2f, 3.2f), world.Random.Range(0.5f, 3));
            Put(world, Place(world) with { Y = size.Y / 2 }, new BoxCollider { Size = size });
        }

        Put(world, new(0, 4, 0), new NavigationGround { Size = new(60, 12, 60) });
        var start = Stopwatch.GetTimestamp();
        world.Navigation.Nearest(Vector3.Zero, 1, NavigationArea.All, out _);
        var building = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        var places = new Vector3[512];
        for (var i = 0; i < places.Length; i++)
            while (!world.Navigation.Nearest(Place(world), 1, NavigationArea.All, out places[i]))
            {
            }

        var path = new NavigationPath();
        var times = new double[Frames];
        // An untimed pass over the same frames, so that first-time compiling and growing buffers
        // stay out of the figures.
        for (var i = 0; i < Frames; i++) FindPaths(i);
        var bytes = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
        {
            start = Stopwatch.GetTimestamp();
            FindPaths(i);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        Array.Sort(times);
        Figure.Print("navigation.twelvePaths", times[Frames / 2], "ms", goal: 0.3);
        Figure.Print("navigation.garbage", bytes / (double)Frames, "B", goal: 0);
        Console.WriteLine(FormattableString.Invariant($"  ground built in {building:0} ms, in a fresh process"));

        void FindPaths(int frame)
        {
            // 512 is a power of two, so "& 511" wraps the index. In frame 511, enemy 1 goes from
            // place 0 (512 & 511) to place 25 (3609 & 511). The two indices differ by 6 * frame +
            // 30 * i + 1, which is odd, so they are never the same.
            for (var i = 0; i < Enemies; i++)
                world.Navigation.FindPath(places[(frame + i) & 511], places[(frame * 7 + i * 31 + 1) & 511], NavigationArea.All, path);
        }
    }

    private static Vector3 Place(World world) => new(world.Random.Range(-HalfSize, HalfSize), 0, world.Random.Range(-HalfSize, HalfSize));

    private static void Put(World world, Vector3 at, Component component)
    {
        var placed = new SceneObject(world, "thing");
        placed.Transform.Position = at;
        placed.Add(component);
        placed.SetActive(true);
    }
}
