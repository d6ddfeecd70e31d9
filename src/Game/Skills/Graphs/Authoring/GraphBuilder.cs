using static Arena.Game.Skills.Graphs.SkillContextUtility;

namespace Arena.Game.Skills.Graphs.Authoring;

/// <summary>Makes a graph from steps that are written from top to bottom. See <see cref="GraphSteps"/> for the steps.</summary>
public sealed class GraphBuilder(string name)
{
    private readonly SkillContext _graph = new() { AssetName = name };
    private readonly List<Node> _entries = [];
    private readonly List<(string Name, Node[] Nodes)> _folders = [];

    // What the skill writes into its graph. Each is declared when it is first asked for.
    public UnitSharedVariable Unit => field ??= Variable<UnitSharedVariable>(UnitVariableKey);

    public UnitListSharedVariable FoundTargets => field ??= Variable<UnitListSharedVariable>(EnemyTargetsKey);

    public BoolSharedVariable AutoRun => field ??= Variable<BoolSharedVariable>(AutoMoveToEnemyKey);

    public Vector2SharedVariable UsageRange => field ??= Variable<Vector2SharedVariable>(UsageRangeVariableKey);

    public Vector2SharedVariable Joystick => field ??= Variable<Vector2SharedVariable>(JoystickKey);

    public ButtonStateSharedVariable Button => field ??= Variable<ButtonStateSharedVariable>(SkillButtonVariableKey);

    /// <summary>Declares a variable of the graph, and returns what nodes refer to it by.</summary>
    public T Variable<T>(string variableName, T? initial = null) where T : SharedVariable, new()
    {
        if (_graph.GetVariable(variableName) is not null)
            throw new InvalidOperationException($"The graph '{name}' has a variable '{variableName}' already.");
        var variable = initial ?? new T();
        variable.Name = variableName;
        _graph.Variables.Add(variable);
        return new T { Name = variableName, IsShared = true };
    }

    public GraphBuilder OnStart(params ReadOnlySpan<GraphStep> steps) => Enter(new StartTaskNode(), steps);

    /// <summary>Undoes what the nodes may have done so far. It may run twice, and beside the skill that comes next.</summary>
    public GraphBuilder OnInterrupt(params ReadOnlySpan<GraphStep> steps) => Enter(new InterruptTaskNode(), steps);

    public GraphBuilder Folder(string folderName, params Node[] nodes)
    {
        _folders.Add((folderName, nodes));
        return this;
    }

    public SkillContext Build()
    {
        foreach (var entry in _entries) Collect(entry);
        GraphCheck.Run(_graph);
        foreach (var (folderName, nodes) in _folders)
        {
            var folder = _graph.Add(new FolderNode { Name = folderName });
            foreach (var node in nodes) folder.AddChildNode(node);
        }
        GraphCheck.CheckFolders(_graph);
        return _graph;
    }

    private GraphBuilder Enter(Node entry, ReadOnlySpan<GraphStep> steps)
    {
        if (_entries.Exists(other => other.GetType() == entry.GetType()))
            throw new InvalidOperationException($"The graph '{name}' has its node '{entry}' already.");
        _entries.Add(steps.IsEmpty ? entry : entry.Wire(OutputSkillTaskNode.NextPortName, GraphSteps.Chain(steps).First));
        return this;
    }

    private void Collect(Node node)
    {
        if (node.Graph == _graph) return;
        _graph.Add(node);
        foreach (var other in node.Outputs.SelectMany(port => port.Connections)) Collect(other.Node);
    }
}
