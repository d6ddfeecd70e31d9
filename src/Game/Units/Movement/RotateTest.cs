namespace Arena.Game.Units.Movement;

/// <summary>A debugging aid: turns a unit towards a point each time it is enabled.</summary>
public sealed class RotateTest : Component
{
    public required IUnitMovement Movement { get; init; }
    public Vector3 Dir { get; set; }

    protected override void OnEnabled() => Movement.LookAtTarget(Dir, ignoreState: true);
}
