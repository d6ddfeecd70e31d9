/*
 * Walks an enemy along the navigation mesh, while his unit's own movement carries out each step.
 * MoveToPosition asks GetDirection for the way to the next corner of the path, moves the unit and
 * reports arrival. ValidatePoint shifts a wanted place away from other active enemies and onto the
 * mesh. Both use the same agent, whose permitted areas SetTactic changes.
 */
using Arena.Engine.Navigation;

namespace Arena.Game.Levels.Tactics;

/// <summary>Flocking weights. The movement keeps them but does not steer by them.</summary>
public sealed record EnemyBoidMovementSettings(
    float NeighborDistance = 8, float AlignmentWeight = 0.4f, float CohesionWeight = 0.5f, float SeparationWeight = 0.6f);

public sealed class NavMeshMovement(EnemyController enemy, EnemyBoidMovementSettings settings, IActiveEnemyProvider activeEnemyProvider)
    : IEnemyMovement
{
    /// <summary>The enemy steers towards this corner of the path, counted from 1: the one after the start.</summary>
    public const int StepInNavmeshPath = 2;

    private const float DebugRayLength = 3;
    private const float SearchDistance = 20;

    /// <summary>Nearer than this share of his radius an enemy has arrived.</summary>
    private const float ArrivalShare = 0.9f;

    private static readonly Color DebugRayColor = new(1, 0, 1);

    public EnemyBoidMovementSettings Settings => settings;
    public ReadOnlySpan<Vector3> Path => Agent.Path.Corners;
    public Vector3 Velocity => Agent.Velocity;

    /// <summary>
    /// Made at first use and then kept.
    /// </summary>
    private NavigationAgent Agent => field ??= CreateAgent();

    /// <summary>
    /// Measured in all three dimensions. With a radius of 0.5 he has arrived within 0.45 of the
    /// place.
    /// </summary>
    public static bool HasArrived(IUnit unit, Vector3 place) =>
        Vector3.Distance(unit.Body.Position, place) <= ArrivalShare * unit.Body.Radius;

    /// <summary>
    /// Hands speed and destination to the agent before reading its path, and returns a level
    /// direction of length one, or zero when no level distance is left.
    /// </summary>
    public Vector3 GetDirection(Vector3 destinationPoint, float speed)
    {
        Agent.Speed = speed;
        Agent.Destination = destinationPoint;
        var corners = Agent.Path.Corners;
        // A path of fewer than two corners has no next corner, so he heads straight for the
        // destination.
        var next = corners.Length < StepInNavmeshPath ? destinationPoint : corners[StepInNavmeshPath - 1];
        return (next - enemy.Transform.Position).Flat().NormalizedOrZero();
    }

    /// <summary>
    /// The other enemies push the point away one after another, each starting from the result of
    /// the last. The mesh comes afterwards, because a push can leave it; with no mesh in reach the
    /// pushed point stands.
    /// </summary>
    public Vector3 ValidatePoint(Vector3 point)
    {
        var others = activeEnemyProvider.ActiveEnemy;
        var radius = enemy.Unit.Body.Radius;
        for (var i = 0; i < others.Count; i++)
            if (others[i] != enemy)
                point = KeepAway(point, others[i].Unit.Body, radius);
        return enemy.World.Navigation.Nearest(point, SearchDistance, Agent.Areas, out var nearest) ? nearest : point;
    }

    public bool MoveToPosition(Vector3 position, bool isRun)
    {
        // True ends the walk for the caller, as there is nobody left to move.
        if (!enemy.Unit.IsAlive()) return true;
        var stats = enemy.Unit.Movement.Settings.Stats;
        var direction = GetDirection(position, isRun ? stats.RunSpeed : stats.WalkSpeed);
        enemy.Unit.Movement.Move(direction.ToGround(), isRun);
        DrawDirection(direction);
        return HasArrived(enemy.Unit, position);
    }

    /// <summary>
    /// Only a spawning enemy may cross the spawn zone. The same areas limit where ValidatePoint
    /// looks.
    /// </summary>
    public void SetTactic(EnemyTactic tactic) =>
        Agent.Areas = tactic == EnemyTactic.Spawning ? NavigationArea.Walkable | NavigationArea.SpawnZone : NavigationArea.Walkable;

    private NavigationAgent CreateAgent()
    {
        var agent = enemy.Object.Get<NavigationAgent>() ?? enemy.Object.Add<NavigationAgent>();
        agent.AngularSpeed = enemy.Unit.Movement.Settings.Stats.RotateAcceleration;
        return agent;
    }

    private void DrawDirection(Vector3 direction)
    {
        var (lines, from) = (enemy.World.Drawing.DebugLines, enemy.Unit.Body.ColliderCenter);
        if (lines.Shows(DebugViews.Ground)) lines.Add(from, from + direction * DebugRayLength, DebugRayColor);
    }

    /// <summary>
    /// With radii of 0.5 and 0.7 the gap is 1.2: a point 0.3 from the other's centre moves out
    /// along the same line to 1.2, while one at 1.5 stays.
    /// </summary>
    private static Vector3 KeepAway(Vector3 point, IUnitBody other, float radius)
    {
        var way = point - other.Position;
        var gap = radius + other.Radius;
        return way.Length() < gap ? other.Position + way.NormalizedOrZero() * gap : point;
    }
}
