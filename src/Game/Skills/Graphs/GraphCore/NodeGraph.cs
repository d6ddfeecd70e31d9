/*
 * Keeps a flat list of nodes, where folder membership is only a reference on each node. Adding or
 * copying a node goes through Insert, which gives it an id and puts it into the current folder.
 * CopyInto duplicates a whole graph with the same ids.
 */
namespace Arena.Game.Skills.Graphs.GraphCore;

/// <summary>Owns nodes, those inside folders included.</summary>
public class NodeGraph : AuthoredAsset
{
    private readonly List<Node> _nodes = [];
    /// <summary>
    /// Only grows, even after RemoveNode or Clear, so a key is not given out twice. Copies take it
    /// over, so their new nodes can't clash with copied ones.
    /// </summary>
    private int _lastId;

    public IReadOnlyList<Node> Nodes => _nodes;

    /// <summary>New nodes are put into it.</summary>
    public Node? CurrentFolder { get; set; }

    /// <summary>Null for an authored graph, which belongs to no world.</summary>
    public ILogger? Logger { get; set; }

    public virtual Node AddNode(Type type) => Add((Node)Activator.CreateInstance(type)!);

    public T Add<T>(T node) where T : Node
    {
        if (node.Graph is not null) throw new InvalidOperationException($"{node} belongs to the graph '{node.Graph}' already.");
        Insert(node);
        return node;
    }

    public virtual Node CopyNode(Node original) => Insert(original.CopyFor(this));

    public virtual void RemoveNode(Node node)
    {
        while (node.Folder is not null) node.RemoveFromFolder();
        node.ClearConnections();
        _nodes.Remove(node);
        if (CurrentFolder == node) CurrentFolder = null;
    }

    public virtual void Clear()
    {
        _nodes.Clear();
        CurrentFolder = null;
    }

    public List<Node> GetNodesFromFolder(Node folder) => _nodes.FindAll(node => node.Folder == folder);

    /// <summary>Shares no node, port or variable with this graph.</summary>
    public virtual NodeGraph Copy() => CopyInto(new NodeGraph());

    protected T CopyInto<T>(T copy) where T : NodeGraph
    {
        copy.AssetName = AssetName;
        copy._lastId = _lastId;
        var copies = new Dictionary<Node, Node>(_nodes.Count);
        // All nodes are cloned before any link is set, since folders and connections may point to
        // nodes later in the list.
        foreach (var node in _nodes) copy._nodes.Add(copies[node] = node.CopyFor(copy));
        foreach (var (source, node) in copies)
        {
            // Set directly instead of through AddChildNode, because the folder's ports are copied
            // already and must not be rewired.
            if (source.Folder is { } folder) node.Folder = copies[folder];
            for (var i = 0; i < node.Ports.Count; i++) node.Ports[i].CopyConnections(source.Ports[i], copies);
        }
        return copy;
    }

    private Node Insert(Node node)
    {
        node.Attach(this, ++_lastId);
        _nodes.Add(node);
        // Comes after the node is listed, because a folder finds its children through the graph's
        // list.
        CurrentFolder?.AddChildNode(node);
        return node;
    }
}
