namespace Arena.Common.Metagame.Utils;

/// <summary>
/// A directed graph without cycles. Two nodes are the same when <see cref="INode.Equals(T)"/> says so,
/// whatever objects they are; lookups are scans, which suits graphs of a few dozen nodes.
/// </summary>
public sealed class DAGraph<T> where T : DAGraph<T>.INode
{
    private readonly Dictionary<T, HashSet<T>> _outgoingNeighbors = new(NodeComparer.Instance);

    // Also holds nodes that are only pointed to and were never added themselves.
    private readonly OrderedDictionary<T, HashSet<T>> _incomingNeighbors = new(NodeComparer.Instance);

    public int NodesCount => _outgoingNeighbors.Count;

    public void AddNode(T node, IEnumerable<T> outNodes)
    {
        AssertUtils.NotNull(node);
        var neighbors = AssertUtils.NotNull(outNodes).ToList();
        AssertUtils.IsValidArg(!ContainsNode(node), nameof(node), "The provided node is already exists");
        AssertUtils.IsValidArg(!CausesCycle(node, neighbors), nameof(node),
            "Adding this node with outgoing neighbors causes a cycle");
        AddNodeAndCreateLinks(node, neighbors);
    }

    public void RemoveNode(T node)
    {
        AssertUtils.NotNull(node);
        AssertUtils.IsValidArg(ContainsNode(node), nameof(node), "Node does not exist");

        foreach (var outNode in _outgoingNeighbors[node]) _incomingNeighbors[outNode].Remove(node);
        foreach (var inNode in _incomingNeighbors[node]) _outgoingNeighbors[inNode].Remove(node);
        _outgoingNeighbors.Remove(node);
        _incomingNeighbors.Remove(node);
    }

    public bool ContainsNode(T node) => _outgoingNeighbors.ContainsKey(AssertUtils.NotNull(node));

    /// <summary>Whether linking the node to these neighbours would close a circle through the nodes that already point to it.</summary>
    public bool CausesCycle(T node, IEnumerable<T> outNodes)
    {
        AssertUtils.NotNull(node);
        var neighbors = AssertUtils.NotNull(outNodes).ToList();
        if (neighbors.Any(node.Equals)) return true;

        var inNodes = GetIncomingNodes(node);
        return neighbors.Any(outNode => inNodes.Any(inNode => PathExists(outNode, inNode)));
    }

    public bool PathExists(T startNode, T endNode)
    {
        AssertUtils.NotNull(startNode);
        AssertUtils.NotNull(endNode);
        var visited = new HashSet<T>(NodeComparer.Instance) { startNode };
        var queue = new Queue<T>([startNode]);
        while (queue.TryDequeue(out var node))
        {
            if (node.Equals(endNode)) return true;
            foreach (var outNode in GetOutgoingNodes(node))
                if (visited.Add(outNode))
                    queue.Enqueue(outNode);
        }
        return false;
    }

    public List<T> GetRootNodes() =>
        _incomingNeighbors.Where(entry => entry.Value.Count == 0).Select(entry => entry.Key).ToList();

    public IReadOnlyCollection<T> GetOutgoingNodes(T node) =>
        _outgoingNeighbors.TryGetValue(AssertUtils.NotNull(node), out var nodes) ? nodes : [];

    public IReadOnlyCollection<T> GetIncomingNodes(T node) =>
        _incomingNeighbors.TryGetValue(AssertUtils.NotNull(node), out var nodes) ? nodes : [];

    private void AddNodeAndCreateLinks(T newNode, List<T> outNodes)
    {
        _outgoingNeighbors[newNode] = new HashSet<T>(outNodes, NodeComparer.Instance);
        GetOrAddIncoming(newNode);
        foreach (var outNode in outNodes) GetOrAddIncoming(outNode).Add(newNode);
    }

    private HashSet<T> GetOrAddIncoming(T node)
    {
        if (!_incomingNeighbors.TryGetValue(node, out var nodes))
            _incomingNeighbors[node] = nodes = new HashSet<T>(NodeComparer.Instance);
        return nodes;
    }

    public interface INode
    {
        bool Equals(T x);
    }

    private sealed class NodeComparer : IEqualityComparer<T>
    {
        public static readonly NodeComparer Instance = new();

        public bool Equals(T? x, T? y) => x is null ? y is null : y is not null && x.Equals(y);

        // Equals alone decides; any other hash could keep equal nodes apart.
        public int GetHashCode(T node) => 0;
    }
}
