/*
 * Carries an object between two provided points over a set time, with a curve that turns the share
 * of time into the share of the way. Move runs as the base's task, and Apply places the object and
 * publishes the same point as Position.
 */
namespace Arena.Game.Skills.Graphs.Nodes.Positions;

/// <summary>Both ends are read anew in every frame.</summary>
[NodeInfo("Utility/Movement/ByCurve")]
[DataPort(PositionPorts.StartPosition, typeof(IPositionProvider)), DataPort(PositionPorts.TargetPosition, typeof(IPositionProvider))]
public sealed class MoveByCurveTaskNode : ObjectMoverTaskNode
{
    public TransformSharedVariable MovedObject = new();
    public FloatSharedVariable Duration = new();
    public CurveSharedVariable Curve = new();

    protected override IEnumerator Move()
    {
        var (duration, timer) = (Duration.Value, 0.0);
        float share;
        do
        {
            // With duration 2 and timer 0.5 the share is 0.25. A duration of zero or less gives 1,
            // so one pass is enough.
            share = duration > 0 ? (float)Math.Min(timer / duration, 1) : 1;
            Apply(share);
            yield return Wait.EndOfFrame;
            // Placed again with the same share, because the ends may have moved during the wait.
            Apply(share);
            timer += World.Clock.DeltaTime;
        }
        while (share < 1);
    }

    private void Apply(float share)
    {
        var (start, target) = (PositionAt(PositionPorts.StartPosition), PositionAt(PositionPorts.TargetPosition));
        Position = MovedObject.Required.Position = Vector3.Lerp(start, target, Math.Clamp(Curve.Required.At(share), 0, 1));
    }
}
