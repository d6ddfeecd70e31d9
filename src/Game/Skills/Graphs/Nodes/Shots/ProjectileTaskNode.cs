/*
 * Gives projectile nodes their two shared steps: taking a configured projectile from the pool and
 * reading a movement from the connected generator.
 */
using Arena.Game.Skills.Projectiles;

namespace Arena.Game.Skills.Graphs.Nodes.Shots;

[NodeInfo(help: "Создает и запускает объект пули"), DataPort(MovementPortName, typeof(AbstractProjectileMovementGeneratorTaskNode))]
public abstract class ProjectileTaskNode : TwoSideSkillNode
{
    public const string MovementPortName = "movementNode";

    /// <summary>
    /// Each call reads Movement again and so gets a new object; keep the result if it is needed
    /// twice.
    /// </summary>
    protected IProjectileMovement CreateMovement() => Provider<AbstractProjectileMovementGeneratorTaskNode>(MovementPortName).Movement;

    /// <summary>
    /// A missing pools manager and a null from the pool end in the same exception.
    /// </summary>
    protected Projectile Retrieve(string poolKey, float lifetime, Vector3 position, Vector3 scale) =>
        Runner.Pools?.RetrieveElement<Projectile>(poolKey, projectile =>
        {
            projectile.HideTime = lifetime;
            projectile.Transform.Position = position;
            projectile.Transform.LocalScale = scale;
        }) ?? throw new InvalidOperationException($"There is no projectile '{poolKey}'.");
}
