/*
 * Validates a skill graph while it is being built and throws at the first mistake, naming the
 * graph and the place. Run needs the connected nodes to be in the graph already; it checks ports,
 * variable references and cycles node by node. CheckFolders is a separate pass, to be called once
 * the folders have been added.
 */
using Arena.Game.Skills.Graphs.Nodes.Logic;

namespace Arena.Game.Skills.Graphs.Authoring;

/// <summary>Finds the mistakes in a graph that would otherwise show only in a fight, or never.</summary>
internal sealed class GraphCheck(SkillContext graph)
{
    /// <summary>
    /// Nodes whose onward walk has finished. Shared by all walks of one Run, so none is explored
    /// twice.
    /// </summary>
    private readonly HashSet<Node> _withoutCycle = [];
    /// <summary>
    /// The nodes of the current walk in order, so that a repeated node marks where its cycle
    /// begins.
    /// </summary>
    private readonly List<Node> _path = [];

    public static void Run(SkillContext graph)
    {
        _ = graph.EnterNode;
        var check = new GraphCheck(graph);
        foreach (var node in graph.Nodes)
        {
            foreach (var port in node.Outputs) check.CheckPort(port);
            check.CheckVariables(node);
            check.CheckCycles(node);
        }
    }

    public static void CheckFolders(SkillContext graph)
    {
        foreach (var port in graph.Nodes.OfType<SelectorTaskNode>().SelectMany(selector => selector.Outputs))
            if (port.Connections.FirstOrDefault(choice => choice.Node is FolderNode) is { } hidden)
                throw new GraphCheck(graph).Mistake($"{port} leads into the folder {hidden.Node}, where a selector doesn't look");
    }

    private void CheckPort(NodePort port)
    {
        var target = port.Connection?.Node;
        if (port.Declaration is DataPortAttribute { LeadsTo: var wanted })
        {
            // A null target fails this test too, so a data port must be connected, while other
            // ports may stay empty.
            if (!wanted.IsInstanceOfType(target))
                throw Mistake($"{port} must lead to a {wanted.Name}, but leads to {target?.Name ?? "nothing"}");
        }
        else if (target is DataTaskNode)
        {
            throw Mistake($"{port} leads to {target}, which is data and can't be run");
        }
        if (port.ConnectionCount > 1 && port.Node is not SelectorTaskNode) throw Mistake($"{port} leads to more than one node");
    }

    private void CheckVariables(Node node)
    {
        foreach (var field in SkillContextUtility.GetFields(node, shared: true))
        {
            // Unset fields and values kept in the node itself need no declaration.
            if (field.Get(node) is not SharedVariable { IsShared: true } variable) continue;
            var declared = graph.GetVariable(variable.Name)
                ?? throw Mistake($"{node}.{field.Name} names the unknown variable '{variable.Name}'");
            // One type must be assignable to the other, in either direction: a field wanting IUnit
            // accepts a variable of object, but int and bool do not match.
            if (!declared.ValueType.IsAssignableTo(variable.ValueType) && !variable.ValueType.IsAssignableTo(declared.ValueType))
                throw Mistake(
                    $"{node}.{field.Name} wants a {variable.ValueType.Name}, but '{variable.Name}' holds a {declared.ValueType.Name}");
        }
    }

    private void CheckCycles(Node node)
    {
        // A node that is not instant ends the walk, because a cycle through it does not run within
        // one frame.
        if (node is not ISkillTaskNode { Instant: true } || _withoutCycle.Contains(node)) return;
        // For A, B, C leading back to B, the path is A, B, C and start is 1, so the message names
        // B, C.
        if (_path.IndexOf(node) is >= 0 and var start)
            throw Mistake($"the cycle {string.Join(", ", _path[start..])} has only instant nodes and would never end its frame");
        _path.Add(node);
        foreach (var port in node.Outputs)
            if (port.Declaration is OutputPortAttribute || node is DataTaskNode)
                foreach (var other in port.Connections)
                    CheckCycles(other.Node);
        // Leaves only the ancestors on the path, so two branches that meet again are not taken for
        // a cycle.
        _path.RemoveAt(_path.Count - 1);
        _withoutCycle.Add(node);
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can use it in throw
    /// expressions.
    /// </summary>
    private InvalidOperationException Mistake(string what) => new($"In the graph '{graph}', {what}.");
}
