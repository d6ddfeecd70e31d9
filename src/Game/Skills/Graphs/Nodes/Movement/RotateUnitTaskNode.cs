namespace Arena.Game.Skills.Graphs.Nodes.Movement;

/// <summary>Lets the player steer until its run is stopped: it belongs in a branch.</summary>
[NodeInfo("Unit/Rotate", "Поворачивает юнита")]
public sealed class RotateUnitTaskNode : TwoSideSkillNode
{
    [Shared] public UnitSharedVariable Unit = new();
    public Vector2SharedVariable Input = new();

    /// <summary>Degrees per second at full input.</summary>
    public FloatSharedVariable Speed = new();

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        var (unit, speed) = (Unit.Required, Speed.Value);
        while (unit.Team == UnitType.Player)
        {
            var side = Input.Value.X;
            if (side == 0) yield return null;
            else unit.Body.Transform.Rotation *= Rotations.About(Vector3.UnitY, speed * side * World.Clock.DeltaTime);
            yield return null;
        }
    }
}
