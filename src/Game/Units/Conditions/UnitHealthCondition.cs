namespace Arena.Game.Units.Conditions;

/// <summary>More than this share of its full health is left.</summary>
public sealed class UnitHealthCondition(float health) : IUnitCondition
{
    public bool IsPassed(IUnit unit) => unit.Health.Normalize > health;
}
