namespace Arena.Game.Skills.Graphs;

/// <summary>A successor is looked for until one is found, and is then kept for the life of the graph.</summary>
[OutputPort(NextPortName), OutputPort(InterruptPortName)]
public abstract class OutputSkillTaskNode : BaseSkillTaskNode
{
    public const string NextPortName = "next";
    public const string InterruptPortName = "interrupt";

    private ISkillTaskNode? _cachedNext;
    private ISkillTaskNode? _cachedInterrupt;

    public override ISkillTaskNode? Next => _cachedNext ??= GetOutputNode(NextPortName);

    public override ISkillTaskNode? Interrupted => _cachedInterrupt ??= GetOutputNode(InterruptPortName);

    public override void CachePorts() => (_cachedNext, _cachedInterrupt) = (GetOutputNode(NextPortName), GetOutputNode(InterruptPortName));
}
