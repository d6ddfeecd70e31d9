using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Graphs.Nodes.Shots;

[NodeInfo(help: "Генерирует правила движения пули")]
public abstract class AbstractProjectileMovementGeneratorTaskNode : DataTaskNode
{
    /// <summary>A new one on every read.</summary>
    public abstract IProjectileMovement Movement { get; }

    /// <summary>Homes in on the unit, or flies straight when there is none.</summary>
    protected static IProjectileMovement Towards(IUnit? unit, Bone bone, float speed, float turnSpeed)
    {
        if (!unit.IsAlive()) unit = null;
        var config = new ProjectileMovementConfig { Speed = speed, TurnToTargetSpeed = turnSpeed, Target = unit };
        var target = new TransformProjectileTarget(unit?.Animator.GetBone(bone));
        return target.HasTarget ? new AimProjectileMovement(config, target) : new ForwardProjectileMovement(config, target);
    }
}
