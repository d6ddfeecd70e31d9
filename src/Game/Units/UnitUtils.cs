using Arena.Game.Units.Movement;

namespace Arena.Game.Units;

/// <summary>Layers of units, distances between them, and who stands where.</summary>
public static partial class UnitUtils
{
    private const float FacingAngle = 60;

    public static void UseSkillLayer(IUnitBody body) => SetLayer(body, SkillLayerName);

    /// <summary>Others pass through.</summary>
    public static void UseTransparentLayer(IUnitBody body) => SetLayer(body, TransparentUnitLayerName);

    /// <summary>Back to the team's layer, whatever state the unit is in.</summary>
    public static void RestoreLayer(IUnitBody body, UnitType team) =>
        SetLayer(body, team == UnitType.Enemy ? EnemyLayerName : PlayerLayerName);

    /// <summary>
    /// The same for a unit that may have died meanwhile or be still on its way in: the one stays out of the way, the other must get
    /// through its gate.
    /// </summary>
    public static void RestoreLayer(IUnit unit)
    {
        if (unit.State.Attributes.HasAny(UnitAttributesUtility.Dead, UnitAttributesUtility.Spawning)) UseTransparentLayer(unit.Body);
        else RestoreLayer(unit.Body, unit.Team);
    }

    public static float DistanceBetweenCenters(IUnit? unit, IUnit? target) =>
        unit.IsAlive() && target.IsAlive() ? Vector3.Distance(unit.Body.Position, target.Body.Position) : 0;

    /// <summary>Negative when the bodies overlap.</summary>
    public static float DistanceBetweenColliders(IUnit? unit, IUnit? target) =>
        unit.IsAlive() && target.IsAlive() ? DistanceBetweenCenters(unit, target) - unit.Body.Radius - target.Body.Radius : 0;

    public static float DistanceToCollider(IUnit? unit, IUnit? target) => DistanceBetweenColliders(unit, target);

    public static bool IsTargetInCorrectRange(IUnit unit, IUnit enemy, Vector2 range) =>
        range.IsBetween(DistanceBetweenCenters(unit, enemy));

    public static Vector3 DirectionTo(IUnit unit, IUnit enemy, float scale = 1) =>
        (enemy.Body.Position - unit.Body.Position).NormalizedOrZero() * scale;

    public static bool IsFacingToTarget(IUnit unit, Transform target) => IsFacingTo(unit, target.Position);

    /// <summary>Also true for a place on the very same spot.</summary>
    public static bool IsFacingTo(IUnit unit, Vector3 place) =>
        Vectors.Angle(unit.Body.Forward, (place - unit.Body.Position).NormalizedOrZero()) <= FacingAngle;

    /// <summary>0 to 90 degrees off the line on which the unit looks. Ahead and behind are the same.</summary>
    public static float GetDirectionAngle(IUnit unit, IUnit enemy)
    {
        var angle = Vectors.Angle(unit.Body.Forward, DirectionTo(unit, enemy));
        return angle >= 90 ? 180 - angle : angle;
    }

    /// <summary>How far the enemy is off the line on which the unit looks.</summary>
    public static float GetSideDistance(IUnit unit, IUnit enemy) =>
        DistanceBetweenCenters(unit, enemy) * MathF.Sin(GetDirectionAngle(unit, enemy) * Angles.ToRadians);

    /// <summary>Never below 0, though the cosine of 90 degrees is.</summary>
    public static float GetForwardDistance(IUnit unit, IUnit enemy) =>
        DistanceBetweenCenters(unit, enemy) * MathF.Max(0, MathF.Cos(GetDirectionAngle(unit, enemy) * Angles.ToRadians));

    public static bool IsDyingOrDead(this IUnit unit) =>
        unit.State.Attributes.HasAny(UnitAttributesUtility.Dying, UnitAttributesUtility.Dead);

    /// <summary>It has one, and nothing keeps it in its hand.</summary>
    public static bool CanLoseWeapon(this IUnit unit) =>
        unit.Weapons.IsEquipped && !unit.State.Attributes.Has(UnitAttributesUtility.IgnoreDropWeapon);

    /// <summary>Fills a list of the caller's with the enemies that still fight.</summary>
    public static void GetAliveTargets(IUnit unit, List<IUnit> into)
    {
        into.Clear();
        var around = unit.CombatManager.EnemyAround;
        for (var i = 0; i < around.Count; i++)
            if (IsAliveTarget(around[i]))
                into.Add(around[i]);
    }

    /// <summary>The nearest along the line on which the unit looks. A melee search leaves out who stands too far beside it.</summary>
    public static IUnit? GetClosestUnit(IUnit unit, bool isRange)
    {
        var sideLimit = isRange ? float.MaxValue : unit.Stats.GetStaticStat(StaticStatsUtility.ATTACK_Z_RANGE);
        var around = unit.CombatManager.EnemyAround;
        var best = float.MaxValue;
        IUnit? closest = null;
        for (var i = 0; i < around.Count; i++)
        {
            var enemy = around[i];
            if (!IsAliveTarget(enemy) || GetSideDistance(unit, enemy) > sideLimit) continue;
            var distance = GetForwardDistance(unit, enemy);
            if (distance >= best) continue;
            best = distance;
            closest = enemy;
        }

        return closest;
    }

    /// <summary>The unit still faces a target that it has just hit.</summary>
    public static bool HasAttackedTargetsNearUnit(IUnit unit, Vector2 range)
    {
        if (unit.Stats.LastAttack is not { Targets: var targets }) return false;
        for (var i = 0; i < targets.Count; i++)
            if (targets[i].IsAlive() && IsFacingToTarget(unit, targets[i].Body.Transform)
                && IsTargetInCorrectRange(unit, targets[i], range))
                return true;
        return false;
    }

    /// <summary>The target that the unit's last hit left without health, if it is not dead yet.</summary>
    public static IUnit? FindBeaten(IUnit unit)
    {
        var struck = unit.Stats.LastAttack?.Targets;
        for (var i = 0; i < struck?.Count; i++)
            if (struck[i].IsAlive() && struck[i].Health.Normalize <= 0 && !struck[i].State.Attributes.Has(UnitAttributesUtility.Dead))
                return struck[i];
        return null;
    }

    /// <summary>Returns the enemy that the unit turned to. It does not turn away from one that it has just hit.</summary>
    public static IUnit? TryTurnToClosestEnemy(IUnit unit, Vector2 range, bool isRange)
    {
        if (HasAttackedTargetsNearUnit(unit, range) || GetClosestUnit(unit, isRange) is not { } closest) return null;
        unit.Movement.LookAtTarget(closest.Body.Transform, ignoreState: false);
        return closest;
    }

    /// <summary>To be taken back with <see cref="MadeNonInvulnerable"/>.</summary>
    public static void MadeInvulnerable(IUnit unit) => unit.State.Attributes.Apply(UnitAttributesUtility.Invulnerable);

    public static void MadeNonInvulnerable(IUnit unit) => unit.State.Attributes.Remove(UnitAttributesUtility.Invulnerable);

    private static bool IsAliveTarget(IUnit? unit) => unit.IsAlive() && !unit.IsDyingOrDead();

    private static void SetLayer(IUnitBody body, string layer)
    {
        var sceneObject = body.Transform.Object;
        sceneObject.Require<IUnit>().Holds.SetLayer(sceneObject.World.Layers[layer]);
    }
}
