namespace Arena.Engine.Behaviours;

/// <summary>Runs a task for as long as the condition succeeds. Asked anew in every frame, it breaks the task off.</summary>
public sealed class While(TreeTask condition, TreeTask task) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [condition, task];

    protected override TreeStatus OnUpdate()
    {
        if (condition.Run() == TreeStatus.Success) return task.Run();
        task.Abort();
        return TreeStatus.Failure;
    }
}

/// <summary>Does something in every frame until the condition succeeds.</summary>
public sealed class Until(TreeTask condition, TreeTask meanwhile) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [condition, meanwhile];

    protected override TreeStatus OnUpdate()
    {
        if (condition.Run() != TreeStatus.Success)
        {
            meanwhile.Run();
            return TreeStatus.Running;
        }

        meanwhile.Abort();
        return TreeStatus.Success;
    }
}

public sealed class Not(TreeTask condition) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [condition];

    protected override TreeStatus OnUpdate() => condition.Run() switch
    {
        TreeStatus.Success => TreeStatus.Failure,
        TreeStatus.Failure => TreeStatus.Success,
        var status => status,
    };
}

/// <summary>Succeeds however the task ends.</summary>
public sealed class Try(TreeTask task) : TreeTask
{
    protected override IReadOnlyList<TreeTask> Children { get; } = [task];

    protected override TreeStatus OnUpdate() => task.Run() == TreeStatus.Running ? TreeStatus.Running : TreeStatus.Success;
}

/// <summary>Breaks a task off when an event comes, and runs another one in its place.</summary>
public sealed class AnswerEvent(string eventName, TreeTask answer, TreeTask task) : TreeTask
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
