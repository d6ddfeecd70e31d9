/*
 * Gives the interrupt chain a starting node that does no work of its own, yields once and then
 * leads on through its next port.
 */
namespace Arena.Game.Skills.Graphs;

/// <summary>Where every interrupt run begins, whatever the interrupted node's own port leads to.</summary>
[NodeInfo(
    "Base/Interrupt", "Если скилл прервется и у текущей ноды не задан порт interrupt, запустится эта нода",
    Name = "Interrupt", Color = NodeColors.Interrupt)]
[InputPort(InputPortName), OutputPort(NextPortName)]
public sealed class InterruptTaskNode : BaseSkillTaskNode
{
    public const string NextPortName = "next";

    private ISkillTaskNode? _cachedNext;

    /// <summary>
    /// Looks the port up itself when CachePorts has not filled the field. A null result is not
    /// remembered, so an unconnected port is looked up again on each read.
    /// </summary>
    public override ISkillTaskNode? Next => _cachedNext ??= GetOutputNode(NextPortName);

    public override ISkillTaskNode? Interrupted => null;

    public override void CachePorts() => _cachedNext = GetOutputNode(NextPortName);

    public override IEnumerator OnUpdate()
    {
        yield return null;
    }
}
