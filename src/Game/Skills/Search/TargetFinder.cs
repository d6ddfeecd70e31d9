using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Search;

public interface IUnitFinder
{
    IUnit? Find();
}

/// <summary>Picks one enemy along the unit's facing. It searches behind the unit only when there is none in front.</summary>
/// <param name="unit">The attacker.</param>
/// <param name="forwardRange">Nearest and farthest along the line on which the unit looks.</param>
/// <param name="forwardOnly">Never picks an enemy behind the unit.</param>
/// <param name="onlyGrounded">Never picks an enemy in the air.</param>
/// <param name="isRangeSkill">Prefers the enemy nearest to the facing line, however far; otherwise the nearest ahead.</param>
/// <param name="unitCondition">For the target.</param>
public sealed class TargetFinder(
    IUnit unit, Vector2 forwardRange, bool forwardOnly, bool onlyGrounded, bool isRangeSkill, IUnitCondition? unitCondition) : IUnitFinder
{
    private const float RangeSkillSideLimit = 1000;

    private readonly List<IUnit> _valid = [];
    private IUnit? _target;

    /// <summary>Stays the same for as long as it can be struck. Reading it may search.</summary>
    public IUnit? Target
    {
        get => HasTarget() ? _target : null;
        set => _target = value;
    }

    public bool HasTarget()
    {
        if (!IsTargetValid(_target)) _target = Find();
        return _target is not null;
    }

    public IUnit? Find() => FindInRange(unit, GetValidUnits(), forwardRange, forwardOnly, isRangeSkill);

    /// <summary>The list is reused by the next call.</summary>
    public IReadOnlyList<IUnit> GetValidUnits()
    {
        UnitUtils.GetAliveTargets(unit, _valid);
        for (var i = _valid.Count - 1; i >= 0; i--)
            if (!IsTargetValid(_valid[i]))
                _valid.RemoveAt(i);
        return _valid;
    }

    public bool IsTargetValid(IUnit? target) =>
        target.IsAlive()
        && unitCondition?.IsPassed(target) != false
        && IsValidAirState(target, onlyGrounded)
        && !target.State.Attributes.Has(UnitAttributesUtility.Dead);

    public static bool IsValidAirState(IUnit unit, bool onlyGrounded) => !onlyGrounded || unit.Movement.IsOnGround;

    /// <param name="stageRange">A band of world x. The zero range contains every unit.</param>
    public static bool IsInStage(IUnit unit, Vector2 stageRange) => stageRange.IsZero() || stageRange.IsBetween(unit.Body.Position.X);

    public static IUnit? FindInRange(
        IUnit unit, IReadOnlyList<IUnit> targets, Vector2 validForwardRange, bool forwardOnly, bool isRangeSkill)
    {
        var sideLimit = isRangeSkill ? RangeSkillSideLimit : unit.Stats.GetStaticStat(StaticStatsUtility.HIT_Z_RANGE);
        return FindTargetInRange(unit, targets, validForwardRange, sideLimit, isForward: true, isRangeSkill)
            ?? (forwardOnly ? null : FindTargetInRange(unit, targets, validForwardRange, sideLimit, isForward: false, isRangeSkill));
    }

    /// <param name="validZRange">A target must be nearer than this to the facing line.</param>
    /// <param name="isForward">Searches among the targets in front of the unit, or among all others.</param>
    public static IUnit? FindTargetInRange(
        IUnit unit, IReadOnlyList<IUnit> targets, Vector2 validRange, float validZRange, bool isForward, bool isRange)
    {
        var best = float.MaxValue;
        IUnit? found = null;
        for (var i = 0; i < targets.Count; i++)
        {
            var enemy = targets[i];
            if (UnitUtils.IsFacingToTarget(unit, enemy.Body.Transform) != isForward) continue;
            var ahead = UnitUtils.GetForwardDistance(unit, enemy);
            var aside = UnitUtils.GetSideDistance(unit, enemy);
            var distance = isRange ? aside : ahead;
            if (!validRange.IsBetween(ahead) || aside >= validZRange || distance >= best) continue;
            best = distance;
            found = enemy;
        }

        return found;
    }
}
