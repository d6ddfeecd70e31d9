using Arena.Content.Demonstrations;

namespace Arena.Content.Tests.Units;

/// <summary>The training ground with a player who does what a test says. Nobody has to see it.</summary>
internal sealed class UnitFixture
{
    private const float OnFloor = 0.035f;

    public UnitFixture()
    {
        World = new(new() { Logger = Log, Seed = 1, Layers = ArenaLayers.CreateTable() });
        ArenaLayers.SetUp(World.Physics.Matrix, World.Layers);
        World.Input.Device = Keys;
        Ground = new(World);
    }

    public World World { get; }
    public TrainingGround Ground { get; }
    public MemoryLogger Log { get; } = new();
    public ScriptedInput Keys { get; } = new();

    public IUnitFactory Factory => Ground.Container.Resolve<IUnitFactory>();

    /// <summary>Stands there, at ease.</summary>
    public IUnit EnterHero(string name)
    {
        var hero = Ground.EnterHero(name);
        Step(60);
        return hero;
    }

    public void Step(int frames = 1) => World.Loop.StepFrames(frames);

    /// <summary>Steps on and returns the unit's speed over the ground in each frame.</summary>
    public List<Vector3> Watch(IUnit unit, int frames)
    {
        var speeds = new List<Vector3>();
        for (var i = 0; i < frames; i++)
        {
            var before = unit.Body.Position;
            Step();
            speeds.Add(((unit.Body.Position - before) * 60).Flat());
        }

        return speeds;
    }

    /// <summary>Steps on and returns how many metres feet slid that stood on the floor.</summary>
    public float WatchFeet(IUnit unit, int frames)
    {
        var slid = 0f;
        for (var i = 0; i < frames; i++)
        {
            var (left, right) = (ToeOf(unit, Bone.LeftToe), ToeOf(unit, Bone.RightToe));
            Step();
            slid += Slid(left, ToeOf(unit, Bone.LeftToe)) + Slid(right, ToeOf(unit, Bone.RightToe));
        }

        return slid / unit.Body.Transform.LocalScale.Y;

        float Slid(Vector3 from, Vector3 to) =>
            MathF.Max(from.Y, to.Y) < OnFloor * unit.Body.Transform.LocalScale.Y ? Vectors.FlatDistance(from, to) : 0;
    }

    private static Vector3 ToeOf(IUnit unit, Bone toe) => unit.Animator.GetBone(toe).Position;
}
