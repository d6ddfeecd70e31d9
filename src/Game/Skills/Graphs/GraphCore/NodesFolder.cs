/*
 * Moves connections between inner nodes and the folder's own dynamic ports as nodes enter, leave
 * or are reconnected. A folder port isn't connected to the inner port it stands for: the two are
 * matched by name alone. AddChildNode and RemoveChildNode go through Alone, which lifts this
 * folder out of any outer one for the change, then through PutIn or TakeOut, which run their edits
 * inside Rewire. Rewire ends with ConvertConnections, which makes inner links direct and adds or
 * drops ports. The folder must belong to a graph first, as its children are looked up there.
 */
namespace Arena.Game.Skills.Graphs.GraphCore;

/// <summary>
/// Groups nodes. A connection across its border ends at a port of the folder that stands for the inner node's port;
/// connections between two inner nodes are direct.
/// </summary>
[NodeInfo(Color = NodeColors.Folder)]
public class NodesFolder : Node
{
    /// <summary>
    /// An output with this name gets no folder port, so its connections stay direct even across the
    /// border.
    /// </summary>
    private const string PrivatePortName = "interrupt";

    // The folder's own rewiring must not be taken for a change by the author.
    private bool _isRewiring;

    private NodesFolder? Outer => Folder as NodesFolder;

    protected List<Node> Children => Graph?.GetNodesFromFolder(this) ?? [];

    public static string GetNodePortName(Node node, NodePort port) => GetNodePortName(node, port.FieldName);

    public static string GetNodePortName(Node node, string portName) => $"{portName}_{node.Key}";

    /// <summary>The key comes last: the port of a nested folder has keys in its own name.</summary>
    public static NodePort? GetNodePort(List<Node> nodes, string nameWithKey, IO direction)
    {
        // For input_FolderNode3_FolderNode5 the name is input_FolderNode3 and the key FolderNode5.
        // A name without an underscore makes the slice throw.
        var split = nameWithKey.LastIndexOf('_');
        var (name, key) = (nameWithKey[..split], nameWithKey[(split + 1)..]);
        return nodes.Find(node => node.Key == key)?.GetPort(name) is { } port && port.Direction == direction ? port : null;
    }

    public bool InsideThisFolder(Node node) => node.Folder == this;

    public NodePort? GetChildNodePort(NodePort port) => GetNodePort(Children, port.FieldName, port.Direction);

    public override void AddChildNode(Node node)
    {
        if (InsideThisFolder(node)) throw new InvalidOperationException($"Folder {Name} already contains node {node.Name}");
        while (node.Folder is NodesFolder former) former.Alone(() => former.TakeOut(node));
        Alone(() => PutIn(node));
    }

    public override void RemoveChildNode(Node node)
    {
        if (!InsideThisFolder(node)) throw new InvalidOperationException($"Folder {Name} doesn't contains node {node.Name}");
        Alone(() => TakeOut(node));
        // The node moves up one level only, which is why taking it out of all folders needs a
        // loop.
        Outer?.AddChildNode(node);
    }

    public override void OnCreateConnection(NodePort from, NodePort to) => Rewire(null);

    public override void OnRemoveConnection(NodePort port) => Rewire(null);

    public override void ClearConnections()
    {
        // Children leave first, so that connections across the border return to their own ports
        // before the folder's ports are cleared.
        foreach (var node in Children) RemoveChildNode(node);
        base.ClearConnections();
    }

    private void Rewire(Action? change)
    {
        // A change passed in during rewiring is not run, so PutIn and TakeOut must not be called
        // on a folder that is rewiring. Plain notifications can be skipped, as the running call
        // ends with ConvertConnections.
        if (_isRewiring) return;
        _isRewiring = true;
        try
        {
            change?.Invoke();
            ConvertConnections();
        }
        finally
        {
            _isRewiring = false;
        }
    }

    /// <summary>A border is only redrawn while no other lies around it: then each connection across it is stored at one port.</summary>
    private void Alone(Action change)
    {
        // Kept in a local because TakeOut clears Folder, after which Outer is null.
        var outer = Outer;
        outer?.Alone(() => outer.TakeOut(this));
        change();
        outer?.Alone(() => outer.PutIn(this));
    }

    private void PutIn(Node node)
    {
        node.Folder = this;
        Rewire(() => AddDynamicPorts(node));
    }

    private void TakeOut(Node node) => Rewire(() =>
    {
        RemoveDynamicPorts(node);
        // Last: until then a folder that is taken out keeps its ports because of those of this one.
        node.Folder = null;
    });

