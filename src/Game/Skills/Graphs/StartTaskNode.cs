/*
 * Marks where a graph's main run begins, and waits one coroutine step.
 */
namespace Arena.Game.Skills.Graphs;

[NodeInfo("Base/StartSkill", "Базовая нода с которой запускается скилл", Name = "Start", Color = NodeColors.Start)]
public sealed class StartTaskNode : OutputSkillTaskNode
{
    public override IEnumerator OnUpdate()
    {
        yield return null;
    }
}
