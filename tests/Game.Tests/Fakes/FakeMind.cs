/*
 * Gives an enemy a mind whose target is set by the test and whose movement orders do nothing. The
 * target unit and its transform both come from the same property, so they can't disagree.
 */
using System.Numerics;
using Arena.Engine.Scenes;
using Arena.Game.Levels.Enemies;
using Arena.Game.Units;

namespace Arena.Game.Tests.Fakes;

/// <summary>Thinks of nobody but whom a test names, and does nothing by itself.</summary>
public sealed class FakeMind : EnemyController
{
    public IUnit? Prey { get; set; }

    public override EnemyBehaviourSettings? BehaviourSettings => null;
    public override bool EnableAI { get; set; }
    public override EnemyTactic Tactic { get; set; }
    public override IUnit? UnitTarget => Prey;
    /// <summary>
    /// Follows the body of the named unit, and is null when no unit is named.
    /// </summary>
    public override Transform? Target => Prey?.Body.Transform;

    public override void SetSettings(EnemyBehaviourSettings? settings)
    {
    }

    public override void MoveToDirection(Vector3 direction, bool isRun)
    {
    }

    public override void LookAtTarget()
    {
    }
}
