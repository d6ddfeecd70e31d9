namespace Arena.Game.Skills.Graphs.Nodes.Logic;

/// <summary>A condition that can launch whenever the way that it chooses leads somewhere, even if that is only the false one.</summary>
public abstract class ChosenWayConditionTaskNode : ConditionTaskNode
{
    protected override bool IsAvailableToStart() => Next is not null;
}
