/*
 * Leads the flow into the first connected node that can launch, in the order of the port's
 * connections.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Logic;

/// <summary>Chooses anew on every entry, and does not look into folders.</summary>
[NodeInfo("Logic/Selector", "Выбирает одну из доступных к выполнению нод")]
public sealed class SelectorTaskNode : TwoSideSkillNode
{
    private ISkillTaskNode? _nextNode;

    /// <summary>
    /// Holds the choice of the latest OnEnter; it is null when no connected node could launch.
    /// </summary>
    public override ISkillTaskNode? Next => _nextNode;

    protected override void OnEnter()
    {
        // Cleared first, because the loop below runs only while no choice is made.
        _nextNode = null;
        var choices = GetOutputPort(NextPortName)!.Connections;
        for (var i = 0; i < choices.Count && _nextNode is null; i++)
            if (choices[i].Node is ISkillTaskNode { CanLaunch: true } choice)
                _nextNode = choice;
    }
}
