using Arena.Game.Skills.Motion;

namespace Arena.Game.Skills.States;

/// <summary>A dash that ends in front of its target.</summary>
public sealed class DashConfig : AuthoredAsset
{
    /// <summary>The dash takes as long as this.</summary>
    public AnimatorTriggerInfo JumpAnimation { get; set; } = AnimatorTriggerInfo.None;

    /// <summary>Share of the way over share of the time.</summary>
    public Curve JumpCurve { get; set; } = Curve.Linear((0, 0), (1, 1));

    /// <summary>Left free between the bodies.</summary>
    public float JumpToTargetOffset { get; set; }

    public bool PlayDamageAnimation { get; set; } = true;
    public AnimatorTriggerInfo DamageAnimation { get; set; } = AnimatorTriggerInfo.None;
    public DamageObject Damage { get; set; } = new();

    /// <summary>Where a unit that left from a start is after a share of the time, as the target stands now.</summary>
    public Vector3 PositionAt(float share, Vector3 start, IUnit unit, IUnit target)
    {
        var gap = target.Body.Radius + unit.Body.Radius + JumpToTargetOffset;
        var end = target.Body.Position - UnitUtils.DirectionTo(unit, target, gap);
        return Vector3.Lerp(start, WallClearance.Confine(unit.World, start, end, unit.Body.Radius), Math.Clamp(JumpCurve.At(share), 0, 1));
    }
}
