using Arena.Game.Units.Conditions;

namespace Arena.Game.Skills.Search;

public interface IUnitFinder
{
    IUnit? Find();
}

/// <summary>Picks the one enemy that a unit would strike where it looks. It looks behind only when nobody is in front.</summary>
/// <param name="unit">Who strikes.</param>
/// <param name="forwardRange">Nearest and farthest along the line on which the unit looks.</param>
/// <param name="forwardOnly">Nobody is picked behind the unit.</param>
/// <param name="onlyGrounded">Nobody is picked in the air.</param>
/// <param name="isRangeSkill">Prefers who stands on the line, however far; otherwise the nearest.</param>
/// <param name="unitCondition">For the target.</param>
public sealed class TargetFinder(
    IUnit unit, Vector2 forwardRange, bool forwardOnly, bool onlyGrounded, bool isRangeSkill, IUnitCondition? unitCondition) : IUnitFinder
{
    private const float RangeSkillSideLimit = 1000;

    private readonly List<IUnit> _alive = [];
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

    public IUnit? Find()
    {
        UnitUtils.GetAliveTargets(unit, _alive);
        return FindTargetInRange(isForward: true) ?? (forwardOnly ? null : FindTargetInRange(isForward: false));
    }

    public bool IsTargetValid(IUnit? target) =>
        target.IsAlive()
        && unitCondition?.IsPassed(target) != false
        && (!onlyGrounded || target.Movement.IsOnGround)
        && !target.State.Attributes.Has(UnitAttributesUtility.Dead);

    private IUnit? FindTargetInRange(bool isForward)
    {
        var sideLimit = isRangeSkill ? RangeSkillSideLimit : unit.Stats.GetStaticStat(StaticStatsUtility.HIT_Z_RANGE);
        var best = float.MaxValue;
        IUnit? found = null;
        foreach (var enemy in _alive)
        {
            if (!IsTargetValid(enemy) || UnitUtils.IsFacingToTarget(unit, enemy.Body.Transform) != isForward) continue;
            var ahead = UnitUtils.GetForwardDistance(unit, enemy);
            var aside = UnitUtils.GetSideDistance(unit, enemy);
            var distance = isRangeSkill ? aside : ahead;
            if (!forwardRange.IsBetween(ahead) || aside >= sideLimit || distance >= best) continue;
            best = distance;
            found = enemy;
        }

        return found;
    }
}
