/*
 * Holds what graph members share: named ports, an id and the enclosing folder. The constructor
 * creates the ports that the class attributes declare, and the owning graph then calls Attach to
 * set itself and the id. Copying takes two passes: CopyFor clones the node and its ports, and the
 * graph restores folders and connections once all the copies exist.
 */
namespace Arena.Game.Skills.Graphs.GraphCore;

/// <summary>A member of a graph, with named ports.</summary>
public abstract class Node
{
    /// <summary>
    /// Not readonly, because CopyFor must give the clone a list of its own; MemberwiseClone leaves
    /// it sharing the source's.
    /// </summary>
    private List<NodePort> _ports = [];
    /// <summary>
    /// Set by Attach and carried over by MemberwiseClone, so a node of class FolderNode with id 5
    /// has the key FolderNode5 in a copied graph too.
    /// </summary>
    private int _id;

    protected Node()
    {
        Class = NodeClass.Of(GetType());
        Name = Class.Name;
        foreach (var port in Class.Ports) _ports.Add(new(this, port.Name, port.Direction, port));
    }

    public NodeClass Class { get; }

    public string Name { get; set; }

    public NodeGraph? Graph { get; private set; }

    public Node? Folder { get; internal set; }

    /// <summary>Unique in its graph, and the same in every copy of it: folders name their ports after it.</summary>
    public string Key => $"{GetType().Name}{_id}";

    public IReadOnlyList<NodePort> Ports => _ports;

    public IEnumerable<NodePort> Inputs => _ports.Where(port => port.Direction == IO.Input);

    public IEnumerable<NodePort> Outputs => _ports.Where(port => port.Direction == IO.Output);

    public virtual void AddChildNode(Node node) => throw NotAFolder();

    public virtual void RemoveChildNode(Node node) => throw NotAFolder();

    public virtual object? GetValue(NodePort port)
    {
        Graph?.Logger?.Warning($"No GetValue(NodePort port) override defined for {GetType().Name}");
        return null;
    }

    public virtual void OnCreateConnection(NodePort from, NodePort to)
    {
    }

    public virtual void OnRemoveConnection(NodePort port)
    {
    }

    public virtual void ClearConnections()
    {
        // Goes through a snapshot, since disconnecting can make a folder drop ports from this very
        // list.
        foreach (var port in _ports.ToArray()) port.ClearConnections();
    }

    public void RemoveFromFolder() => Folder?.RemoveChildNode(this);

    public NodePort? GetPort(string fieldName)
    {
        foreach (var port in _ports)
            if (port.FieldName == fieldName)
                return port;
        return null;
    }

    public NodePort? GetInputPort(string fieldName) => GetPort(fieldName) is { Direction: IO.Input } port ? port : null;

    public NodePort? GetOutputPort(string fieldName) => GetPort(fieldName) is { Direction: IO.Output } port ? port : null;

    public override string ToString() => Name;

    internal void Attach(NodeGraph graph, int id) => (Graph, _id) = (graph, id);

    /// <summary>With the same settings and ports, but without connections and outside any folder.</summary>
    internal Node CopyFor(NodeGraph graph)
    {
        var copy = (Node)MemberwiseClone();
        copy.Graph = graph;
        copy.Folder = null;
        copy._ports = new(_ports.Count);
        // Keeps the order and includes dynamic ports, because the graph pairs the ports of source
        // and copy by index.
        foreach (var port in _ports) copy._ports.Add(new(copy, port.FieldName, port.Direction, port.Declaration));
        // Last, so that an override already sees the new graph and ports.
        copy.Init();
        return copy;
    }

    /// <summary>Called on a fresh copy, whose fields still refer to the objects of its source.</summary>
    protected virtual void Init()
    {
    }

    protected NodePort AddDynamicPort(string fieldName, IO direction)
    {
        _ports.Add(new(this, fieldName, direction, declaration: null));
        return _ports[^1];
    }

    protected void RemoveDynamicPort(NodePort port)
    {
        // Done before removal, so that no other port stays connected to one that its node no
        // longer lists.
        port.ClearConnections();
        _ports.Remove(port);
    }

    private InvalidOperationException NotAFolder() => new($"{Name} is not a folder");
}
