using System.Collections;
using System.Numerics;
using Arena.Engine.Maths;
using Arena.Game.Combat.Damage;
using Arena.Game.Foundation.Routines;
using Arena.Game.Foundation.Values;
using Arena.Game.Skills.Search;
using Arena.Game.Units;
using Arena.Game.Units.Attributes;
using Arena.Game.Units.Movement;

namespace Arena.Game.Skills.Heroes.Combo;

/// <summary>Turns a hero to the enemy whom the player means, and brings him within reach while the blow is under way.</summary>
/// <param name="unit">The hero.</param>
/// <param name="range">Nearest and farthest whom he goes for.</param>
/// <param name="steps">A routine of the skill's own.</param>
internal sealed class MeleeAim(IUnit unit, Vector2 range, ICoroutineContainer steps)
{
    private readonly TargetFinder _finder = new(unit, range, forwardOnly: true, onlyGrounded: true, isRangeSkill: true, unitCondition: null);

    /// <summary>Whoever stands where the stick points; otherwise somebody whom he has just hit, or the nearest.</summary>
    public IUnit? TurnToTarget()
    {
        var target = FindByStick() ?? UnitUtils.TryTurnToClosestEnemy(unit, range, isRange: false) ?? _finder.Find();
        if (target is not null) unit.Movement.LookAtTarget(target.Body.Transform, ignoreState: true);
        return target;
    }

    public void StepUpTo(IUnit target, DamageCollider reach, float speed)
    {
        if (speed > 0 && range.IsBetween(UnitUtils.DistanceBetweenCenters(unit, target)))
            steps.Start(StepUp(target, reach.ForwardOffset * unit.Body.Transform.LocalScale.X, speed));
    }

    public void Stop() => steps.Stop();

    private IUnit? FindByStick()
    {
        if (!unit.State.Attributes.Has(UnitAttributesUtility.ControlledByJoystick)) return null;
        unit.Movement.LookAtTarget(unit.Body.Position + unit.Input.Direction, ignoreState: true);
        return _finder.Find();
    }

    /// <summary>Until the middle of the blow is where the target stands.</summary>
    private IEnumerator StepUp(IUnit target, float reach, float speed)
    {
        while (target.IsAlive())
        {
            var way = (target.Body.Position - unit.Body.Position).Flat();
            var missing = way.Length() - reach;
            if (missing <= 0) yield break;
            unit.Body.Move(way.NormalizedOrZero() * MathF.Min(missing, speed * unit.World.Clock.DeltaTime));
            yield return null;
        }
    }
}
