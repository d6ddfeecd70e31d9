using System.Numerics;
using Arena.Engine.Scenes;
using Arena.Game.Units;

namespace Arena.Game.Levels.Enemies;

/// <summary>The mind of an enemy.</summary>
public abstract class EnemyController : UnitComponent
{
    public abstract EnemyBehaviourSettings? BehaviourSettings { get; }

    /// <summary>Also makes the unit active or not.</summary>
    public abstract bool EnableAI { get; set; }

    public abstract EnemyTactic Tactic { get; set; }
    public abstract IUnit? UnitTarget { get; }

    /// <summary>The body of <see cref="UnitTarget"/>.</summary>
    public abstract Transform? Target { get; }

    /// <summary>Nothing leaves the enemy without a mind.</summary>
    public abstract void SetSettings(EnemyBehaviourSettings? settings);

    /// <summary>For skills that walk the enemy.</summary>
    public abstract void MoveToDirection(Vector3 direction, bool isRun);

    public abstract void LookAtTarget();
}
