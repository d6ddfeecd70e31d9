/*
 * Sets the object and this node's own Position to the followed point at the end of each frame, in
 * the task that the base starts.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

/// <summary>Keeps an object on a point for as long as another node runs.</summary>
[NodeInfo("Utility/Movement/Follow")]
[DataPort(PositionPorts.FollowPosition, typeof(IPositionProvider)), DataPort(UntilRunPortName, typeof(ISkillTaskNode))]
public sealed class FollowTaskNode : ObjectMoverTaskNode
{
    public const string UntilRunPortName = "untilRun";

    public TransformSharedVariable MovedObject = new();

    /// <summary>
    /// With nothing connected this is false, so the node does not wait for its task.
    /// </summary>
    protected override bool KeepsWaiting => GetOutputNode(UntilRunPortName) is { IsRunning: true };

    /// <summary>
    /// The loop in Move has no end of its own, so leaving the node has to stop it.
    /// </summary>
    protected override void OnExit() => Cancel();

    protected override void OnAbandon() => Cancel();

    protected override IEnumerator Move()
    {
        while (true)
        {
            // While the object is missing or destroyed, Position keeps its last value.
            if (MovedObject.Value is { } moved && moved.IsAlive()) Position = moved.Position = PositionAt(PositionPorts.FollowPosition);
            yield return Wait.EndOfFrame;
        }
    }
}
