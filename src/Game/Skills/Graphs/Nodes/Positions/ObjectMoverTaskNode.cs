namespace Arena.Game.Skills.Graphs.Nodes.Positions;

/// <summary>
/// Moves an object in a task of its own, at the end of each frame, when everything that it follows has moved.
/// The task outlives the node and the skill, but not the unit.
/// </summary>
[NodeInfo(help: "Движение объекта между двумя точками")]
public abstract class ObjectMoverTaskNode : TwoSideSkillNode, IPositionProvider
{
    private Routine? _task;

    public override bool Instant => false;

    public Vector3 Position { get; protected set; }

    protected virtual bool KeepsWaiting => true;

    public override IEnumerator OnUpdate()
    {
        while (_task is { IsRunning: true } && KeepsWaiting) yield return null;
        if (_task?.Error is not null) Runner.Fail();
    }

    protected abstract IEnumerator Move();

    protected override void OnEnter() => _task = Launcher.Owner!.Body.Transform.Object.StartRoutine(Move(), Name);

    protected void Cancel() => _task?.Stop();
}
