/*
 * Stores the world clock's time as a float on entry; the output does not advance until the node
 * runs again.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Utility;

[NodeInfo("Utility/CurrentTime", "Получает текущее время в секундах", Name = "Current Time", Color = NodeColors.Utility)]
public sealed class GetCurrentTimeTaskNode : TwoSideSkillNode
{
    public FloatSharedVariable OutputTime = new();

    protected override void OnEnter() => OutputTime.Value = (float)World.Clock.Time;
}
