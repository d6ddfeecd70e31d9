/*
 * Supplies a movement that aims at a fixed point taken from a port.
 */
using Arena.Game.Skills.Graphs.Nodes.Positions;
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Graphs.Nodes.Shots;

[NodeInfo("Projectile/Movement/ToPoint"), DataPort(PositionPorts.TargetPoint, typeof(IPositionProvider))]
public sealed class ToPointProjectileMovementGeneratorTaskNode : AbstractProjectileMovementGeneratorTaskNode
{
    public FloatSharedVariable MovementSpeed = new();
    public FloatSharedVariable RotateSpeed = new();

    /// <summary>
    /// The point and both speeds are read when the movement is created, so later changes to them do
    /// not steer a projectile already launched.
    /// </summary>
    public override IProjectileMovement Movement => new AimProjectileMovement(
        new() { Speed = MovementSpeed.Value, TurnToTargetSpeed = RotateSpeed.Value },
        new PositionProjectileTarget(PositionAt(PositionPorts.TargetPoint), isEnabled: true));
}
