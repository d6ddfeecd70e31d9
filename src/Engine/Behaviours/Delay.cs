
namespace Arena.Engine.Behaviours;

/// <summary>Succeeds after a time between the two, in scaled seconds.</summary>
public sealed class Delay(TreeVariable<float> shortest, TreeVariable<float> longest) : TreeTask
{
    private double _end;

    protected override void OnStart() => _end = World.Clock.Time + World.Random.Range(shortest.Value, longest.Value);

    protected override TreeStatus OnUpdate() => World.Clock.Time >= _end ? TreeStatus.Success : TreeStatus.Running;
}