    private void AddDynamicPorts(Node node)
    {
        // A snapshot, since the node may itself be a folder whose ports change as connections
        // move.
        foreach (var port in node.Ports.ToArray())
            foreach (var other in port.GetConnections())
                if (!InsideThisFolder(other.Node))
                    LeadThroughFolder(port, other);
    }

    private void RemoveDynamicPorts(Node node)
    {
        foreach (var port in node.Ports.ToArray())
        {
            // Links to nodes that stay inside now cross the border, so they are led through the
            // folder first. The leaving node's own folder port then hands its connections back.
            CreateConnectionsToOutsideNodes(port);
            if (GetPort(GetNodePortName(node, port)) is not { } folderPort) continue;
            foreach (var other in folderPort.GetConnections()) port.Connect(other);
            RemoveDynamicPort(folderPort);
        }
    }

    private void CreateConnectionsToOutsideNodes(NodePort outside)
    {
        foreach (var other in outside.GetConnections())
            if (InsideThisFolder(other.Node) && other.Node != outside.Node)
                LeadThroughFolder(other, outside);
    }

    private void LeadThroughFolder(NodePort inside, NodePort outside)
    {
        // If A leads to an inner B with key FolderNode7, A ends up connected to the folder's port
        // input_FolderNode7, and B's input has no connection left.
        if (TakeFolderPort(inside) is not { } folderPort) return;
        outside.Connect(folderPort);
        outside.Disconnect(inside);
    }

    private NodePort? TakeFolderPort(NodePort inside) =>
        inside.Direction == IO.Input ? CreateInputConnection(inside.Node, inside) : CreateOutputConnection(inside.Node, inside);

    private NodePort CreateInputConnection(Node node, NodePort input) => TakePort(GetNodePortName(node, input), IO.Input);

    private NodePort? CreateOutputConnection(Node node, NodePort output) =>
        output.FieldName == PrivatePortName ? null : TakePort(GetNodePortName(node, output), IO.Output);

    private NodePort TakePort(string name, IO direction) => GetPort(name) ?? AddDynamicPort(name, direction);

    private void ConvertConnections()
    {
        RerouteSelfConnections(FindSelfConnections());
        ManageDynamicPorts();
    }

    private Dictionary<NodePort, List<NodePort>> FindSelfConnections() => Outputs
        .Select(output => (Output: output, Inputs: output.GetConnections().FindAll(input => input.Node == this)))
        .Where(found => found.Inputs.Count > 0)
        .ToDictionary(found => found.Output, found => found.Inputs);

    /// <summary>
    /// When A is inside and its target B joins, the link first runs from the folder's output for A
    /// to the folder's input for B. Here it becomes a direct link from A to B. The input port is
    /// dropped only if nothing else uses it.
    /// </summary>
    private void RerouteSelfConnections(Dictionary<NodePort, List<NodePort>> connections)
    {
        foreach (var (output, inputs) in connections)
        {
            foreach (var input in inputs)
            {
                if (GetChildNodePort(output) is not { } from || GetChildNodePort(input) is not { } to) continue;
                from.Connect(to);
                output.Disconnect(input);
                if (!IsInUse(input)) Drop(input);
            }
            RemoveDynamicPort(output);
        }
    }

    private void ManageDynamicPorts()
    {
        foreach (var port in Children.SelectMany(node => node.Ports).ToArray())
        {
            if (port.IsConnected) TryRemoveDynamicPort(port);
            else TakeFolderPort(port);
        }
    }

    private void TryRemoveDynamicPort(NodePort childNodePort)
    {
        if (childNodePort.Connections.All(other => InsideThisFolder(other.Node))
            && GetPort(GetNodePortName(childNodePort.Node, childNodePort)) is { } port && !IsInUse(port))
            Drop(port);
    }

    /// <summary>A connection may also cross the border of an enclosing folder, which then has a port for this one.</summary>
    private NodePort? OuterPort(NodePort port) => Outer?.GetPort(GetNodePortName(this, port));

    /// <summary>
    /// Inside an outer folder, a crossing connection is stored at the outer port and this one looks
    /// unconnected, so the check climbs outwards.
    /// </summary>
    private bool IsInUse(NodePort port) => port.IsConnected || (OuterPort(port) is { } outerPort && Outer!.IsInUse(outerPort));

    private void Drop(NodePort port)
    {
        // The outer port stands for this one, so it goes too, starting from the outermost folder.
        if (OuterPort(port) is { } outerPort) Outer!.Drop(outerPort);
        RemoveDynamicPort(port);
    }
}
