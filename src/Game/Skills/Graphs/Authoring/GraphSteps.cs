using Arena.Game.Skills.Graphs.Nodes.Flow;
using Arena.Game.Skills.Graphs.Nodes.Logic;
using InterruptTask = Arena.Game.Skills.Graphs.Nodes.Flow.InterruptTaskNode;

namespace Arena.Game.Skills.Graphs.Authoring;

/// <summary>The building blocks that graphs are written with. Each only creates and connects ordinary nodes.</summary>
public static class GraphSteps
{
    public static GraphStep Chain(params ReadOnlySpan<GraphStep> steps)
    {
        if (steps.IsEmpty) throw new ArgumentException("A chain needs at least one step.");
        for (var i = 1; i < steps.Length; i++) Lead(steps[i - 1], steps[i].First);
        return new(steps[0].First, steps[^1].OpenEnds);
    }

    /// <summary>Both ways go on with the step after this one.</summary>
    public static GraphStep If(ConditionTaskNode condition, GraphStep? then = null, GraphStep? otherwise = null) =>
        new(condition,
            [.. Way(condition, ConditionTaskNode.TruePortName, then), .. Way(condition, ConditionTaskNode.FalsePortName, otherwise)]);

    /// <summary>One of the steps has to take time.</summary>
    public static GraphStep While(ConditionTaskNode condition, params ReadOnlySpan<GraphStep> steps)
    {
        var body = Chain(steps);
        Lead(body, condition.Wire(ConditionTaskNode.TruePortName, body.First));
        return new(condition, [condition.Output(ConditionTaskNode.FalsePortName)]);
    }

    /// <summary>The first of the steps that can launch.</summary>
    public static GraphStep FirstOf(params GraphStep[] choices)
    {
        var selector = new SelectorTaskNode();
        foreach (var choice in choices) selector.Wire(OutputSkillTaskNode.NextPortName, choice.First);
        return new(selector, [.. choices.SelectMany(choice => choice.OpenEnds)]);
    }

    /// <summary>Starts a branch and goes on at once.</summary>
    public static GraphStep Meanwhile(params ReadOnlySpan<GraphStep> steps) =>
        new ParallelTaskStarterTaskNode().Wire(ParallelTaskStarterTaskNode.ParallelPortName, Chain(steps).First);

    /// <summary>For the main run, and for a node that heeds interruption. In time or not, the next step follows.</summary>
    public static GraphStep TimeLimit(FloatSharedVariable seconds, TwoSideSkillNode node) => Chain(
        Meanwhile(new LimitTimeTaskNode { Duration = seconds }.Wire(LimitTimeTaskNode.TaskPortName, node)),
        new GraphStep(node, [node.Output(OutputSkillTaskNode.NextPortName), node.Output(OutputSkillTaskNode.InterruptPortName)]));

    /// <summary>Asks a node that runs elsewhere to end.</summary>
    public static GraphStep BreakOff(TwoSideSkillNode node) => new InterruptTask().Wire(InterruptTask.TaskPortName, node);

    public static WaitForSecondsTaskNode Pause(FloatSharedVariable seconds) => new() { Duration = seconds };

    /// <summary>Nothing ends this wait but the event: use it in a branch, and time the main run.</summary>
    public static WaitForAnimatorEventTaskNode Await(string clipEvent) => new() { WaitedEvent = clipEvent };

    /// <summary>Connects an output port to another node, and returns the node that has the port.</summary>
    public static T Wire<T>(this T node, string portName, Node to) where T : Node
    {
        node.Output(portName).Connect(InputOf(to));
        return node;
    }

    internal static NodePort Output(this Node node, string portName) => node.GetOutputPort(portName) ?? throw new InvalidOperationException(
        $"{node} has no output port '{portName}'. It has: {string.Join(", ", node.Outputs.Select(port => port.FieldName))}.");

    private static NodePort InputOf(Node node) =>
        node.GetInputPort(BaseSkillTaskNode.InputPortName) ?? throw new InvalidOperationException($"Nothing can lead to {node}.");

    private static void Lead(GraphStep from, Node to)
    {
        foreach (var end in from.OpenEnds) end.Connect(InputOf(to));
    }

    private static IReadOnlyList<NodePort> Way(Node node, string portName, GraphStep? step)
    {
        if (step is null) return [node.Output(portName)];
        node.Wire(portName, step.First);
        return step.OpenEnds;
    }
}
