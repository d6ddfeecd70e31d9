namespace Arena.Content.Tests.Moves;

/// <summary>A figure in an empty world, whose body follows its skin as the game's does.</summary>
internal sealed class MoveFixture
{
    private readonly SceneObject _body;
    private readonly SceneObject _skin;

    public MoveFixture(FigureMoves moves)
    {
        _body = new(World, "body");
        _skin = new(_body, "skin");
        Animator = new(moves.Skeleton, moves.Controller);
        _skin.Add(Animator);
        _body.SetActive(true);
        for (var i = 0; i < 30; i++) Step();
    }

    public World World { get; } = new(new() { Logger = new MemoryLogger(), Seed = 1 });
    public Animator Animator { get; }
    public Vector3 Speed { get; set; }
    public float Turning { get; set; }

    public Vector3 this[Bone bone] => Animator.Bone(bone).Transform.Position;

    public void Step()
    {
        _body.Transform.Position += Speed / 60;
        _body.Transform.EulerAngles += new Vector3(0, Turning / 60, 0);
        Animator.Parameters.SetFloat("MovementSpeed", Math.Min(1, Speed.Length() / 5));
        World.Loop.StepFrames(1);
        _body.Transform.Position = _skin.Transform.Position;
        _body.Transform.Rotation = _skin.Transform.Rotation;
        _skin.Transform.LocalPosition = default;
        _skin.Transform.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Steps on and returns how far feet slid that stood on the floor, in metres.</summary>
    public float StepAndMeasureSliding()
    {
        var before = (this[Bone.LeftToe], this[Bone.RightToe]);
        Step();
        return Slid(before.Item1, this[Bone.LeftToe]) + Slid(before.Item2, this[Bone.RightToe]);
    }

    private static float Slid(Vector3 from, Vector3 to) =>
        from.Y < 0.035f && to.Y < 0.035f ? new Vector2(to.X - from.X, to.Z - from.Z).Length() : 0;
}
