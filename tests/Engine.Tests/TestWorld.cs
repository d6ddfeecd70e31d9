using Arena.Engine.Loop;

namespace Arena.Engine.Tests;

/// <summary>A world that a test turns by hand.</summary>
public sealed class TestWorld
{
    public TestWorld(int seed = 1) => World = new(new() { Logger = Log, WallClock = Wall, Seed = seed });

    public World World { get; }
    public MemoryLogger Log { get; } = new();
    public HandTurnedTime Wall { get; } = new();

    public void Step(int frames = 1) => World.Loop.StepFrames(frames);

    /// <summary>An active object at the root.</summary>
    public SceneObject Object(string name = "object", params Component[] components)
    {
        var made = new SceneObject(World, name);
        foreach (var component in components) made.Add(component);
        made.SetActive(true);
        return made;
    }
}
