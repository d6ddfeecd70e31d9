namespace Arena.Game.Skills.Graphs.Nodes.Positions;

/// <summary>Another point on every read, at the height of its source.</summary>
[NodeInfo("Utility/Position/RandomPoint"), DataPort(PositionPorts.SourcePoint, typeof(IPositionProvider))]
public sealed class RandomPointProvider : AbstractPositionProviderTaskNode
{
    public FloatSharedVariable Radius = new();

    public override Vector3 Position => PositionAt(PositionPorts.SourcePoint) + World.Random.InsideCircle(Radius.Value).OnGround();
}
