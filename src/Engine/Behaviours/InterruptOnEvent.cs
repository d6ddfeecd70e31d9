namespace Arena.Engine.Behaviours;

/// <summary>Breaks a task off when an event comes, and runs another one in its place.</summary>
public sealed class InterruptOnEvent(string eventName, TreeTask answer, TreeTask task) : TreeTask
{
    private bool _hasCome;
    private bool _isAnswering;

    protected override IReadOnlyList<TreeTask> Children { get; } = [answer, task];

    protected override void OnStart() => _isAnswering = false;

    protected override void OnEvent(string name) => _hasCome |= name == eventName;

    protected override TreeStatus OnUpdate()
    {
        if (_hasCome)
        {
            _hasCome = false;
            _isAnswering = true;
            answer.Abort();
            task.Abort();
        }

        return _isAnswering ? answer.Run() : task.Run();
    }
}
