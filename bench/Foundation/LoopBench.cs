/*
 * Fills a world with 500 active objects whose component has an empty update, then times single
 * steps of its loop, so that the figure holds the engine's overhead and no work of a game.
 */
namespace Arena.Bench.Foundation;

/// <summary>What the engine itself costs in a frame in which nothing happens.</summary>
public static class LoopBench
{
    private const int Count = 500;

    public static void Run()
    {
        var world = new World();
        for (var i = 0; i < Count; i++)
        {
            var thing = new SceneObject(world, "thing");
            thing.Add<Idle>();
            thing.SetActive(true);
        }

        Figure.Measure("loop.emptyFrame", () => world.Loop.StepFrames(1), goalMicroseconds: 20);
    }

    private sealed class Idle : Component, IUpdate
    {
        public void Update(float deltaTime)
        {
        }
    }
}
