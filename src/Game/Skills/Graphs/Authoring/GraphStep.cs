namespace Arena.Game.Skills.Graphs.Authoring;

/// <summary>Connected nodes as one step of a chain: where it begins, and the ports that lead on to the next step.</summary>
public sealed record GraphStep(Node First, IReadOnlyList<NodePort> OpenEnds)
{
    public static implicit operator GraphStep(OutputSkillTaskNode node) => new(node, [node.Output(OutputSkillTaskNode.NextPortName)]);
}
