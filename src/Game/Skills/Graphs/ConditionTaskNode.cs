namespace Arena.Game.Skills.Graphs;

/// <summary>
/// Chooses its successor. The condition is evaluated several times a step, and once before any variable is written,
/// so it must be cheap, change nothing and accept empty inputs.
/// </summary>
[NodeInfo(Color = NodeColors.Condition), InputPort(InputPortName)]
[OutputPort(TruePortName), OutputPort(FalsePortName), OutputPort(InterruptPortName)]
public abstract class ConditionTaskNode : BaseSkillTaskNode
{
    public const string TruePortName = "trueResult";
    public const string FalsePortName = "falseResult";
    public const string InterruptPortName = "interrupt";

    private ISkillTaskNode? _trueNode;
    private ISkillTaskNode? _falseNode;
    private ISkillTaskNode? _interruptNode;

    public bool Condition => ConditionResult();

    public ISkillTaskNode? TrueNode => _trueNode ??= GetOutputNode(TruePortName);

    public ISkillTaskNode? FalseNode => _falseNode ??= GetOutputNode(FalsePortName);

    public ISkillTaskNode? InterruptNode => _interruptNode ??= GetOutputNode(InterruptPortName);

    public override ISkillTaskNode? Next => ConditionResult() ? TrueNode : FalseNode;

    public override ISkillTaskNode? Interrupted => InterruptNode;

    public override bool CanLaunch => IsAvailableToStart();

    public abstract bool ConditionResult();

    public override void CachePorts() =>
        (_trueNode, _falseNode, _interruptNode) = (GetOutputNode(TruePortName), GetOutputNode(FalsePortName),
            GetOutputNode(InterruptPortName));

    protected virtual bool IsAvailableToStart() => TrueNode is not null && (ConditionResult() || FalseNode is not null);
}
