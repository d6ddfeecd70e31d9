/*
 * Holds the skill's flow for a number of seconds that is read once, when the wait begins.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Flow;

[NodeInfo("Utility/WaitForSeconds", "Ожидает указанное время", Color = NodeColors.Wait)]
public sealed class WaitForSecondsTaskNode : TwoSideSkillNode
{
    public FloatSharedVariable Duration = new();

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        yield return Wait.Seconds(Duration.Value);
    }
}
