/*
 * Supplies a movement built from plain speeds and an optional target unit.
 */
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Graphs.Nodes.Shots;

[NodeInfo("Projectile/Movement/Forward")]
public sealed class ForwardProjectileMovementGeneratorTaskNode : AbstractProjectileMovementGeneratorTaskNode
{
    public float MovementSpeed;
    public float RotateSpeed;
    public UnitSharedVariable Target = new();
    public Bone Bone;

    /// <summary>
    /// Despite the name, a living Target makes this a homing movement.
    /// </summary>
    public override IProjectileMovement Movement => Towards(Target.Value, Bone, MovementSpeed, RotateSpeed);
}
