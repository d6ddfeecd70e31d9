using Arena.Game.Foundation.Pools;
using Arena.Game.Skills.Graphs.Members;

namespace Arena.Game.Skills.Graphs;

/// <summary>
/// A skill written as a graph, and its runner. The authored graph is never run: each unit's skill builds a copy, whose variables
/// keep their values from one use to the next.
/// </summary>
public sealed class SkillContext : NodeGraph, ISkillContext
{
    private readonly List<(GraphRun Run, ICoroutineContainer Container)> _parallelTasks = [];
    private ISkillTaskNode[] _listeners = [];
    private IActiveSkill? _skillLauncher;

    // The main run or the interrupt run, whichever was started last.
    private GraphRun? _run;
    private bool _isInterrupting;

    /// <summary>An error has ended the interrupt run: nothing more can be undone.</summary>
    public event Action? InterruptFailed;

    public string Description { get; set; } = "There is a skill";

    public List<SharedVariable> Variables { get; set; } = [];

    public IActiveSkill Launcher => _skillLauncher ?? throw new InvalidOperationException($"The graph '{this}' has not been built.");

    /// <summary>Where projectiles come from.</summary>
    public IPoolsManager? Pools { get; set; }

    /// <summary>Of the current use. It stays open while the interrupt chain runs.</summary>
    public SkillScope? Scope { get; set; }

    public StartTaskNode EnterNode =>
        Find<StartTaskNode>() ?? throw new InvalidOperationException($"The graph '{this}' has no start node.");

    public InterruptTaskNode? InterruptNode => Find<InterruptTaskNode>();

    public bool HasInterruptNodes => InterruptNode is not null || _run?.Node?.Interrupted is not null;

    private World World => Launcher.Owner!.World;

    /// <summary>There is only one of each entry: asking for a second returns the first.</summary>
    public override Node AddNode(Type type)
    {
        var isEntry = type == typeof(StartTaskNode) || type == typeof(InterruptTaskNode);
        return (isEntry ? SkillContextUtility.GetNode(this, type) : null) ?? base.AddNode(type);
    }

    public override SkillContext Copy() =>
        CopyInto(new SkillContext { Description = Description, Variables = Variables.ConvertAll(variable => variable.DeepClone()) });

    public void Build(IActiveSkill skillLauncher)
    {
        _skillLauncher = skillLauncher;
        Logger = World.Logger;
        StopParallelTasks();
        var tasks = Nodes.OfType<ISkillTaskNode>().ToArray();
        foreach (var node in tasks) node.InitVariables();
        foreach (var node in tasks) node.CachePorts();
        _listeners = Array.FindAll(tasks, node => TypeMembers.Of(node.GetType()).HearsAnimationEvents);
        _ = EnterNode;
    }

    public IEnumerator OnUpdate()
    {
        _run?.Abandon();
        var run = ReplaceRun(isInterrupting: false);
        return run.Guard(MainRoutine(run));
    }

    public IEnumerator OnInterrupt()
    {
        var interrupted = _run;
        var run = ReplaceRun(isInterrupting: true);
        return run.Guard(InterruptRoutine(run, interrupted));
    }

    public ICoroutineContainer StartParallelTask(ISkillTaskNode node)
    {
        var (run, container) = (new GraphRun(World.Clock, Report), new CoroutineContainer(World));
        // Listed first: its very first step may stop all branches.
        _parallelTasks.Add((run, container));
        container.Start(run.Guard(ParallelTaskRoutine(run, node)));
        return container;
    }

    public void StopParallelTasks()
    {
        while (_parallelTasks.Count > 0)
        {
            var (run, container) = _parallelTasks[0];
            _parallelTasks.RemoveAt(0);
            container.Stop();
            run.Abandon();
        }
    }

    /// <summary>Ends every run where it stands, without an interrupt chain.</summary>
    public void Stop()
    {
        _run?.Abandon();
        StopParallelTasks();
    }

    public void HandleAnimatorEvent(string eventName)
    {
        foreach (var node in _listeners)
        {
            try
            {
                node.HandleAnimationEvent(eventName);
            }
            catch (Exception error)
            {
                Report(node, error);
            }
        }
    }

    public SharedVariable? GetVariable(string? name)
    {
        if (name is null) Logger?.Error($"Can't find variable {name} or variables is null");
        foreach (var variable in Variables)
            if (variable.Name == name)
                return variable;
        return null;
    }

    /// <summary>
    /// After an error that has been logged: the skill ends through its interrupt chain, or at once if that is what failed.
    /// </summary>
    internal void Fail()
    {
        if (!_isInterrupting)
        {
            Launcher.Interrupt();
            return;
        }
        Stop();
        InterruptFailed?.Invoke();
    }

    private void Report(ISkillTaskNode? node, Exception error)
    {
        World.Report(node is null ? ToString() : $"{this}.{node.Name}", error);
        Fail();
    }

    private GraphRun ReplaceRun(bool isInterrupting)
    {
        _run?.Stop();
        _isInterrupting = isInterrupting;
        return _run = new(World.Clock, Report);
    }

    private IEnumerator MainRoutine(GraphRun run)
    {
        for (ISkillTaskNode? node = EnterNode; node is not null;)
        {
            run.Enter(node);
            if (!run.IsStopped && !node.Instant) yield return node.OnUpdate();
            if (run.IsStopped) yield break;
            node = node.IsInterrupted ? node.Interrupted : node.Next;
            run.Exit();
        }
        StopParallelTasks();
    }

    private static IEnumerator ParallelTaskRoutine(GraphRun run, ISkillTaskNode first)
    {
        for (var node = first; node is { CanLaunch: true }; node = node.Next)
        {
            run.Enter(node);
            if (!run.IsStopped && !node.Instant) yield return node.OnUpdate();
            if (run.IsStopped) yield break;
            run.Exit();
        }
    }

    private IEnumerator InterruptRoutine(GraphRun run, GraphRun? interrupted)
    {
        StopParallelTasks();
        interrupted?.Exit();
        for (ISkillTaskNode? node = InterruptNode; node is not null;)
        {
            run.Enter(node);
            if (run.IsStopped) yield break;
            yield return node.OnUpdate();
            node = node.Next;
            run.Exit();
        }
        yield return null;
    }

    private T? Find<T>() where T : Node
    {
        for (var i = 0; i < Nodes.Count; i++)
            if (Nodes[i] is T found)
                return found;
        return null;
    }
}
