namespace Arena.Game.Tests.Fakes;

/// <summary>A world with the game's layers that a test turns by hand, and units in it that do only as they are told.</summary>
public sealed class TestArena
{
    public TestArena(int seed = 1)
    {
        World = new(new() { Logger = Log, Seed = seed, Layers = ArenaLayers.CreateTable() });
        ArenaLayers.SetUp(World.Physics.Matrix, World.Layers);
    }

    public World World { get; }
    public MemoryLogger Log { get; } = new();

    public void Step(int frames = 1) => World.Loop.StepFrames(frames);

    /// <summary>Looks north until it is turned.</summary>
    public FakeUnit AddUnit(UnitType team, Vector3 position = default, int health = 100)
    {
        var sceneObject = new SceneObject(World, team.ToString());
        sceneObject.Transform.Position = position;
        var unit = new FakeUnit { Team = team };
        sceneObject.Add(unit);
        sceneObject.Add(new HealthSystem());
        unit.State.InitHealthLimit(health);
        UnitUtils.RestoreLayer(unit.Body, team);
        sceneObject.SetActive(true);
        return unit;
    }
}
