using Arena.Content.Moves;
using Arena.Engine;
using Arena.Engine.Logging;

namespace Arena.Gallery;

/// <summary>One figure in an empty world. Its body follows where its clips carry it, as in the game.</summary>
internal sealed class MoveStage
{
    private const float Frame = 1 / 60f;

    private readonly World _world = new(new() { Logger = new MemoryLogger(), Seed = 1 });
    private readonly FigureMoves _moves;
    private readonly SceneObject _body;
    private readonly SceneObject _skin;
    private readonly List<string> _heard = [];

    public MoveStage(FigureMoves moves)
    {
        _moves = moves;
        _body = new(_world, "body");
        _skin = new(_body, "skin");
        Animator = new(moves.Skeleton, moves.Controller);
        Animator.Receive("AnimatorEvent", name => _heard.Add((string)name!));
        _skin.Add(Animator);
        _body.SetActive(true);
    }

    public Animator Animator { get; }
    public float Time => (float)_world.Clock.Time;

    /// <summary>Metres a second, right and forward of the body; the game's movement would do this.</summary>
    public Vector2 Speed { get; set; }

    public void Step()
    {
        var way = new Vector3(Speed.X, 0, Speed.Y) * Frame;
        _body.Transform.Position += _body.Transform.ToWorldDirection(way);
        Animator.Parameters.SetFloat("MovementSpeed", Math.Min(1, Speed.Length() / 5));
        _world.Loop.StepFrames(1);

        _body.Transform.Position = _skin.Transform.Position;
        _body.Transform.Rotation = _skin.Transform.Rotation;
        _skin.Transform.LocalPosition = default;
        _skin.Transform.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Keeps what is seen now, and all that was heard since the last picture.</summary>
    public MovePicture Take()
    {
        var joints = new Vector3[Skeleton.BoneCount];
        var rows = Animator.BoneRows;
        for (var i = 0; i < joints.Length; i++)
        {
            var bind = new Vector4(_moves.Skeleton.Bind((Bone)i), 1);
            joints[i] = new(Vector4.Dot(rows[i * 3], bind), Vector4.Dot(rows[i * 3 + 1], bind), Vector4.Dot(rows[i * 3 + 2], bind));
        }

        var picture = new MovePicture(joints, _body.Transform.Position, Time, string.Join(" ", _heard));
        _heard.Clear();
        return picture;
    }
}

internal sealed record MovePicture(Vector3[] Joints, Vector3 Body, float Time, string Heard)
{
    public Vector3 this[Bone bone] => Joints[(int)bone];
}
