namespace Arena.Game.Skills.Graphs;

/// <summary>A folder of a skill graph. It is never run: it tells which node stands behind each of its ports.</summary>
[NodeInfo("Folder", "Папка объединяющая в себе несколько нод")]
public sealed class FolderNode : NodesFolder, ISkillTaskNode
{
    private Dictionary<string, ISkillTaskNode?>? _inputNodes;
    private Dictionary<string, ISkillTaskNode?>? _outputNodes;

    public bool IsRunning => false;

    public bool IsInterrupted => false;

    public string Description => Class.Help;

    public bool CanLaunch { get; set; }

    public ISkillTaskNode? Next => null;

    public ISkillTaskNode? Interrupted => null;

    public bool Instant => true;

    // Two maps built apart: outputs need the inputs of other folders, which may lead back to this one.
    private Dictionary<string, ISkillTaskNode?> InputNodes => _inputNodes ??= Map(IO.Input, (inner, _) => inner);

    private Dictionary<string, ISkillTaskNode?> OutputNodes => _outputNodes ??= Map(IO.Output, (_, own) => Outside(own));

    public ISkillTaskNode? GetNodeInsideFolder(string inputPortName)
    {
        Graph?.Logger?.Error($"Try get input {inputPortName}");
        return InputNodes.GetValueOrDefault(inputPortName);
    }

    public ISkillTaskNode? GetNodeOutsideFolder(BaseSkillTaskNode nodeInCurrentFolder, string outputPortName) =>
        OutputNodes.GetValueOrDefault(GetNodePortName(nodeInCurrentFolder, outputPortName));

    public void InitVariables() => _ = (InputNodes, OutputNodes);

    public IEnumerator OnUpdate() => BaseSkillTaskNode.Nothing;

    public void CachePorts()
    {
    }

    public void Enter()
    {
    }

    public void Exit()
    {
    }

    public void HandleAnimationEvent(string eventName)
    {
    }

    public void Interrupt()
    {
    }

    public void Abandon()
    {
    }

    protected override void Init() => _inputNodes = _outputNodes = null;

    /// <summary>A connection that also crosses the border of an enclosing folder is stored at that folder's port.</summary>
    private NodePort? Outside(NodePort own) => own.Connection
        ?? (Folder is FolderNode outer && outer.GetPort(GetNodePortName(this, own)) is { } port ? outer.Outside(port) : null);

    /// <param name="direction">Which of the folder's ports.</param>
    /// <param name="destination">From an inner port and the folder's port for it, to the input port at which a run arrives.</param>
    private Dictionary<string, ISkillTaskNode?> Map(IO direction, Func<NodePort, NodePort, NodePort?> destination)
    {
        var map = new Dictionary<string, ISkillTaskNode?>();
        foreach (var inner in Children.SelectMany(node => node.Ports).Where(port => port.Direction == direction))
            if (GetPort(GetNodePortName(inner.Node, inner)) is { } own && destination(inner, own) is { } port)
                map[own.FieldName] = port.Node is FolderNode folder
                    ? folder.GetNodeInsideFolder(port.FieldName)
                    : port.Node as ISkillTaskNode;
        return map;
    }
}
