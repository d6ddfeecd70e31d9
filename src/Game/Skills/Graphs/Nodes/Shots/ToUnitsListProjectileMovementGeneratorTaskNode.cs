/*
 * Supplies a curved movement through a list of targets, starting from the facing of a unit. Each
 * read of Movement gathers the targets, speeds and directions afresh.
 */
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Graphs.Nodes.Shots;

/// <summary>Swings round to the first unit of the list, and on to the next when that one dies.</summary>
[NodeInfo("Projectile/Movement/ToUnitsList")]
public sealed class ToUnitsListProjectileMovementGeneratorTaskNode : AbstractProjectileMovementGeneratorTaskNode
{
    public FloatSharedVariable MovementSpeed = new();
    public FloatSharedVariable RotateSpeed = new();
    [Shared] public UnitListSharedVariable Targets = new();
    [Shared] public UnitSharedVariable Unit = new();
    public Bone Bone;
    public BoolSharedVariable IsLeft = new();

    public override IProjectileMovement Movement
    {
        get
        {
            // The array is a snapshot: units added to or removed from the list later do not reach
            // this movement. A missing list counts as empty, but a missing Unit throws.
            var (targets, body) = (Targets.Value?.ToArray() ?? [], Unit.Required.Body);
            var config = new ProjectileMovementConfig
            {
                Speed = MovementSpeed.Value,
                TurnToTargetSpeed = RotateSpeed.Value,
                Target = targets.FirstOrDefault(),
                Targets = targets,
                ForwardDirection = body.Forward,
                SideDirection = IsLeft.Value ? -body.Transform.Right : body.Transform.Right,
            };
            return new MultipleTargetsProjectileCurveMovement(config, new UnitsListProjectileTarget(targets, Bone));
        }
    }
}
