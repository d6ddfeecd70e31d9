namespace Arena.Game.Skills.Graphs.GraphCore;

/// <summary>One end of connections between nodes. Both ends list each other, in the order in which they were connected.</summary>
public sealed class NodePort
{
    private readonly List<NodePort> _connections = [];

    internal NodePort(Node node, string fieldName, IO direction, PortAttribute? declaration) =>
        (Node, FieldName, Direction, Declaration) = (node, fieldName, direction, declaration);

    public Node Node { get; }

    public string FieldName { get; }

    public IO Direction { get; }

    /// <summary>Null for the ports that a folder adds for the nodes inside it.</summary>
    public PortAttribute? Declaration { get; }

    public bool IsDynamic => Declaration is null;

    public int ConnectionCount => _connections.Count;

    public bool IsConnected => _connections.Count > 0;

    /// <summary>The other end of the first connection.</summary>
    public NodePort? Connection => IsConnected ? _connections[0] : null;

    public IReadOnlyList<NodePort> Connections => _connections;

    /// <summary>A copy, for callers that change the connections while they go through them.</summary>
    public List<NodePort> GetConnections() => [.. _connections];

    public void Connect(NodePort other)
    {
        if (other.Direction == Direction) throw new InvalidOperationException($"{this} and {other} are both {Direction} ports.");
        if (_connections.Contains(other)) return;
        _connections.Add(other);
        other._connections.Add(this);
        Node.OnCreateConnection(this, other);
        other.Node.OnCreateConnection(this, other);
    }

    public void Disconnect(NodePort other)
    {
        if (!_connections.Remove(other)) return;
        other._connections.Remove(this);
        Node.OnRemoveConnection(this);
        other.Node.OnRemoveConnection(other);
    }

    public void ClearConnections()
    {
        while (Connection is { } other) Disconnect(other);
    }

    public override string ToString() => $"{Node}.{FieldName}";

    internal void CopyConnections(NodePort source, Dictionary<Node, Node> copies)
    {
        foreach (var other in source._connections) _connections.Add(copies[other.Node].GetPort(other.FieldName)!);
    }
}
