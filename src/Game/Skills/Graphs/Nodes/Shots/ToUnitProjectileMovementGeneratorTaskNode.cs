/*
 * Supplies a movement towards a bone of a unit, with speeds taken from variables.
 */
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Graphs.Nodes.Shots;

[NodeInfo("Projectile/Movement/ToUnit")]
public sealed class ToUnitProjectileMovementGeneratorTaskNode : AbstractProjectileMovementGeneratorTaskNode
{
    public FloatSharedVariable MovementSpeed = new();
    public FloatSharedVariable RotateSpeed = new();
    public UnitSharedVariable Target = new();
    public Bone Bone;

    /// <summary>
    /// An empty Target does not throw: Towards falls back to straight flight.
    /// </summary>
    public override IProjectileMovement Movement => Towards(Target.Value, Bone, MovementSpeed.Value, RotateSpeed.Value);
}
