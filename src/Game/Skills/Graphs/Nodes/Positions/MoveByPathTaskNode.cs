/*
 * Moves an object at a steady speed through a start point, the points of a path and a target
 * point. Move runs as the base's task: it queues the providers, steps towards the first and drops
 * it once near, until none is left.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

/// <summary>A point counts as reached within one more step, the last one too.</summary>
[NodeInfo("Utility/Movement/ByPath", "Движение объекта между двумя точками по заданному пути")]
[DataPort(PositionPorts.StartPosition, typeof(IPositionProvider)), DataPort(PositionPorts.Path, typeof(IPathProvider))]
[DataPort(PositionPorts.TargetPosition, typeof(IPositionProvider))]
public sealed class MoveByPathTaskNode : ObjectMoverTaskNode
{
    public TransformSharedVariable MovedObject = new();

    /// <summary>In metres per second.</summary>
    public FloatSharedVariable Speed = new();

    protected override IEnumerator Move()
    {
        var speed = Speed.Value;
        // The set of points is fixed here, but each position is read anew in every frame, so a
        // moving point is chased.
        Queue<IPositionProvider> points = new([
            Provider<IPositionProvider>(PositionPorts.StartPosition),
            .. Provider<IPathProvider>(PositionPorts.Path).Path,
            Provider<IPositionProvider>(PositionPorts.TargetPosition),
        ]);
        // The walk begins where the object is; the start point is only its first goal.
        Position = MovedObject.Required.Position;
        while (points.Count > 0)
        {
            yield return Wait.EndOfFrame;
            var (point, step) = (points.Peek().Position, speed * World.Clock.DeltaTime);
            MovedObject.Required.Position = Position = Vectors.MoveTowards(Position, point, step);
            // At speed 10 and a frame of 0.02 s the step is 0.2: a point 0.35 away is 0.15 away
            // after it, and is dropped.
            if (Vector3.Distance(Position, point) <= step) points.Dequeue();
        }
    }
}
