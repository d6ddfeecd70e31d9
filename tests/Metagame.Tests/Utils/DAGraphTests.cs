/*
 * Checks the directed graph without cycles that AddNode builds from a node and the nodes it points
 * to. Each call makes new Node objects, so the graph has to recognise them by name. Targets may be
 * named before they are added, or not be added at all.
 */
namespace Arena.Common.Metagame.Tests.Utils;

public class DAGraphTests
{
    private readonly DAGraph<Node> _graph = new();

    [Fact]
    public void Nodes_are_known_by_equality_and_roots_keep_their_order()
    {
        _graph.AddNode(new("child"), []);
        _graph.AddNode(new("b"), [new("child")]);
        // The repeated child is linked once. The unknown target is kept as a link but doesn't
        // count as a node, which leaves three nodes.
        _graph.AddNode(new("a"), [new("child"), new("child"), new("never added")]);

        Assert.Equal(3, _graph.NodesCount);
        Assert.Equal(["b", "a"], Names(_graph.GetRootNodes()));
        Assert.Equal(["b", "a"], Names(_graph.GetIncomingNodes(new("child"))));
        Assert.Equal(["child", "never added"], Names(_graph.GetOutgoingNodes(new("a"))));
        Assert.False(_graph.ContainsNode(new("never added")));
    }

    [Fact]
    public void A_circle_or_a_second_node_of_the_same_name_is_refused_and_changes_nothing()
    {
        _graph.AddNode(new("m"), [new("n")]);
        _graph.AddNode(new("l"), [new("m")]);
        _graph.AddNode(new("k"), [new("l")]);

        // The links so far run k, l, m, n, so n pointing to k would close the circle. It is found
        // although n itself was never added.
        AssertRefused("Adding this node with outgoing neighbors causes a cycle", () => _graph.AddNode(new("n"), [new("k")]));
        AssertRefused("Adding this node with outgoing neighbors causes a cycle", () => _graph.AddNode(new("x"), [new("x")]));
        AssertRefused("The provided node is already exists", () => _graph.AddNode(new("m"), []));
        // n is only a target of m, and a mere target can't be removed.
        AssertRefused("Node does not exist", () => _graph.RemoveNode(new("n")));
        Assert.Equal(3, _graph.NodesCount);
    }

    [Fact]
    public void Removing_a_node_unlinks_it_on_both_sides()
    {
        _graph.AddNode(new("bottom"), []);
        _graph.AddNode(new("middle"), [new("bottom")]);
        _graph.AddNode(new("top"), [new("middle")]);

        _graph.RemoveNode(new("middle"));

        // The neighbours aren't joined when the middle goes: top loses its path, and bottom, with
        // nothing pointing to it, becomes a root.
        Assert.False(_graph.PathExists(new("top"), new("bottom")));
        Assert.Equal(["bottom", "top"], Names(_graph.GetRootNodes()));
    }

    private static IEnumerable<string> Names(IEnumerable<Node> nodes) => nodes.Select(node => node.Name);

    private static void AssertRefused(string message, Action change) =>
        Assert.StartsWith(message, Assert.Throws<ArgumentException>(change).Message);

    private sealed class Node(string name) : DAGraph<Node>.INode
    {
        public string Name { get; } = name;
        /// <summary>
        /// Equality is by name, but GetHashCode isn't overridden, so two equal nodes may have
        /// different hashes.
        /// </summary>
        public bool Equals(Node x) => Name == x.Name;
    }
}
