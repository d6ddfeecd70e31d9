namespace Arena.Engine.Behaviours;

/// <summary>The game time has reached this.</summary>
public sealed class HasTimeCome(TreeVariable<double> time) : TreeTask
{
    protected override TreeStatus OnUpdate() => World.Clock.Time >= time.Value ? TreeStatus.Success : TreeStatus.Failure;
}
